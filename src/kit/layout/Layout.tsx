import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ksUiTheme } from '@/kit/context';

type Props = { modHorizontalPadding?: boolean; children?: ReactNode };

/** A block of a page, clear of the screen's sides. */
export const Layout = ({ modHorizontalPadding = true, children }: Props) => (
  <View style={modHorizontalPadding && { paddingHorizontal: ksUiTheme.spacing['ks-spacing-small'] }}>
    {children}
  </View>
);
