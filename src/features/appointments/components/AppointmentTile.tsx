import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiAccordion, KsUiButton, KsUiDivider, KsUiIcon, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { announce } from '@/platform/display';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import type { AppointmentProduct } from '@/shared/records/appointments';
import { tID } from '@/shared/testId';
import { colors, rem, spacing, textStyles } from '@/theme';

/** Above this font scale the counter's label gets its own line. */
const STACKING_SCALE = 1.3;

type Counter = { maxCountForEvent: number; increase: () => void; decrease: () => void };

type Props = Partial<Counter> & {
  product: AppointmentProduct;
  amountOfPeople: number;
  /** The counter also needs `maxCountForEvent`, `increase` and `decrease`. */
  showCounter?: boolean;
  onProductInfo: () => void;
  /** Only the initial state. */
  isAccordionCollapsed?: boolean;
  testID?: string;
};

export function AppointmentTile(props: Props) {
  const { product, amountOfPeople, onProductInfo, isAccordionCollapsed = false, testID } = props;
  const { showCounter, maxCountForEvent, increase, decrease } = props;
  const { t } = useTranslation('appointments');
  const [isCollapsed, setIsCollapsed] = useState(isAccordionCollapsed);
  const unit = t(`appointmentTile.amountOfPeople.${amountOfPeople > 1 ? 'multiple' : 'single'}.a11yLabel`);
  const label = `${product.productDesc}, ${amountOfPeople} ${unit}`;
  const tileId = tID('appointmentTile', { testID });

  return (
    <KsUiAccordion
      modBorder
      modShadow
      title={product.productDesc}
      accessibilityLabel={label}
      collapsed={isCollapsed}
      onPress={(_, next) => setIsCollapsed(next)}
      subHeader={
        <View aria-hidden style={styles.people}>
          <KsUiIcon name="user" size={rem(1.6)} color={colors['ks-text-color']} />
          <Text style={textStyles.paragraph}>{amountOfPeople}</Text>
        </View>
      }
      {...tID('header', tileId)}
    >
      {showCounter && !!maxCountForEvent && increase && decrease && (
        <PersonCounter
          {...{ maxCountForEvent, increase, decrease }}
          amount={amountOfPeople}
          label={label}
          {...tID('counter', tileId)}
        />
      )}
      <KsUiDivider style="diagonal-stripes" verticalSpacing="small" />
      <KsUiLink
        icon="info-circle"
        modIconBefore
        accessibilityRole="button"
        accessibilityLabel={t('stepOne.whatToBring.a11yLabel')}
        onPress={onProductInfo}
        {...tID('button.whatToBring', tileId)}
      >
        {t('stepOne.whatToBring.value')}
      </KsUiLink>
    </KsUiAccordion>
  );
}

function PersonCounter(props: Counter & { amount: number; label: string; testID?: string }) {
  const { amount, maxCountForEvent, increase, decrease, label, testID } = props;
  const { t } = useTranslation('appointments');
  const multiplier = useFontSizeMultiplier();
  const change = (step: () => void, next: number) => () => {
    step();
    announce(`${next}`);
  };
  const stepButton = (isDisabled: boolean) =>
    ({
      modIconOnly: true,
      modMessageHidden: true,
      modDisabled: isDisabled,
      mayRepeat: true,
      variant: isDisabled ? 'primary' : 'secondary',
    }) as const;

  return (
    <View style={[styles.counter, multiplier <= STACKING_SCALE && styles.counterRow]}>
      <Text style={[textStyles.paragraph, styles.counterTitle]} {...tID('title', { testID })}>
        {t('appointmentTile.title.value')}
      </Text>
      <View style={styles.controls}>
        <KsUiButton
          {...stepButton(amount <= 1)}
          icon="minus"
          accessibilityLabel={t('appointmentTile.counter.decrease.a11yLabel')}
          onPress={change(decrease, amount - 1)}
          {...tID('button-minus', { testID })}
        />
        <View
          accessible
          role="spinbutton"
          aria-label={label}
          aria-valuemin={1}
          aria-valuemax={maxCountForEvent}
          aria-valuenow={amount}
          // Without it, an iPhone says a percentage.
          aria-valuetext={`${amount}`}
          style={[styles.amount, { width: rem(5) * multiplier }]}
          {...tID('current-amount', { testID })}
        >
          <Text style={textStyles.paragraph}>{amount}</Text>
        </View>
        <KsUiButton
          {...stepButton(amount >= maxCountForEvent)}
          icon="plus"
          accessibilityLabel={t('appointmentTile.counter.increase.a11yLabel')}
          onPress={change(increase, amount + 1)}
          {...tID('button-plus', { testID })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  people: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-xxsmall'],
    paddingHorizontal: spacing['ks-spacing-xxsmall'],
  },
  counter: { gap: spacing['ks-spacing-xsmall'], paddingTop: spacing['ks-spacing-xxsmall'] },
  counterRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counterTitle: { flexShrink: 1 },
  controls: { flexDirection: 'row', gap: spacing['ks-spacing-xxsmall'] },
  amount: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors['ks-input-border-color'],
  },
});
