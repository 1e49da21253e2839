import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import type { PickedFile } from '@/platform/pickers/types';
import { Text } from '@/platform/text';

import { formatBytes } from './formatBytes';

const { textStyles, typography } = ksUiTheme;

export function FileRow({ file, onRemove }: { file: PickedFile; onRemove: () => void }) {
  const { t } = useTranslation();
  const colors = useKsUiContext().themeAwareColors;
  const { fontMedium, fontRegular } = useThemeAwareObject(textStyles);
  return (
    <View style={styles.row}>
      <KsUiIcon name="file" size={typography['ks-sm-font-size']} color={colors['ks-placeholder-color']} />
      <Text numberOfLines={1} style={[fontRegular, styles.name, { color: colors['ks-alt-text-color'] }]}>
        {file.name}
      </Text>
      <Text style={[fontMedium, styles.size, { color: colors['ks-alt-text-color'] }]}>
        ({formatBytes(file.size)})
      </Text>
      <Pressable role="button" aria-label={t('files.remove')} onPress={onRemove}>
        {({ pressed }) => (
          <FocusRing isOn={pressed}>
            <KsUiIcon name="close" size={16} color={colors['ks-action-color']} />
          </FocusRing>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 10, marginBottom: 10 },
  name: { flexShrink: 1, marginHorizontal: 10, fontSize: typography['ks-base-font-size'] },
  size: { flexGrow: 1, marginRight: 10, fontSize: typography['ks-base-font-size'] },
});
