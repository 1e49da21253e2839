/*
 * Takes the place of the list when a search finds nothing. It offers two ways on: a link that
 * calls `onPress`, and a hint below the divider with a link to the events portal.
 */
import { StyleSheet, View } from 'react-native';

import { EmptyPage, KsUiDivider, KsUiIcon, KsUiMark } from '@/components';
import { useTranslation } from '@/i18n';
import { EventsLarge } from '@/illustrations';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { colors, spacing } from '@/theme';

import { openWebsite, portalUrl } from '../links';

/**
 * The caller decides what the link does; the overview uses it to put back the empty filter.
 */
export function NoSearchResults({ onPress, testID }: { onPress: () => void; testID?: string }) {
  const { t } = useTranslation('events');
  const title = t('emptyStates.noSearchResults.header.title');
  // Uses the same text as the visible title, so what is announced and what is shown can't drift
  // apart.
  useAnnounce(title);
  return (
    <EmptyPage
      illustration={<EventsLarge />}
      title={title}
      body={t('emptyStates.noSearchResults.body.title')}
      link={{ label: t('emptyStates.noSearchResults.link.title'), onPress }}
      testID={testID}
    >
      <KsUiDivider verticalSpacing="normal" />
      <View style={styles.hint}>
        <KsUiIcon name="hand-hint" size={20} color={colors['ks-text-color']} />
        <View style={styles.lines}>
          <KsUiMark variant="info">{t('UiTinKestria.title')}</KsUiMark>
          <KsUiMark variant="info" textFont="regular">
            {t('UiTinKestria.subtitle')}
          </KsUiMark>
          <KsUiMark variant="info" textFont="regular" isLink onPress={() => openWebsite(portalUrl)}>
            {t('UiTinKestria.link')}
          </KsUiMark>
        </View>
      </View>
    </EmptyPage>
  );
}

/**
 * `lines` takes the width that the icon leaves free, so a long text wraps beside it.
 */
const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing['ks-spacing-small'] },
  lines: { flex: 1, gap: spacing['ks-spacing-xxsmall'] },
});
