import { StatusBar as SystemStatusBar } from 'expo-status-bar';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { StatusBar as Content } from '@/shared/enums';

type Props = {
  variant?: Content;
  /** Without it the top bar's brand colour shows through. Render the status bar in a view at the screen's top. */
  backgroundColor?: ColorValue;
};

/** The phone's status bar: dark content on a light brand colour and light content on a dark one. */
export function StatusBar({ variant, backgroundColor }: Props) {
  const readable = useKsUiContext().themeAwareColors['ks-accent-text-color'];
  const isBrandLight = readable === ksUiTheme.colorsRaw['ks-mine-shaft'];
  return (
    <>
      <SystemStatusBar animated style={variant ?? (isBrandLight ? Content.DARK : Content.LIGHT)} />
      {backgroundColor !== undefined && <Background color={backgroundColor} />}
    </>
  );
}

/** The app draws edge to edge, where the system's bar is transparent and takes no colour. */
function Background({ color }: { color: ColorValue }) {
  return <View style={[styles.background, { height: useSafeAreaInsets().top, backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, pointerEvents: 'none' },
});
