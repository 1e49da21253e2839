/*
 * Shows the details of one club. The id from the route params drives the query, its state picks
 * what DetailContainer displays, and the sections are rendered once the club is there. The title
 * comes from the params, so it is known before the response arrives.
 */
import { skipToken } from '@reduxjs/toolkit/query';

import { KsUiSpacing } from '@/components';
import { sportMailboxes } from '@/config/settings';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';

import { useGetSportClubDetailQuery } from '../api';
import { OfferCarousel, SportLocationsCarousel } from '../components/carousels/carousels';
import {
  PropertiesSection,
  SocialMediaSection,
  SportClubContactSection,
} from '../components/detail/clubSections';
import { DetailContainer } from '../components/detail/DetailContainer';
import { SportFooter, SportReport } from '../components/footers';
import { displayVariant } from '../displayVariant';
import type { SportClubDetails } from '../records';
import { readParams } from '../routeParams';
import { label } from '../texts';

export function SportClubDetail({ route }: ScreenProps<'sport-club-detail'>) {
  const { t } = useTranslation('sport');
  const { id, title } = readParams(route.params);
  // Without an id the request is skipped and the query stays uninitialised, which displayVariant
  // reports as an error instead of loading forever.
  const query = useGetSportClubDetailQuery(id ? { id } : skipToken);
  // In RTK Query currentData belongs to the current arguments, so after a change of id the
  // previous club's details don't appear under the new title.
  const club = query.currentData;

  return (
    <DetailContainer
      variant={displayVariant(query)}
      title={title}
      subTitle={club?.isGSport ? t('common.gSportClub') : undefined}
      footer={
        <>
          {id && <SportReport to={sportMailboxes.clubs} subject={`Organisatie=${id}`} />}
          <SportFooter />
        </>
      }
      testID="sport-club"
    >
      {club && <ClubSections club={club} title={title} />}
    </DetailContainer>
  );
}

/**
 * Mounted only with a loaded club, so just the optional fields inside the record need a fallback
 * here.
 */
function ClubSections({ club, title }: { club: SportClubDetails; title: string }) {
  const { t } = useTranslation('sport');
  const { contactInfo, socialMedia = {}, locations = [] } = club;
  // A club without social media falls back to an empty object, which has 0 keys; that hides both
  // the section and the divider of the contact section before it.
  const hasSocialMedia = Object.keys(socialMedia).length > 0;
  return (
    <>
      <SportClubContactSection contactInfo={contactInfo} showDivider={hasSocialMedia} />
      {hasSocialMedia && <SocialMediaSection socialMedia={socialMedia} />}
      {(contactInfo || hasSocialMedia) && <KsUiSpacing size="xsmall" />}
      <OfferCarousel club={club} />
      {locations.length > 0 && (
        <SportLocationsCarousel
          title={label(t, 'sportClubs.detail.locationActivities.title')}
          locations={locations}
          backLabel={title}
        />
      )}
      <PropertiesSection title={label(t, 'sportClubs.detail.about.title')} sportClub={club} />
    </>
  );
}
