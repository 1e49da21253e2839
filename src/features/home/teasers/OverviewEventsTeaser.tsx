import { View } from 'react-native';

import { KsUiInfoTileEmptyState, KsUiTeaserSection } from '@/components';
import { isKestria } from '@/config';
import { sites } from '@/config/settings';
import { eventChoicesToQuery, EventsTeaser, useGetEventsQuery } from '@/features/events';
import { useTranslation } from '@/i18n';
import { Events, Uit } from '@/illustrations';
import { KsUiLink } from '@/kit/core';
import { useAppNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { usePreferences, useUser } from '@/store';

import { SiteSuggestion, TeaserFailure, TeaserLoader } from './placeholders';
import { matchesNothing, useTeaserItems } from './useTeaserItems';

/** The first two events nearby. The regional edition needs an address to know what is near. */
export function OverviewEventsTeaser() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { address } = useUser();
  const { eventsPreferences } = usePreferences();
  const nearby = { postalCode: address?.postalCode, page: 1 };
  const lacksPlace = isKestria() && !nearby.postalCode;
  const preferred = useGetEventsQuery(
    { ...nearby, ...eventChoicesToQuery(eventsPreferences) },
    { skip: lacksPlace },
  );
  const fallback = useGetEventsQuery(nearby, {
    skip: lacksPlace || !matchesNothing(eventsPreferences, preferred),
  });
  const events = useTeaserItems(preferred, fallback);
  const withoutPlace = address ? 'empty' : 'noAddress';
  const status = lacksPlace ? withoutPlace : events.status;
  const backLabel = t('general.overview');

  return (
    <KsUiTeaserSection
      logo={
        <View aria-hidden>
          <Uit />
        </View>
      }
      title={t('overviewScreen.eventsSection.title.value')}
      accessibilityLabelTitle={t('overviewScreen.eventsSection.title.a11yLabel')}
      linkVisibility={status === 'done'}
      titleLink={t('overviewScreen.eventsSection.link.value')}
      accessibilityLabelLink={t('overviewScreen.eventsSection.link.a11yLabel')}
      onPressMore={() => navigation.navigate('events-overview', { backLabel })}
      {...tID('overview-screen.events')}
    >
      {status === 'noAddress' && (
        <NoAddress onPress={() => navigation.navigate('overview-address', { backLabel })} />
      )}
      {status === 'loading' && <TeaserLoader />}
      {status === 'failed' && <TeaserFailure {...tID('events-overview.error')} />}
      {status === 'empty' && <NoEvents />}
      {status === 'done' &&
        events.items.map((event, index) => <EventsTeaser key={index} event={event} backLabel={backLabel} />)}
    </KsUiTeaserSection>
  );
}

function NoAddress({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <KsUiInfoTileEmptyState
      illustration={<Events />}
      title={t('overviewScreen.eventsSection.emptyState.noGivenAddress.header.title')}
      accessibilityLabelTitle={t('overviewScreen.eventsSection.emptyState.noGivenAddress.header.a11yLabel')}
      subtitle={
        <KsUiLink modInline size="small">
          {t('overviewScreen.eventsSection.emptyState.noGivenAddress.link.title')}
        </KsUiLink>
      }
      accessibilityLabelSubtitle={t('overviewScreen.eventsSection.emptyState.noGivenAddress.link.a11yLabel')}
      hasNestedLink
      onSubtitlePress={onPress}
      {...tID('overview-screen.events.emptystate.no-given-address')}
    />
  );
}

function NoEvents() {
  const { t } = useTranslation();
  return (
    <SiteSuggestion
      illustration={<Events />}
      title={t('overviewScreen.eventsSection.emptyState.noAvailableEvents.header.title')}
      accessibilityLabelTitle={t(
        'overviewScreen.eventsSection.emptyState.noAvailableEvents.header.a11yLabel',
      )}
      site={sites.events}
      sentence={[
        t('overviewScreen.eventsSection.emptyState.noAvailableEvents.body.title.1'),
        t('overviewScreen.eventsSection.emptyState.noAvailableEvents.link.title'),
        t('overviewScreen.eventsSection.emptyState.noAvailableEvents.body.title.2'),
      ]}
      accessibilityLabelSubtitle={`${t('overviewScreen.eventsSection.emptyState.noAvailableEvents.body.a11yLabel')} ${t('general.opensExternal')}`}
      {...tID('overview-screen.events.emptystate.no-available-events')}
    />
  );
}
