import { addYears } from 'date-fns/addYears';
import { StyleSheet, View } from 'react-native';

import {
  type IconName,
  KsUiContainer,
  KsUiDivider,
  KsUiIcon,
  KsUiTitle,
  Pressable,
  useKsUiContext,
} from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { colorsRaw, form, spacing, typography } from '@/theme';

type Props = { earliestYear: Date; current: Date; onChange: (date: Date) => void };

export function YearSelector({ earliestYear, current, onChange }: Props) {
  const { t } = useTranslation();
  const now = useNow();
  const year = formatDateFull(current, DateFormats.YEAR);
  useAnnounce(year);
  return (
    <>
      <KsUiContainer>
        <View style={styles.row}>
          <YearButton
            icon="arrow-left-fat"
            label={t('calendar.prevYear')}
            isDisabled={current.getFullYear() <= earliestYear.getFullYear()}
            onPress={() => onChange(addYears(current, -1))}
            {...tID('year-selector.button.previousYear')}
          />
          <KsUiTitle variant="h4" modNoSpaceBottom>
            {year}
          </KsUiTitle>
          <YearButton
            icon="arrow-right-fat"
            label={t('calendar.nextYear')}
            isDisabled={current.getFullYear() >= now.getFullYear()}
            onPress={() => onChange(addYears(current, 1))}
            {...tID('year-selector.button.nextYear')}
          />
        </View>
      </KsUiContainer>
      <KsUiDivider />
    </>
  );
}

type ButtonProps = {
  icon: IconName;
  label: string;
  isDisabled: boolean;
  onPress: () => void;
  testID?: string;
};

function YearButton({ icon, label, isDisabled, onPress, testID }: ButtonProps) {
  const action = useKsUiContext().themeAwareColors['ks-action-color'];
  const size = 35 * useFontSizeMultiplier();
  const borderRadius = isKestria() ? form['ks-form-border-radius'] : 0;
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      mayRepeat
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && styles.pressed]}
      testID={testID}
    >
      <View
        style={[
          styles.box,
          { width: size, height: size, borderRadius, borderColor: action },
          isDisabled && styles.disabled,
        ]}
      >
        <KsUiIcon
          name={icon}
          size={typography['ks-large-font-size']}
          color={isDisabled ? colorsRaw['ks-pale-sky'] : action}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing['ks-spacing-xsmall'],
  },
  target: { padding: spacing['ks-spacing-xxsmall'] },
  pressed: { opacity: 0.8 },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  disabled: { borderWidth: 0, backgroundColor: colorsRaw['ks-mischka'] },
});
