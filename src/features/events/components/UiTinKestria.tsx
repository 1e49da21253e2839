/*
 * Shows a tile with an icon, a title and a subtitle that ends in a link to the portal.
 */
import { KsUiIcon, KsUiInfoTileEmptyState, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { colors, typography } from '@/theme';

import { openWebsite, portalUrl } from '../links';

/** Points to the region's events portal. */
export function UiTinKestria({ testID }: { testID?: string }) {
  const { t } = useTranslation('events');
  // The subtitle is a fragment because only its last part can be pressed. The line break at the
  // end of the plain text starts the link on a new line.
  return (
    <KsUiInfoTileEmptyState
      illustration={<KsUiIcon name="hand-hint" size={20} color={colors['ks-text-color']} />}
      title={t('UiTinKestria.title')}
      subtitle={
        <>
          {`${t('UiTinKestria.subtitle')}\n`}
          <KsUiLink
            modInline
            icon="external"
            modIconAfter
            accessibilityLabel={t('UiTinKestria.link')}
            textStyle={{ fontSize: typography['ks-sm-font-size'] }}
            onPress={() => openWebsite(portalUrl)}
          >
            {t('UiTinKestria.link')}
          </KsUiLink>
        </>
      }
      testID={testID}
    />
  );
}
