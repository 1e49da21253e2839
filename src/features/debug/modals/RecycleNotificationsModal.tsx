/*
 * Lets a tester compose a recycling reminder, schedule it a few seconds ahead and see what is
 * planned. The whole form is one `TestReminder` object, which the controls change through
 * `change`. The list of planned reminders is separate state, read on mount and again after
 * scheduling. Closing the modal discards the form but cancels nothing that is already planned.
 */
import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { KsUiCheckbox, KsUiDatepicker, KsUiTitle } from '@/components';
import { translate } from '@/i18n';
import type { ScheduledNotification } from '@/platform/notifications/types';
import { Text } from '@/platform/text';
import { formatDateFull, formatISODate } from '@/shared/dates';
import { Fractions } from '@/shared/enums';
import { rem, textStyles } from '@/theme';

import { Choices, DebugButton, Field, Note, TextField } from '../components/controls';
import { DebugModal, type ModalProps } from '../components/DebugModal';
import { DebugLogger } from '../logger';
import { remindersByTime, scheduleTestReminder, type TestReminder } from '../testReminders';

/**
 * Passed to `useState` uncalled, so today's date and the translations are read when the modal
 * mounts and not when the module loads. The offset is text because it sits in an input field;
 * `scheduleTestReminder` converts it.
 */
const initialReminder = (): TestReminder => ({
  offset: '5',
  date: formatISODate(new Date()),
  fractions: [Fractions.HUISVUIL, Fractions.PMD],
  subtitle: translate('notifications:recycling.message.subtitle'),
  timingText: translate('notifications:recycling.message.dayBefore'),
  hasException: false,
  exceptionText: translate('notifications:recycling.message.exceptional'),
});

export function RecycleNotificationsModal({ onClose }: ModalProps) {
  const [reminder, setReminder] = useState(initialReminder);
  // Soonest first, as `remindersByTime` sorts them. Stays empty until the first listing has
  // finished.
  const [scheduled, setScheduled] = useState<ScheduledNotification[]>([]);
  // Merges into the `reminder` of the current render. Two calls in one event would both start from
  // that same object, and the second would undo the first, so change several fields in a single
  // call.
  const change = (fields: Partial<TestReminder>) => setReminder({ ...reminder, ...fields });
  // Ties a text field to one property, so `bind('offset')` supplies both its value and its
  // handler. The union leaves out `date`, which is a string as well but passes through the date
  // picker and its conversions.
  const bind = (name: 'offset' | 'subtitle' | 'timingText' | 'exceptionText') => ({
    value: reminder[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });

  // Runs once, on mount. A failed listing is logged and leaves the list empty, while the form
  // remains usable.
  useEffect(() => {
    remindersByTime().then(setScheduled, (error) => DebugLogger.error('Error listing the reminders', error));
  }, []);

  // Waits for the scheduling before it lists again, or the new reminder could be absent from the
  // list. Errors are not caught here: they reject the promise returned to the button's
  // `useAction`.
  async function schedule() {
    await scheduleTestReminder(reminder);
    setScheduled(await remindersByTime());
  }

  return (
    <DebugModal title="Recycle Notificaties" closeLabel="Annuleer" onClose={onClose}>
      <KsUiTitle variant="h3" modNoSpaceBottom>
        Manuele notificatie
      </KsUiTitle>
      <TextField
        label="Notificatie offset"
        note="De notificatie getriggerd worden na deze offset (in seconden)"
        keyboardType="number-pad"
        {...bind('offset')}
      />
      <Field
        label="Ophaal datum"
        note="Dit is de datum van de afvalophaling, als je op de notification klikt zal hij de week van deze datum opnenen in de kalender."
      >
        <KsUiDatepicker
          accessibilityLabel="Ophaal datum"
          inputDate={parseISO(reminder.date)}
          setInputDate={(date) => change({ date: formatISODate(date) })}
        />
      </Field>
      <TextField
        label="Subtitel"
        note="De subtitel onder de app-naam titel van de notificatie."
        {...bind('subtitle')}
      />
      <TextField
        label="Timing tekst"
        note="Deze tekst zal gebruikt worden in de notificatie gevolgd door de ophaal categorieën."
        {...bind('timingText')}
      />
      <Field
        label="Uitzondering"
        note="Hiermee wordt een extra notificatie voor de uitzondering weergegeven (als dubbel, om de volgorde te kunnen testen)."
      >
        <KsUiCheckbox
          label="Uitzondering"
          accessibilityLabel="Uitzondering"
          checked={reminder.hasException}
          onPress={() => change({ hasException: !reminder.hasException })}
        />
      </Field>
      <TextField
        label="Uitzondering tekst"
        note="Deze tekst zal gebruikt worden vooraan in de uitzondering notificatie."
        {...bind('exceptionText')}
      />
      <Field label="Notificatie categorieën" note="Deze categorieën zullen worden getoond in de notficiatie.">
        <ScrollView nestedScrollEnabled style={styles.fractions}>
          <Choices
            values={Object.values(Fractions)}
            selection={reminder.fractions}
            onChange={(fractions) => change({ fractions })}
          />
        </ScrollView>
      </Field>
      <DebugButton label="Plan notificatie" onPress={schedule} />
      <Note>Notificaties worden enkel getoond als de app in background is of gesloten is.</Note>

      <KsUiTitle variant="h3" modNoSpaceBottom>
        Geplande notificaties
      </KsUiTitle>
      <Note>
        Vlak na het opstarten kloppen deze tijden. Staat de app al een tijd open, dan kunnen ze afwijken.
      </Note>
      {scheduled.map(({ id, date, content }) => (
        <Text key={id} style={[textStyles['body-xsmall'], styles.line]}>
          <Text style={[styles.line, styles.time]}>{formatDateFull(date, 'E dd/MM HH:mm')}</Text>
          {` - ${content.body}`}
        </Text>
      ))}
    </DebugModal>
  );
}

/**
 * The categories get a limited height and scroll by themselves within the scrolling modal, for
 * which Android needs `nestedScrollEnabled`.
 */
const styles = StyleSheet.create({
  fractions: { maxHeight: rem(20) },
  line: { fontFamily: 'Courier' },
  time: { fontWeight: 'bold' },
});
