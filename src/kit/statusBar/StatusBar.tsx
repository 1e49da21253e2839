import { StatusBar as SystemStatusBar } from 'expo-status-bar';

import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { StatusBar as Content } from '@/shared/enums';

/** The phone's status bar: dark content on a light brand colour and light content on a dark one. */
export function StatusBar({ variant }: { variant?: Content }) {
  const readable = useKsUiContext().themeAwareColors['ks-accent-text-color'];
  const isBrandLight = readable === ksUiTheme.colorsRaw['ks-mine-shaft'];
  return <SystemStatusBar animated style={variant ?? (isBrandLight ? Content.DARK : Content.LIGHT)} />;
}
