import type { Colors } from '@/theme';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'naked';
export type ButtonStatus = 'default' | 'error' | 'loading';

type Props = {
  variant: ButtonVariant;
  status: ButtonStatus;
  modDisabled?: boolean;
  modNakedAction?: boolean;
};

export function buttonColors(colors: Colors, { variant, status, modDisabled, modNakedAction }: Props) {
  if (status === 'loading' || modDisabled) {
    const quiet = colors['ks-disabled-bg-color'];
    const label = status === 'loading' ? 'ks-action-loading-text-color' : 'ks-action-disabled-text-color';
    return { ground: quiet, pressedGround: quiet, border: quiet, label: colors[label] };
  }

  const isError = status === 'error';
  const main = colors[isError ? 'ks-error-color' : 'ks-action-color'];
  const outlined = { ground: 'transparent', pressedGround: 'transparent', border: main, label: main };
  switch (variant) {
    case 'primary':
      return {
        ground: main,
        pressedGround: colors[isError ? 'ks-error-hover-color' : 'ks-action-hover-color'],
        border: main,
        label: colors['ks-action-text-color'],
      };
    case 'secondary':
      return { ...outlined, ground: colors['ks-page-bg'] };
    case 'tertiary':
      return { ...outlined, border: isError ? main : colors['ks-action-tertiary-border-color'] };
    case 'naked':
      return { ...outlined, label: isError || modNakedAction ? main : colors['ks-text-color'] };
  }
}
