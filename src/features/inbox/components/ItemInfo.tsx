import { StyleSheet, View } from 'react-native';

import { KsUiMark } from '@/components';
import { Text } from '@/platform/text';
import { formatLongDate } from '@/shared/dates';
import { colors, textStyles } from '@/theme';

import { expiryOf } from '../texts';

/** The date line of a row, with the end of the item's availability. */
export function ItemInfo({ date, expiresOn }: { date: string; expiresOn?: string }) {
  const expiry = expiryOf(expiresOn);
  return (
    <View style={styles.line}>
      <Text style={[textStyles['body-xsmall'], styles.date]}>
        {formatLongDate(date)}
        {expiry && '\u00a0•\u00a0'}
        {expiry && !expiry.isUrgent && expiry.text}
      </Text>
      {expiry?.isUrgent && (
        <KsUiMark size="xsmall" textFont="regular" style={styles.mark}>
          {expiry.text}
        </KsUiMark>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  date: { maxWidth: '100%', color: colors['ks-annotation-color'] },
  mark: { maxWidth: '100%' },
});
