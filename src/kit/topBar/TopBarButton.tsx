import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { PressableProps } from '@/kit/base/Pressable';
import { useKsUiContext } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Loader } from '@/kit/loader/Loader';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { BarButton, BarButtonText } from './BarButton';

type TopBarButtonProps = Pick<PressableProps, 'onPress'> & {
  a11yLabel?: string;
  children?: ReactNode;
  /** Replaces the text. */
  icon?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  textSize?: number;
  loading?: boolean;
  testID?: string;
};

/** A button that a screen puts into its header, such as "Filter" or "Deel". */
export function TopBarButton(props: TopBarButtonProps) {
  const { onPress, a11yLabel, children, icon, iconStyle, textSize, loading, testID } = props;
  const color = useKsUiContext().themeAwareColors['ks-accent-text-color'];
  const id = (part: string) => tID(`top-bar.button${part}`, { testID });

  return (
    // Not disabled while it loads: it would lose the keyboard's focus.
    <BarButton aria-label={a11yLabel} aria-busy={loading} onPress={loading ? undefined : onPress} {...id('')}>
      {loading ? (
        <Loader modSmall modInline color={color} />
      ) : icon ? (
        <KsUiIcon name={icon} size={rem(1.2)} color={color} style={iconStyle} {...id('.icon')} />
      ) : (
        <BarButtonText size={textSize} {...id('.label')}>
          {children}
        </BarButtonText>
      )}
    </BarButton>
  );
}
