/*
 * Loads one sport location by the id from the route parameters and lays it out as contact rows, a
 * list of facts and a carousel of clubs. The title travels with the route, so it is there before
 * the record has arrived. `SportLocationDetail` owns the request and the footer, and passes a
 * loaded record to `LocationSections`, which leaves out the facts or the clubs when there are
 * none. The same title becomes the back label of the domain and club screens opened from here.
 */
import { skipToken } from '@reduxjs/toolkit/query';

import { KsUiSpacing } from '@/components';
import { sportMailboxes } from '@/config/settings';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { ensureProtocol } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';

import { useGetSportLocationDetailQuery } from '../api';
import { SportClubsCarousel } from '../components/carousels/carousels';
import { ContactList } from '../components/detail/ContactItem';
import { DescriptionSection } from '../components/detail/DescriptionSection';
import { DetailContainer } from '../components/detail/DetailContainer';
import { SportFooter, SportReport } from '../components/footers';
import { addressFormatter, locationFacts } from '../descriptions';
import { displayVariant } from '../displayVariant';
import { openRoutePlanner } from '../openRoutePlanner';
import type { SportLocationDetails } from '../records';
import { readParams } from '../routeParams';
import { label } from '../texts';
import { useSportLinks } from '../useSportLinks';

const testID = 'sport-location-detail';

export function SportLocationDetail({ route }: ScreenProps<'sport-location-detail'>) {
  const { id, title } = readParams(route.params);
  // Without an id, `skipToken` holds the request back and `currentData` stays undefined, so no
  // sections are drawn.
  const query = useGetSportLocationDetailQuery(id ? { id } : skipToken);
  // `currentData` belongs to the id asked for now. `data` could still hold the previous location
  // after the id changes.
  const location = query.currentData;

  return (
    <DetailContainer
      variant={displayVariant(query)}
      title={title}
      subTitle={location?.type}
      footer={
        <>
          {id && <SportReport to={sportMailboxes.locations} subject={`Infrastructuur=${id}`} />}
          <SportFooter />
        </>
      }
      testID={testID}
    >
      {location && <LocationSections location={location} title={title} />}
    </DetailContainer>
  );
}

type Props = { location: SportLocationDetails; title: string };

function LocationSections({ location, title }: Props) {
  const { t } = useTranslation('sport');
  const { openClubList } = useSportLinks(title);
  // The default turns missing clubs into an empty list, so the length check below needs no guard.
  // It replaces undefined, not null.
  const { clubs = [], additionalProperties } = location;
  const facts = locationFacts(additionalProperties);
  return (
    <>
      <LocationContact location={location} title={title} />
      {facts.length > 0 && (
        <>
          <KsUiSpacing size="xsmall" />
          <DescriptionSection
            title={label(t, 'sportLocation.detail.about.title')}
            properties={facts}
            titleID="title"
            testID="description-section"
          />
        </>
      )}
      {clubs.length > 0 && (
        <>
          <KsUiSpacing size="xsmall" />
          <SportClubsCarousel
            title={label(t, 'sportLocation.detail.sportclubs.title')}
            link={{
              ...label(t, 'sportLocation.detail.sportclubs.link'),
              position: 'footer',
              // The clubs already loaded go along as a route parameter, so the list screen
              // receives records and not an id.
              onPress: () => openClubList(clubs),
            }}
            sportClubs={clubs}
            backLabel={title}
            isLastContainer
            testID={testID}
          />
        </>
      )}
    </>
  );
}

function LocationContact({ location, title }: Props) {
  const { t } = useTranslation('sport');
  const { openDomain } = useSportLinks(title);
  // A location without a domain gives an undefined `id` and an empty `name`. Without an `id` the
  // first row gets no link. An empty `website` likewise makes the title of the last row an empty
  // string.
  const { domain: { id, name = '' } = {}, website = '' } = location;
  const address = location.address ? addressFormatter(location.address) : '';
  const domainLink = label(t, 'sportLocation.detail.contact.domain.link');
  const routeLink = label(t, 'sportLocation.detail.contact.route.link');
  return (
    <ContactList
      rows={[
        {
          icon: 'location-map',
          title: name,
          subtitle: id ? { ...domainLink, onPress: () => openDomain({ id, name }) } : undefined,
        },
        {
          icon: 'area',
          title: address,
          subtitle: {
            ...routeLink,
            a11yRole: 'link',
            isExternal: true,
            // The planner gets the same formatted text that the row shows as its title.
            onPress: () => openRoutePlanner(address),
          },
        },
        {
          icon: 'window-forward',
          title: website && t('sportLocation.detail.contact.website.link.value'),
          externalOnPress: () => openOutside(ensureProtocol(website)),
        },
      ]}
    />
  );
}
