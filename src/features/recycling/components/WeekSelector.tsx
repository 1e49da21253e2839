/*
 * Shows one week as a date range between two arrow buttons. The component holds no week of its
 * own: it derives the range from `start`, and an arrow press hands the new range to `onChange`.
 * The shown week changes only when the parent passes a new `start` back. ArrowButton draws both
 * arrows and scales them with the font size.
 */
import { addWeeks } from 'date-fns/addWeeks';
import { StyleSheet, View } from 'react-native';

import { type IconName, KsUiIcon, Pressable } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { announce } from '@/platform/display';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, form, spacing, textStyles, typography } from '@/theme';

import { getWeekRange, isInPeriod, type Period } from '../periods';

/**
 * Used for the visible range and for the spoken one, so both read alike.
 */
const formatWeek = ({ start, end }: Period) =>
  [start, end].map((date) => formatDateFull(date, DateFormats.FULL_DATE_SHORT_YEAR_DOTS)).join(' - ');

/**
 * `start` may be any moment in the week, as getWeekRange moves it back to Monday. Without
 * `onChange` the arrows still announce a week, but nothing moves.
 */
type Props = { start: Date; onChange?: (start: Date, end: Date) => void };

export function WeekSelector({ start, onChange }: Props) {
  const { t } = useTranslation();
  const week = getWeekRange(start);
  const isThisWeek = isInPeriod(useNow(), week);

  // Shifts by whole weeks and then snaps to Monday. From Wednesday 4 March 2026, move(1) reaches
  // 11 March and reports 9 to 15 March.
  const move = (weeks: number) => {
    const next = getWeekRange(addWeeks(start, weeks));
    // Formats `next` rather than `week`, because `week` still holds the old range until the parent
    // renders again.
    announce(formatWeek(next));
    onChange?.(next.start, next.end);
  };

  return (
    <View style={styles.selector}>
      <ArrowButton
        icon="arrow-left-fat"
        aria-label={t('calendar.prevWeek')}
        disabled={isThisWeek}
        onPress={() => move(-1)}
        {...tID('week-selector.button.previousWeek')}
      />
      <View style={styles.middle}>
        {isThisWeek && (
          <Text style={styles.title} {...tID('week-selector.text.thisWeek.title')}>
            {t('recycling:weekSelector.thisWeek')}
          </Text>
        )}
        <Text
          style={isThisWeek ? styles.subtitle : styles.title}
          {...tID(isThisWeek ? 'week-selector.text.thisWeek.date' : 'week-selector.text.nextWeek.date')}
        >
          {formatWeek(week)}
        </Text>
      </View>
      <ArrowButton
        icon="arrow-right-fat"
        aria-label={t('calendar.nextWeek')}
        onPress={() => move(1)}
        {...tID('week-selector.button.nextWeek')}
      />
    </View>
  );
}

type ButtonProps = {
  icon: IconName;
  'aria-label': string;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
};

/**
 * The button props are spread first, so the role, the repeat setting, the hit area and the style
 * set here win over them.
 */
function ArrowButton({ icon, ...button }: ButtonProps) {
  const multiplier = useFontSizeMultiplier();
  // Grows along with the text size. The same multiplier goes into the radius, so the corners keep
  // their proportion.
  const side = form['ks-form-input-height'] * multiplier;
  const borderRadius = isKestria() ? form['ks-form-border-radius'] * multiplier : 0;
  return (
    <Pressable
      {...button}
      role="button"
      mayRepeat
      hitSlop={spacing['ks-spacing-small']}
      style={({ pressed }) => [
        styles.button,
        { width: side, height: side, borderRadius },
        button.disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      <KsUiIcon
        name={icon}
        size={typography['ks-large-font-size']}
        color={button.disabled ? colorsRaw['ks-pale-sky'] : colors['ks-action-color']}
      />
    </Pressable>
  );
}

/**
 * In a button's style list the later entries win: `disabled` removes the border of `button`. The
 * button keeps its size, because width and height in React Native include the border.
 */
const styles = StyleSheet.create({
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-xxsmall'],
    padding: spacing['ks-spacing-small'],
  },
  // As high as two lines, so that the buttons stay in place from one week to the next.
  middle: { flex: 1, justifyContent: 'center', minHeight: 46 },
  title: {
    ...textStyles.fontMedium,
    color: colors['ks-text-color'],
    fontSize: typography['ks-large-font-size'],
    textAlign: 'center',
  },
  subtitle: {
    ...textStyles.fontRegular,
    color: colorsRaw['ks-pale-sky'],
    fontSize: typography['ks-base-font-size'],
    textAlign: 'center',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors['ks-action-color'],
  },
  disabled: { borderWidth: 0, backgroundColor: colorsRaw['ks-mischka'] },
  pressed: { opacity: 0.8 },
});
