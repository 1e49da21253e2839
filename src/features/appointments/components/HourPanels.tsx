import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiAccordion, KsUiDivider, KsUiRadioTile } from '@/components';
import { useTranslation } from '@/i18n';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { time } from '../times';

type Props = { slotsPerHour: string[][]; onChoose: (slot: string) => void; testID?: string };

/** A panel for each hour that has slots, with at most one open. */
export function HourPanels({ slotsPerHour, onChoose, testID }: Props) {
  const { t } = useTranslation('appointments');
  const [openHour, setOpenHour] = useState<number>();
  const [marked, setMarked] = useState<string>();

  return slotsPerHour.map((slots, hour) => {
    if (slots.length === 0) return null;
    const title = `${time(hour, 0)} - ${time(hour + 1, 0)}`;
    return (
      <View key={hour}>
        <KsUiAccordion
          title={title}
          accessibilityLabel={title}
          collapsed={hour !== openHour}
          onPress={(wasCollapsed) => setOpenHour(wasCollapsed ? hour : undefined)}
        >
          <View role="radiogroup" aria-label={title} style={styles.slots}>
            {slots.map((slot, index) => {
              const start = formatDateFull(slot, DateFormats.TIME);
              return (
                <KsUiRadioTile
                  key={index}
                  title={start}
                  accessibilityLabel={t('stepFour.appointmentAt.a11yLabel', { time: start })}
                  checked={slot === marked}
                  onPress={() => {
                    onChoose(slot);
                    setMarked(slot);
                  }}
                  {...tID(`${hour}.${index}`, { testID })}
                />
              );
            })}
          </View>
        </KsUiAccordion>
        <KsUiDivider />
      </View>
    );
  });
}

const styles = StyleSheet.create({ slots: { gap: spacing['ks-spacing-xsmall'] } });
