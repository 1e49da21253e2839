/*
 * Shows a tile that starts a road report, with an informative notice below it. It brings its own
 * `WhiteBox` and has no block title, so a page places it directly in the column. Pressing the tile
 * goes straight to the location screen inside the `reports` navigator.
 */
import { KsUiAlertSimple, KsUiInfoTilePressable, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/routes/navigation';

import { WhiteBox } from './BlockContainer';

/** The link to report a problem with a regional road. */
export function ReportsBlock() {
  const { t } = useTranslation('report');
  const navigation = useAppNavigation();
  return (
    <WhiteBox>
      <KsUiInfoTilePressable
        title={t('roadConditions.themeDetail.pressable.value')}
        accessibilityLabel={t('roadConditions.themeDetail.pressable.a11yLabel')}
        titleSize="small"
        badgeProps={{ variant: 'accent', icon: 'chat-bubble-square-alert' }}
        modShadow
        onPress={() => navigation.navigate('reports', { screen: 'rdx-location' })}
      />
      <KsUiSpacing size="normal" />
      <KsUiAlertSimple
        title={t('roadConditions.themeDetail.alert.label')}
        mark={{ variant: 'info', size: 'small', textFont: 'regular' }}
      />
    </WhiteBox>
  );
}
