import type { ButtonVariant } from './buttonColors';

type Props = {
  variant: ButtonVariant;
  isLoading: boolean;
  pressed: boolean;
  isTextLarge: boolean;
  modNarrow?: boolean;
  modWide?: boolean;
  modLarge?: boolean;
  modIconOnly?: boolean;
};

const borderWidths = { primary: 0, secondary: 2, tertiary: 1, naked: 0 };

function sidePadding({ isLoading, isTextLarge, modNarrow, modWide, modIconOnly }: Props) {
  if (modIconOnly) return 0;
  // Large text needs the width.
  if (isLoading) return isTextLarge ? 10 : 40;
  if (modWide) return 60;
  return modNarrow ? 10 : 20;
}

/** Border and padding. A pressed border grows inwards, so that all buttons keep one size. */
export function buttonFrame(props: Props) {
  const borderWidth = borderWidths[props.variant] * (props.pressed ? 2 : 1);
  return {
    borderWidth,
    paddingHorizontal: Math.max(0, sidePadding(props) - borderWidth),
    paddingVertical: (props.modLarge ? 15 : 5) - borderWidth,
  };
}
