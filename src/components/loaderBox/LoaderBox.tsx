import { View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiLoader } from '@/kit/second';

/** The "Aan het laden" loader, centred in a box of the given height. */
export function LoaderBox({ height, testID }: { height?: number; testID?: string }) {
  const { t } = useTranslation();
  return (
    <View style={{ minHeight: height, justifyContent: 'center' }}>
      <KsUiLoader message={t('general.loading')} testID={testID} />
    </View>
  );
}
