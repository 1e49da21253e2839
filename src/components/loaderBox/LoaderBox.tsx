import { View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiLoader } from '@/kit/second';

/** "Aan het laden", centred in the room that the content will take. */
export function LoaderBox({ height, testID }: { height?: number; testID?: string }) {
  const { t } = useTranslation();
  return (
    <View style={{ minHeight: height, justifyContent: 'center' }}>
      <KsUiLoader message={t('general.loading')} testID={testID} />
    </View>
  );
}
