import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { KsUiInfoTilePressable } from '@/kit/core';

type Props = ComponentProps<typeof KsUiInfoTilePressable> & { isUnread: boolean };

/** The row layout of both pages. */
export const InboxTile = ({ isUnread, ...tile }: Props) => (
  <KsUiInfoTilePressable
    variant="large"
    titleSize="medium"
    iconType="none"
    modAlt={isUnread}
    modShowIndicator={isUnread}
    adjustSubtitleFontSizeToFit={false}
    style={tile.status !== 'warning' && styles.joined}
    {...tile}
  />
);

const styles = StyleSheet.create({ joined: { borderTopWidth: 0 } });
