import { parseISO } from 'date-fns/parseISO';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiDatepicker } from '@/kit/second';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { type ChoiceFilterProps, RadioFilter } from './choiceFilters';

type Props = Pick<
  ChoiceFilterProps,
  'title' | 'a11yLabel' | 'options' | 'testID' | 'labelTestID' | 'optionsTestID'
> & {
  /** Where the texts of the date fields come from. */
  texts: 'events:filter.moments' | 'inbox:filter' | 'news:filter.dates';
  /** The key of the option that has the two date fields. */
  customKey: string;
  /** A date or a yyyy-MM-dd text; today when absent. */
  startDate?: Date | string;
  endDate?: Date | string;
  setStartDate: (date: Date) => void;
  setEndDate: (date: Date) => void;
  minimumEnd?: Date;
  /** Of the date pickers, by default "start" and "end" below `testID`, and of their labels. */
  testIDs?: { start?: string; end?: string; startLabel?: string; endLabel?: string };
};

/** Radios for periods, one of which lets the citizen pick two dates. The dates are not checked against each other. */
export function PeriodFilter(props: Props) {
  const { texts, customKey, startDate, endDate, setStartDate, setEndDate, minimumEnd, testIDs, ...section } =
    props;
  const { t } = useTranslation();
  const isCustom = section.options.some(({ key, active }) => active && key === customKey);
  const dates = (
    <View style={styles.dates}>
      <DateRow
        label={t(`${texts}.range.from.title`)}
        a11yLabel={t(`${texts}.datepicker.startDate.a11yLabel`)}
        date={startDate}
        onChange={setStartDate}
        testID={testIDs?.start ?? tID('start', section).testID}
        labelTestID={testIDs?.startLabel}
      />
      <DateRow
        label={t(`${texts}.range.until.title`)}
        a11yLabel={t(`${texts}.datepicker.endDate.a11yLabel`)}
        date={endDate}
        minimum={minimumEnd}
        onChange={setEndDate}
        testID={testIDs?.end ?? tID('end', section).testID}
        labelTestID={testIDs?.endLabel}
      />
    </View>
  );
  return <RadioFilter {...section} detail={isCustom && dates} />;
}

type DateRowProps = {
  label: string;
  a11yLabel: string;
  date?: Date | string;
  minimum?: Date;
  onChange: (date: Date) => void;
  testID?: string;
  labelTestID?: string;
};

function DateRow({ label, a11yLabel, date, minimum, onChange, testID, labelTestID }: DateRowProps) {
  const now = useNow();
  const multiplier = useFontSizeMultiplier();
  return (
    <View style={styles.row}>
      <Text style={[textStyles.paragraph, { width: 40 * multiplier }]} testID={labelTestID}>
        {label}
      </Text>
      <View style={{ flexGrow: 1, flexBasis: 140 * multiplier }}>
        <KsUiDatepicker
          inputDate={typeof date === 'string' ? parseISO(date) : (date ?? now)}
          setInputDate={onChange}
          minimumDate={minimum}
          accessibilityLabel={a11yLabel}
          testID={testID}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dates: {
    gap: spacing['ks-spacing-small'],
    marginVertical: spacing['ks-spacing-xxsmall'],
    marginLeft: spacing['ks-spacing-xsmall'],
    paddingLeft: spacing['ks-spacing-normal'],
    borderLeftWidth: 3,
    borderLeftColor: colorsRaw['ks-mischka'],
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
