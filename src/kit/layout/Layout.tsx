import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ksUiTheme } from '@/kit/context';

type Props = { modHorizontalPadding?: boolean; children?: ReactNode };

/** A block with the page's horizontal padding. */
export const Layout = ({ modHorizontalPadding = true, children }: Props) => (
  <View style={modHorizontalPadding && { paddingHorizontal: ksUiTheme.spacing['ks-spacing-small'] }}>
    {children}
  </View>
);
