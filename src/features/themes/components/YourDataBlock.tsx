/*
 * Shows the citizen's own pages for a theme, or the state that takes their place. The checks run
 * in a fixed order: login, failed request, loading, then age and empty result. Only after these is
 * the list drawn, with a warning above it for sources that failed. Each row opens a web view, with
 * or without single sign-on data from the item.
 */
import { StyleSheet, View } from 'react-native';

import {
  ConnectionAlert,
  KsUiAlert,
  KsUiInfoTilePressable,
  KsUiMark,
  KsUiUnauthorized,
  LoaderBox,
  toIconName,
} from '@/components';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/routes/navigation';
import type { Themes } from '@/shared/enums';
import { tID } from '@/shared/testId';
import { useGetWebviewsQuery, useUser, type WebviewItem } from '@/store';
import { rem, spacing } from '@/theme';

import { NoPersonalData } from './NoPersonalData';

/**
 * `theme` serves only to pick the illustration of the empty state. The request goes by the code.
 */
type Props = { lumexThemeCode: string; lumexThemeName: string; theme?: Themes };

/** The pages with the citizen's own data for one theme. */
export function YourDataBlock({ lumexThemeCode, lumexThemeName, theme }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isLoggedIn, person } = useUser();
  const { currentData, isError } = useGetWebviewsQuery({ lumexThemeCode }, { skip: !isLoggedIn });

  // This check has to come first. The query is skipped without a login and has no data, so the
  // loader below would stay on screen.
  if (!isLoggedIn) {
    return (
      <View style={styles.withoutInset}>
        <KsUiUnauthorized
          title={t('loginAlert.title.value')}
          accessibilityLabel={t('loginAlert.title.a11yLabel')}
          {...tID('theme.unauthorized')}
        />
      </View>
    );
  }
  // Data that is already there wins over an error, so a failed refresh leaves the list in place.
  if (!currentData && isError) return <ConnectionAlert style={styles.alert} {...tID('no-records')} />;
  if (!currentData) return <LoaderBox height={rem(26.25)} {...tID('menu')} />;

  const { items, fallbackIcon, itemsWithErrors = [] } = currentData;
  // A missing person counts as not adult, just like a missing `is18Plus`.
  const isAdult = !!person?.is18Plus;
  // Someone who is not an adult gets the empty state even when there are items. For an adult,
  // failed sources count too: no items and two errors make 2, so the warning is shown, and only 0
  // + 0 is empty.
  if (!isAdult || items.length + itemsWithErrors.length === 0)
    return <NoPersonalData theme={theme} isAdult={isAdult} />;

  // An item with `sdk` goes to the embedded variant, which also needs the `ssoName`. The other
  // parameters are the same for both routes.
  function open({ label, url, sdk }: WebviewItem) {
    const params = { backLabel: lumexThemeName, title: label, url };
    if (sdk) navigation.navigate('webview-embed-sdk', { ...params, ssoName: sdk.ssoName });
    else navigation.navigate('webview', params);
  }

  return (
    <View style={styles.list}>
      {itemsWithErrors.length > 0 && <FailedSources sources={itemsWithErrors} />}
      {items.map((item) => (
        <KsUiInfoTilePressable
          key={item.label}
          title={item.label}
          titleSize="medium"
          badgeProps={{ variant: 'accent', icon: toIconName(item.icon, toIconName(fallbackIcon)) }}
          onPress={() => open(item)}
        />
      ))}
    </View>
  );
}

/**
 * The label is the React key of each line, so labels have to differ within the list.
 */
function FailedSources({ sources }: { sources: { label: string }[] }) {
  const { t } = useTranslation();
  return (
    <KsUiAlert
      variant="warning"
      title={t('themes.errorFetchingYourData.label')}
      accessibilityLabel={t('themes.errorFetchingYourData.a11yLabel')}
      subSection={sources.map(({ label }) => (
        <KsUiMark key={label} variant="warning" textFont="regular">{`• ${label}`}</KsUiMark>
      ))}
      wrapperStyle={styles.failedSources}
    />
  );
}

const styles = StyleSheet.create({
  // The alert has the same padding as the block.
  withoutInset: { marginHorizontal: -spacing['ks-spacing-small'] },
  alert: { padding: 0 },
  list: { gap: spacing['ks-spacing-small'] },
  failedSources: { marginBottom: spacing['ks-spacing-xxsmall'] },
});
