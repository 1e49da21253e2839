/*
 * Shows the event that arrives as a route parameter, or goes to the overview when that parameter
 * doesn't fit the record's schema. The page works out the age range and the booking options once
 * and divides the event's data over the sections. The moments section can switch on a banner,
 * which the page keeps mounted until the banner reports that it is hidden.
 */
import { StyleSheet, View } from 'react-native';
import * as v from 'valibot';

import { HeaderRight, KsUiContainer, KsUiDivider, KsUiScrollView, ShareButton } from '@/components';
import { useTranslation } from '@/i18n';
import { shareText } from '@/platform/share';
import type { ScreenProps } from '@/routes/navigation';
import { Redirect } from '@/routes/Redirect';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { type EventItem, eventItem } from '@/shared/records/events';
import { colorsRaw, spacing } from '@/theme';

import { hiddenLabelUitPas, stringAgeRangeToObject } from '../audience';
import { UiTinKestria } from '../components/UiTinKestria';
import { bookingOf } from '../detail';
import { portalUrl } from '../links';
import { EventsLogger } from '../logger';
import {
  AddedBanner,
  AgeSection,
  BookingAvailabilitySection,
  DescriptionSection,
  detailId,
  EventTypeAgeGroupSection,
  HeaderSection,
  LocationSection,
  MomentsSection,
  OrganizerSection,
  PriceInfoSection,
  TypesSection,
  UitPasSection,
} from '../sections';

/**
 * Static types don't check what a route really carries, so the page gets the parsed output and not
 * the raw parameter. The optional chaining lets a route without parameters reach the check instead
 * of throwing.
 */
export function EventsDetail({ route }: ScreenProps<'events-detail'>) {
  const parsed = v.safeParse(eventItem, route.params?.event);
  return parsed.success ? <EventPage event={parsed.output} /> : <Redirect to="events-overview" />;
}

/** A section without data renders nothing. */
function EventPage({ event }: { event: EventItem }) {
  const { t } = useTranslation('events');
  // Switched off again in `onHidden`, so that a later addition can show the banner once more.
  const [isBannerShown, banner] = useBoolean();
  const name = event.name.nl ?? '';
  // A missing or unreadable range becomes 0 to 100, so the sections below get two numbers in
  // either case.
  const ageRange = stringAgeRangeToObject(event.typicalAgeRange);
  // Worked out here and not in the section, because the page uses it to decide whether that
  // section is mounted at all.
  const bookingInfo = bookingOf(event);

  // Shares the first of the event's own links, or the portal when that is missing or empty. The
  // catch logs a failed share; without it the rejection would go unhandled.
  const share = () =>
    shareText({
      message: `${t('detail.share.message')} - ${name}`,
      url: event.sameAs?.[0] || portalUrl,
    }).catch(EventsLogger.error);

  // The banner and the booking section stand outside the scroll view, so they don't scroll along
  // with the page.
  return (
    <View style={styles.screen}>
      <HeaderRight>
        <ShareButton onShare={share} {...detailId} />
      </HeaderRight>
      <KsUiScrollView contentContainerStyle={styles.page} {...detailId}>
        <KsUiContainer>
          <HeaderSection
            name={name}
            image={event.image}
            hiddenLabels={event.hiddenLabels}
            ageRange={ageRange}
          />
          <TypesSection eventTypeTitle={event.types?.join(' ')} />
          <MomentsSection event={event} showAlertCalendar={banner.on} />
          <LocationSection location={event.location} />
          <PriceInfoSection priceInfo={event.priceInfo} />
          <AgeSection ageRange={ageRange} />
          <KsUiDivider style="diagonal-stripes" />
          <DescriptionSection description={event.description?.nl} />
          <OrganizerSection organizer={event.organizer} />
          {hiddenLabelUitPas(event.hiddenLabels) && <UitPasSection />}
          <EventTypeAgeGroupSection ageRange={ageRange} />
          <KsUiDivider verticalSpacing="normal" />
          <UiTinKestria {...detailId} />
        </KsUiContainer>
      </KsUiScrollView>
      {isBannerShown && <AddedBanner onHidden={banner.off} />}
      {bookingInfo && <BookingAvailabilitySection bookingInfo={bookingInfo} />}
    </View>
  );
}

/**
 * Shared by the screen and the scrolled page, so that the two change together.
 */
const backgroundColor = colorsRaw['ks-white'];

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor },
  page: { padding: spacing['ks-spacing-small'], backgroundColor },
});
