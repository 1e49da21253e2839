import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiAlertSimple, KsUiDivider, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { type HoursRow, weekdayOfRow } from '../hoursRows';
import { contactStyles } from './styles';

type RowOptions = {
  /** Puts the time before the label. */
  reversed?: boolean;
  modHideRemarks?: boolean;
  testID?: string;
};

type Props = RowOptions & {
  title: string;
  hours: HoursRow[];
  /** For a table that starts on Monday. */
  modHighlightCurrentDay?: boolean;
  remark?: string;
};

/** A table of weekly opening hours or of closing days. */
export function KsUiOpeningHours({ title, hours, modHighlightCurrentDay, remark, ...options }: Props) {
  const today = useNow().getDay();
  return (
    <View style={[contactStyles.panel, styles.table]}>
      <KsUiTitle variant="h4" accessibilityLabel={title} testID={options.testID}>
        {title}
      </KsUiTitle>
      {hours.map((row, position) => (
        <Fragment key={position}>
          <KsUiDivider />
          <Row {...row} {...options} isToday={!!modHighlightCurrentDay && weekdayOfRow(position) === today} />
        </Fragment>
      ))}
      {!!remark && (
        <View style={styles.remark}>
          <KsUiAlertSimple
            title={remark}
            icon={{ name: 'info-circle', color: 'ks-info-text-color' }}
            mark={{ variant: 'naked', size: 'xsmall', textFont: 'regular' }}
            testID={options.testID}
          />
        </View>
      )}
    </View>
  );
}

function Row(props: HoursRow & RowOptions & { isToday: boolean }) {
  const { label, time, remark, reversed, modHideRemarks, isToday, testID } = props;
  const { t } = useTranslation('contact');
  // The time column has no room for larger text.
  const isStacked = useFontSizeMultiplier() > 1.15;
  const isClosed = Array.isArray(time) && time.length === 0;
  const times = isClosed ? [t('closed')] : [time].flat();
  const remarks = [remark].flat();
  const timeId = isClosed ? 'closed' : Array.isArray(time) ? 'hours' : 'hour';
  const id = (part: string) => tID(`timeslot.${label.toLowerCase()}.${part}`, { testID });
  const text = textStyles['body-xsmall'];
  const twelfths = (count: number) => !isStacked && { flex: count };

  const labelCell = (
    <Text
      key="label"
      style={[text, twelfths(modHideRemarks ? 6 : 4), isToday && textStyles.fontMedium]}
      {...id('label')}
    >
      {label}
    </Text>
  );
  // A remark is in one row with its time, so that the two stay aligned when it wraps.
  const slotsCell = (
    <View key="slots" style={[styles.slots, twelfths(modHideRemarks ? 6 : 8)]}>
      {times.map((line, index) => (
        <View key={index} style={!isStacked && styles.columns}>
          <Text style={[text, !isStacked && styles.time]} {...id(timeId)}>
            {line}
          </Text>
          {!modHideRemarks && !!remarks[index] && (
            <Text style={[text, twelfths(5)]} {...id('remark')}>
              {remarks[index]}
            </Text>
          )}
        </View>
      ))}
    </View>
  );

  return (
    <View accessible style={[styles.row, !isStacked && styles.columns, isToday && styles.today]}>
      {reversed ? [slotsCell, labelCell] : [labelCell, slotsCell]}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { paddingVertical: spacing['ks-spacing-small'] },
  row: { paddingVertical: spacing['ks-spacing-xsmall'], paddingHorizontal: spacing['ks-spacing-xxsmall'] },
  today: { backgroundColor: colorsRaw['ks-white-lilac'] },
  columns: { flexDirection: 'row', columnGap: spacing['ks-spacing-xsmall'] },
  slots: { gap: spacing['ks-spacing-xxsmall'] },
  time: { minWidth: '37.5%' },
  remark: { marginTop: spacing['ks-spacing-small'] },
});
