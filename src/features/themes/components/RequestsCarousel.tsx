/*
 * Offers four shortcut tiles at the top of a theme page, leading to certificates, a new request,
 * open files and admissions. The theme's name doubles as the back label of each screen opened. The
 * routes expect different parameters, so the shared set is used for only two of them.
 */
import { HeaderTiles, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/routes/navigation';

type Props = { lumexThemeCode: string; lumexThemeName: string };

/** Certificates, requests, open files and admissions, each opened for one theme. */
export function KsURequestsCarousel({ lumexThemeCode, lumexThemeName }: Props) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const backLabel = lumexThemeName;
  // Parameters for the routes that use the `lumex` names, which are certificates and admissions.
  const forTheme = { backLabel, lumexThemeCode, lumexThemeName };

  return (
    <>
      <HeaderTiles
        tiles={[
          {
            title: t('shortLinks.attests.title'),
            accessibilityLabel: t('shortLinks.attests.a11yLabel'),
            iconName: 'romance-marriage-license',
            onPress: () => navigate('attest-overview', forTheme),
          },
          {
            title: t('shortLinks.request.title'),
            accessibilityLabel: t('shortLinks.request.a11yLabel'),
            iconName: 'file-hand',
            // This route calls the same two values `themeCode` and `themeName`, so `forTheme`
            // cannot be passed as it is.
            onPress: () =>
              navigate('new-request', { backLabel, themeCode: lumexThemeCode, themeName: lumexThemeName }),
          },
          {
            title: t('shortLinks.openFiles.title'),
            accessibilityLabel: t('shortLinks.openFiles.a11yLabel'),
            iconName: 'folder-open',
            // Only the back label goes along, so the screen receives no theme from here.
            onPress: () => navigate('open-files-overview', { backLabel }),
          },
          {
            title: t('shortLinks.admissions.title'),
            accessibilityLabel: t('shortLinks.admissions.a11yLabel'),
            iconName: 'rewards',
            onPress: () => navigate('admissions-overview', forTheme),
          },
        ]}
      />
      <KsUiSpacing size="small" />
    </>
  );
}
