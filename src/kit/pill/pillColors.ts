import { ksUiTheme, type ThemeAwareInput } from '@/kit/context';

const { colorsRaw } = ksUiTheme;

export type PillColors = { background: string; border: string; text: string };

export const pillColors = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  default: {
    background: colorsRaw['ks-white'],
    border: colorsRaw['ks-regent-gray'],
    text: colorsRaw['ks-regent-gray'],
  },
  error: {
    background: colors['ks-error-fg-color'],
    border: colors['ks-error-border-color'],
    text: colors['ks-error-text-color'],
  },
  warning: {
    background: colors['ks-warning-fg-color'],
    border: colors['ks-warning-border-color'],
    text: colors['ks-warning-text-color'],
  },
  success: {
    background: colors['ks-success-fg-color'],
    border: colors['ks-success-border-color'],
    text: colors['ks-success-text-color'],
  },
  alt: {
    background: colors['ks-alt-bg'],
    border: colors['ks-border-alt-color'],
    text: colors['ks-alt-text-color'],
  },
});
