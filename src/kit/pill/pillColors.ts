import { ksUiTheme, type ThemeAwareInput } from '@/kit/context';

const { colorsRaw } = ksUiTheme;

export type PillStatus = keyof ReturnType<typeof pillColors>;

export const pillColors = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  default: {
    ground: colorsRaw['ks-white'],
    border: colorsRaw['ks-regent-gray'],
    text: colorsRaw['ks-regent-gray'],
  },
  error: {
    ground: colors['ks-error-fg-color'],
    border: colors['ks-error-border-color'],
    text: colors['ks-error-text-color'],
  },
  warning: {
    ground: colors['ks-warning-fg-color'],
    border: colors['ks-warning-border-color'],
    text: colors['ks-warning-text-color'],
  },
  success: {
    ground: colors['ks-success-fg-color'],
    border: colors['ks-success-border-color'],
    text: colors['ks-success-text-color'],
  },
  alt: {
    ground: colors['ks-alt-bg'],
    border: colors['ks-border-alt-color'],
    text: colors['ks-alt-text-color'],
  },
});
