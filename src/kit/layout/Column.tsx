import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { ksUiTheme } from '@/kit/context';
import type { Column as ColumnSize, FormColumn as FormColumnSize } from '@/theme/sizes';

const { breakpoints, column, formColumn, spacing } = ksUiTheme;

type CellProps<Size> = {
  size?: Size;
  /** The width in a window of 400 points and more. */
  sizeSm?: Size;
  /** Also uses the width as the flex basis. Default: true. */
  modFlexBasis?: boolean;
  children?: ReactNode;
};

export type ColumnProps = CellProps<ColumnSize> & { align?: ViewStyle['alignItems'] };

/** A cell of the twelve-column grid. */
export const Column = ({ size = 'ks-col--12-12', sizeSm = size, align, ...props }: ColumnProps) => (
  <Cell {...props} width={column[size]} wideWidth={column[sizeSm]} style={{ alignItems: align }} />
);

export const FormColumn = ({
  size = 'ks-form-col--12-12',
  sizeSm = size,
  ...props
}: CellProps<FormColumnSize>) => (
  <Cell
    {...props}
    width={formColumn[size]}
    wideWidth={formColumn[sizeSm]}
    style={{ marginTop: spacing['ks-spacing-small'] }}
  />
);

type Percentage = `${number}%`;
type Props = {
  width: Percentage;
  wideWidth: Percentage;
  modFlexBasis?: boolean;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
};

function Cell({ width, wideWidth, modFlexBasis = true, style, children }: Props) {
  const isWide = useWindowDimensions().width >= breakpoints['ks-bp-xsmall'];
  const share = isWide ? wideWidth : width;
  return (
    <View style={[{ minWidth: share, maxWidth: share }, modFlexBasis && { flexBasis: share }, style]}>
      {children}
    </View>
  );
}
