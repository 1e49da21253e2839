import { type Colors, colorsRaw } from '@/theme';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'naked';
export type ButtonStatus = 'default' | 'error' | 'loading';

type Props = {
  variant: ButtonVariant;
  status: ButtonStatus;
  modDisabled?: boolean;
  modNakedAction?: boolean;
};

export function buttonColors(colors: Colors, { modDisabled, ...props }: Props) {
  const quiet = colors['ks-disabled-bg-color'];
  const grey = { background: quiet, pressedBackground: quiet, border: quiet };
  if (props.status === 'loading') {
    const white = colors['ks-action-loading-text-color'];
    const border = props.variant === 'tertiary' ? colors['ks-action-tertiary-border-color'] : quiet;
    return { ...grey, border, label: white, icon: white };
  }
  const look = activeColors(colors, props);
  return modDisabled ? { ...look, ...grey, label: colors['ks-action-disabled-text-color'] } : look;
}

function activeColors(colors: Colors, { variant, status, modNakedAction }: Props) {
  const isError = status === 'error';
  const main = colors[isError ? 'ks-error-color' : 'ks-action-color'];
  const outlined = {
    background: 'transparent',
    pressedBackground: 'transparent',
    border: main,
    label: main,
    icon: main,
  };
  switch (variant) {
    case 'primary':
      return {
        background: main,
        pressedBackground: colors[isError ? 'ks-error-hover-color' : 'ks-action-hover-color'],
        border: main,
        label: colors['ks-action-text-color'],
        icon: colorsRaw['ks-white'],
      };
    case 'secondary':
      return { ...outlined, background: colors['ks-page-bg'] };
    case 'tertiary':
      return { ...outlined, border: isError ? main : colors['ks-action-tertiary-border-color'] };
    case 'naked': {
      const naked = colors[modNakedAction ? 'ks-action-color' : 'ks-text-color'];
      return { ...outlined, label: isError ? main : naked, icon: naked };
    }
  }
}
