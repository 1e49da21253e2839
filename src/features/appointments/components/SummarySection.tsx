import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { IconButton } from './IconButton';

type Props = { label: string; onClick: () => void; children: ReactNode };

export function SummarySection({ label, onClick, children }: Props) {
  const { t } = useTranslation();
  return (
    <View>
      <View style={styles.header}>
        <Text style={[textStyles.paragraph, styles.label]}>{label}</Text>
        <IconButton icon="pencil" label={`${t('general.edit.a11yLabel')} ${label}`} onPress={onClick} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The button's touch target extends into the gap above.
  header: { flexDirection: 'row', alignItems: 'center', marginTop: -spacing['ks-spacing-xsmall'] },
  label: { flex: 1, color: colorsRaw['ks-pale-sky'] },
});
