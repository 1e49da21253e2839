import { View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { textStyles } from '@/theme';

export function Navigation() {
  const { t } = useTranslation();
  return (
    <View>
      <Text role="heading" style={textStyles.body}>
        {t('days.monday')}
      </Text>
    </View>
  );
}
