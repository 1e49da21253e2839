import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { announce } from '@/platform/display';
import { type Option, OptionPicker } from '@/platform/optionPicker';
import { Text } from '@/platform/text';

import type { Texts } from './calendarTexts';
import { type MonthView, moveByMonths } from './monthView';

const { colorsRaw, spacing, textStyles, typography } = ksUiTheme;

type Props = {
  view: MonthView;
  onViewChange: (view: MonthView) => void;
  years: Option<number>[];
  texts: Texts;
  /** Shows dropdown icons beside the month and the year. */
  modIcons?: boolean;
};

/** The displayed month between two arrows, with pickers for month and year. */
export function CalendarHeader({ view, onViewChange, years, texts, modIcons }: Props) {
  const nameOf = ({ month, year }: MonthView) => `${texts.monthNames[month]} ${year}`;
  const show = (next: MonthView) => {
    onViewChange(next);
    announce(nameOf(next));
  };
  const move = (months: number) => show(moveByMonths(view, months));
  const choosers = [
    {
      label: texts.month,
      options: texts.months,
      selected: view.month,
      onSelect: (month: number) => show({ ...view, month }),
    },
    {
      label: texts.year,
      options: years,
      selected: view.year,
      onSelect: (year: number) => show({ ...view, year }),
    },
  ];
  return (
    <View style={styles.header}>
      <Arrow icon="arrow-left-fat" label={texts.previousMonth} onPress={() => move(-1)} />
      <View role="group" aria-label={`${texts.monthAndYear} ${nameOf(view)}`} style={styles.monthAndYear}>
        {choosers.map((chooser) => (
          <Chooser key={chooser.label} {...chooser} modIcon={modIcons} />
        ))}
      </View>
      <Arrow icon="arrow-right-fat" label={texts.nextMonth} onPress={() => move(1)} />
    </View>
  );
}

function Arrow({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const color = useKsUiContext().themeAwareColors['ks-action-color'];
  return (
    <Pressable
      role="button"
      aria-label={label}
      mayRepeat
      onPress={onPress}
      style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
    >
      <KsUiIcon name={icon} size={typography['ks-large-font-size']} color={color} />
    </Pressable>
  );
}

type ChooserProps = {
  label: string;
  options: readonly Option<number>[];
  selected: number;
  onSelect: (value: number) => void;
  modIcon?: boolean;
};

function Chooser({ modIcon, ...props }: ChooserProps) {
  const { t } = useTranslation();
  const color = useKsUiContext().themeAwareColors['ks-action-color'];
  const { fontMedium } = useThemeAwareObject(textStyles);
  const chosen = props.options.find(({ value }) => value === props.selected);
  return (
    <OptionPicker {...props} cancelLabel={t('general.cancel.title')}>
      <View style={styles.chooser}>
        <Text style={[fontMedium, styles.chosen, { color }]}>{chosen?.label}</Text>
        {modIcon && (
          <KsUiIcon
            name="expand-horizontal-alt"
            size={typography['ks-sm-font-size']}
            color={color}
            style={styles.upright}
          />
        )}
      </View>
    </OptionPicker>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colorsRaw['ks-mischka'],
  },
  arrow: { padding: spacing['ks-spacing-normal'] },
  pressed: { opacity: 0.6 },
  monthAndYear: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 10,
  },
  chooser: { flexDirection: 'row', alignItems: 'center', columnGap: 6, minHeight: 44 },
  chosen: { fontSize: typography['ks-large-font-size'] },
  upright: { transform: [{ rotate: '90deg' }] },
});
