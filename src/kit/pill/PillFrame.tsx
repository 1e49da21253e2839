import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpokenText } from '@/kit/base/SpokenText';
import { isKestria, ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';

import type { PillColors } from './pillColors';

const { form, textStyles, typography } = ksUiTheme;

export type PillFrameProps = {
  title?: string;
  fontSize?: 'xxs' | 'xs' | 'sm' | 'base' | 'large';
  accessibilityLabel?: string;
  /** After the title. */
  icon?: IconName;
  modEllipsis?: boolean;
  testID?: string;
};

type Props = PillFrameProps & {
  colors: PillColors;
  /** The element at the left or right end, covering the border. */
  start?: ReactNode;
  end?: ReactNode;
};

export function PillFrame({ colors, fontSize = 'sm', start, end, ...props }: Props) {
  const { title, accessibilityLabel, icon, modEllipsis, testID } = props;
  const { tenant } = useKsUiContext();
  const { fontMedium } = useThemeAwareObject(textStyles);
  const multiplier = useFontSizeMultiplier();
  const size = typography[`ks-${fontSize}-font-size`];

  return (
    <View
      testID={testID}
      style={[
        styles.pill,
        {
          backgroundColor: colors.background,
          borderColor: colors.border,
          minHeight: (size + 10) * multiplier,
          borderRadius: isKestria(tenant) ? form['ks-form-border-radius'] * multiplier : 0,
        },
      ]}
    >
      {start}
      <View style={styles.content}>
        <View style={styles.title}>
          <SpokenText
            label={accessibilityLabel}
            numberOfLines={modEllipsis ? 1 : undefined}
            style={[fontMedium, { fontSize: size, color: colors.text }]}
          >
            {title}
          </SpokenText>
        </View>
        {icon && <KsUiIcon name={icon} size={size} color={colors.text} />}
      </View>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
  },
  content: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    paddingHorizontal: 7,
    paddingVertical: 2,
  },
  title: { flexShrink: 1 },
});
