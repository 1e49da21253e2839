/*
 * Shows a scrollable signed-out page with an illustration and a translated title and body, which
 * the standalone web view puts in its place while nobody is logged in.
 */
import { KsUiScrollView, SignedOutPage } from '@/components';
import { useTranslation } from '@/i18n';
import { YourData } from '@/illustrations';
import { rem } from '@/theme';

export function WebViewLoggedOut() {
  const { t } = useTranslation();
  return (
    <KsUiScrollView>
      <SignedOutPage
        illustration={<YourData width={rem(13)} height={rem(13)} />}
        title={t('loggedOutTile.personalDetails.title.value')}
        body={t('loggedOutTile.personalDetails.subtitle.value')}
        bodyTestID="webview.loggedOut.intro"
        testID="webview.loggedOut"
      />
    </KsUiScrollView>
  );
}
