import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { Sex } from '@/shared/enums';
import { formatLocation } from '@/shared/formatLocation';
import type { PersonalInfo } from '@/store';
import { colorsRaw, textStyles } from '@/theme';

export function PersonSummary({ person }: { person: PersonalInfo }) {
  const { t } = useTranslation('appointments');
  const { firstName, lastName, email, phoneNumber, dateOfBirth, sex, ssn } = person;
  const optionalLines = [
    dateOfBirth && formatDateFull(dateOfBirth, DateFormats.FULL_DATE_DOTS),
    sex && t(sex === Sex.M ? 'stepFive.form.fields.sex.male' : 'stepFive.form.fields.sex.female'),
    ssn,
    formatLocation(person),
  ];
  return (
    <>
      <Text style={[textStyles.paragraph, textStyles.fontBold]}>
        {[firstName, lastName].filter(Boolean).join(' ')}
      </Text>
      {[email, phoneNumber, ...optionalLines.filter(Boolean)].map((line, index) => (
        <Text key={index} style={[textStyles.paragraph, styles.pale]}>
          {line}
        </Text>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ pale: { color: colorsRaw['ks-pale-sky'] } });
