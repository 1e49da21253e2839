import Animated from 'react-native-reanimated';

import { KsUiBadge, KsUiLoader, KsUiMenuListItem, useAction, usePulse } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

type Props = {
  title: string;
  a11yLabel: string;
  /** A loader shows while it is undefined. */
  badgeCount?: number;
  /** Until its promise settles, the row pulses and ignores presses. */
  onPress: () => unknown;
  testID?: string;
};

/** A row with a count that leads to a page of the library's website. */
export function MenuItem({ title, a11yLabel, badgeCount, onPress, testID }: Props) {
  const { t } = useTranslation();
  const { run, isBusy } = useAction(onPress);
  const pulse = usePulse({ from: 1, to: 0.5, duration: 400, isOn: isBusy });
  const count = badgeCount?.toString();
  return (
    <Animated.View style={pulse}>
      <KsUiMenuListItem
        external
        title={title}
        accessibilityRole="link"
        accessibilityLabel={`${a11yLabel}, ${count ?? t('general.loading')}`}
        aside={
          count ? (
            <KsUiBadge variant="action" size="xsmall" text={count} {...tID('menu-item', { testID })} />
          ) : (
            <KsUiLoader modSmall modInline />
          )
        }
        onPress={run}
        testID={testID}
      />
    </Animated.View>
  );
}
