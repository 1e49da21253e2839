/*
 * Offers one reminder for the day before a collection and one for the day itself. Both rows use
 * the same Reminder component, each with its own pair of store updaters. A toggle or a new time
 * goes straight to the store, and the changed settings come back through the hook. A disclaimer
 * follows the box while the reminder on the day itself is on.
 */
import { StyleSheet, View } from 'react-native';

import { KsUiAlertSimple, KsUiDivider, KsUiSpacing, KsUiSwitch, KsUiTimePicker } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { useRecyclingNotificationSettings } from '@/store';
import { colorsRaw, spacing } from '@/theme';

/** When to be reminded of a waste collection: the day before, on the day, or both. */
export function RecyclingReminder() {
  const { t } = useTranslation('notifications');
  const settings = useRecyclingNotificationSettings();
  const { dayBefore, dayOf } = settings.recyclingNotificationSettings;
  // The setting dayOf goes by sameDay in the texts and test ids, so the name is given separately
  // from the spread enabled and time.
  return (
    <>
      <View style={styles.box}>
        <Reminder
          name="dayBefore"
          {...dayBefore}
          onToggle={settings.updateRecycleDayBeforeEnabled}
          onChangeTime={settings.updateRecycleDayBeforeTime}
        />
        <KsUiDivider verticalSpacing="xsmall" />
        <Reminder
          name="sameDay"
          {...dayOf}
          onToggle={settings.updateRecycleDayOfEnabled}
          onChangeTime={settings.updateRecycleDayOfTime}
        />
      </View>
      {dayOf.enabled && (
        <>
          <KsUiSpacing size="xsmall" />
          <KsUiAlertSimple
            title={t('recycling.switch.enabled.disclaimer.value')}
            icon={{ name: 'info-circle', color: 'ks-info-text-color' }}
          />
        </>
      )}
    </>
  );
}

type ReminderProps = {
  name: 'dayBefore' | 'sameDay';
  enabled: boolean;
  /** An ISO date and time, of which only the local hour and minute count. */
  time: string;
  /**
   * Receives the state to change to, not the current one.
   */
  onToggle: (enabled: boolean) => void;
  onChangeTime: (time: string) => void;
};

function Reminder({ name, enabled, time, onToggle, onChangeTime }: ReminderProps) {
  const { t } = useTranslation('notifications');
  // Also added to the picker's label, so that a screen reader can tell the two time fields apart.
  const spokenName = t(`recycling.switch.enabled.${name}.a11yLabel`);
  // The picker works in local time and the setting is written in UTC. For 2022-01-01T19:00:00Z, a
  // device at UTC+1 shows 20:00; choosing 21:00 there passes on 20:00Z. If the picker reports no
  // date, nothing is saved.
  return (
    <>
      <KsUiSwitch
        modVerticalCenter
        checked={enabled}
        label={t(`recycling.switch.enabled.${name}.value`)}
        accessibilityLabel={spokenName}
        onPress={() => onToggle(!enabled)}
        {...tID(`recycling-reminder.switch.${name}`)}
      />
      {enabled && (
        <KsUiTimePicker
          value={new Date(time)}
          timeLabel={t('common:general.time.value')}
          accessibilityLabel={`${t('common:general.time.a11yLabel')}, ${spokenName}`}
          onChangeTime={(_event, date) => date && onChangeTime(date.toISOString())}
        />
      )}
    </>
  );
}

/**
 * Evaluated once, when the module loads, so the edition must be known by then for the corner
 * radius to be right.
 */
const styles = StyleSheet.create({
  box: {
    padding: spacing['ks-spacing-small'],
    borderRadius: isKestria() ? 5 : 0,
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
});
