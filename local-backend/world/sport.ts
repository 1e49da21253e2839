// Every town gets the same sports parks and clubs; the smaller the town, the fewer of them.
import type {
  Named,
  SportClubDetails,
  SportLocationDetails,
  SportLocationProperty,
} from '@/features/sport/records';
import type { SportBranch } from '@/shared/records/sport';

import { municipalities, type Municipality } from './addresses.ts';

/**
 * NFD splits an accented letter into a base letter and a mark, so removing the marks turns é into
 * e. Without that first step the whole letter would become a hyphen. Hyphens at the end are kept:
 * 'Senioren (50+)' gives 'senioren-50-'.
 */
const slug = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/\p{M}/gu, '')
    .replace(/[^a-z\d]+/g, '-');
/**
 * The id depends on the name alone, so renaming something changes its id, and equal names get
 * equal ids.
 */
const named = (name: string): Named => ({ id: slug(name), name });
/**
 * Calls are nested to build the tree, and a branch without children gets an empty list.
 */
const branch = (name: string, ...subBranches: SportBranch[]): SportBranch => ({
  ...named(name),
  subBranches,
});

/**
 * The order matters: townClubs treats the first three as general audiences and the rest as groups
 * for G-sport clubs.
 */
export const targetAudiences = [
  'Kinderen (6-11 jaar)',
  'Jongeren (12-18 jaar)',
  'Senioren (50+)',
  'Autisme (spectrumstoornis) (ASS)',
  'Doven en slechthorenden',
  'Fysieke beperking, sport met rolstoel (FYS-R)',
  'Verstandelijke beperking',
  'Blinden en slechtzienden',
].map(named);

/**
 * The location type ties a sport to its venues, and several sports may share one, such as
 * 'Sporthal'. The club kind must differ per sport, because club ids are built from it and not from
 * the branch.
 */
type Sport = [branch: SportBranch, locationType: string, clubKind: string];

// prettier-ignore
const sports: Sport[] = [
  [branch('Voetbal', branch('Veldvoetbal'), branch('Zaalvoetbal', branch('Futsal'), branch('Minivoetbal'))), 'Voetbalveld', 'KFC'],
  [branch('Zwemmen', branch('Baanzwemmen'), branch('Waterpolo')), 'Zwembad', 'Zwemclub'],
  [branch('Tennis'), 'Tennisveld', 'Tennisclub'],
  [branch('Atletiek', branch('Piste'), branch('Veldlopen')), 'Atletiekpiste', 'Atletiekclub'],
  [branch('Basketbal'), 'Sporthal', 'Basket'],
  [branch('Dansen', branch('Ballet'), branch('Hiphop'), branch('Stijldansen')), 'Danszaal', 'Dansstudio'],
  [branch('Judo'), 'Dojo', 'Judoclub'],
  [branch('Volleybal'), 'Sporthal', 'Volley'],
  [branch('Badminton'), 'Sporthal', 'Badmintonclub'],
  [branch('Gymnastiek', branch('Toestelturnen'), branch('Trampoline')), 'Turnzaal', 'Turnkring'],
  [branch('Hockey'), 'Hockeyveld', 'Hockeyclub'],
  [branch('Karate'), 'Dojo', 'Karateclub'],
  [branch('Korfbal'), 'Sporthal', 'Korfbalclub'],
  [branch('Petanque'), 'Petanquebaan', 'Petanqueclub'],
  [branch('Tafeltennis'), 'Sporthal', 'TTC'],
  [branch('Duiken'), 'Zwembad', 'Duikschool'],
];

const byName = (one: Named, other: Named) => one.name.localeCompare(other.name, 'nl');
/**
 * The set removes repeated types and keeps the order of first appearance, which leaves ten types
 * for sixteen sports.
 */
const typeNames = [...new Set(sports.map(([, type]) => type))];

/**
 * The map makes a new array, so sorting it leaves the order of sports alone. That order feeds the
 * seeds of the clubs.
 */
export const branches = sports.map(([branch]) => branch).sort(byName);
export const locationTypes = typeNames.map(named).sort(byName);

/** The ids of the branches and of all that lies below them. */
const branchIds = (list: SportBranch[] = []): string[] =>
  list.flatMap(({ id, subBranches }) => [id, ...branchIds(subBranches)]);

/**
 * Towns take parks from the front of this list, so the first two exist in every town that has
 * sport. Clubs rely on that for their locations.
 */
const parks = [
  ['De Linde', 'Sportlaan'],
  ['Ter Beke', 'Beekstraat'],
  ['De Molenkouter', 'Molenstraat'],
  ['Het Rooi', 'Parklaan'],
  ['Sint-Anna', 'Sint-Annastraat'],
  ['De Warande', 'René Daelemansstraat'],
  ['Den Dries', 'Nieuwstraat'],
  ['De Meersen', 'Gewestweg'],
] as const;

/**
 * The position is the round in townClubs. The first name appears only in ids, since clubs of that
 * round are named after their town.
 */
const clubNames = ['Eendracht', 'De Vlinders', 'Olympia', 'Sparta', 'Vlug en Vrij'];

/**
 * Derives varied but repeatable values from the seed. Seed 10 gives a surface of 420 + 85 * 1 =
 * 505, four changing rooms, 120 seats and wheelchair access; seeds 3, 7 and 11 have no such
 * access.
 */
const properties = (seed: number): SportLocationProperty[] => [
  { id: 'surface', name: 'Oppervlakte', value: 420 + 85 * (seed % 9), suffix: 'm²' },
  { id: 'changing-rooms', name: 'Aantal kleedkamers', value: 2 + (seed % 4) },
  { id: 'seats', name: 'Aantal zitplaatsen', value: (seed % 3) * 120 },
  { id: 'wheelchair', name: 'Toegankelijk met een rolstoel', value: seed % 4 !== 3 },
];

/** Fields used for filtering, which are not sent. */
type Index = { town: Municipality; branchIds: string[]; choiceIds: string[] };

export type Location = Index & { details: SportLocationDetails };
/**
 * The locationIds refer to the ids inside the details of a Location.
 */
export type Club = Index & { details: SportClubDetails; locationIds: string[] };

/**
 * Every chosen park offers all ten types, so two parks make 20 locations. A location carries the
 * branches of each sport played on its type, sub-branches included: a 'Zwembad' covers swimming
 * with its two sub-branches and diving. The id joins town, type and park in that order, and
 * townClubs builds the same text to refer to it, so change both together. Parks at odd positions
 * have no website.
 */
function townLocations(town: Municipality, parkCount: number): Location[] {
  return parks.slice(0, parkCount).flatMap(([park, street], parkIndex) =>
    typeNames.map((type, index) => ({
      town,
      branchIds: branchIds(sports.filter((sport) => sport[1] === type).map(([branch]) => branch)),
      choiceIds: [slug(type)],
      details: {
        id: slug(`${town.name} ${type} ${park}`),
        name: `${type} ${park}`,
        type,
        address: {
          street,
          houseNumber: String(2 + 4 * parkIndex),
          postalCode: town.postalCodes[0],
          city: town.name,
        },
        domain: { id: slug(`${town.name} ${park}`), name: `Sportpark ${park}` },
        website: parkIndex % 2 === 0 ? `www.example.org/sport/${slug(park)}` : undefined,
        additionalProperties: properties(parkIndex + index),
      },
    })),
  );
}

/**
 * Makes one club per sport in each round. The number of rounds must leave parks[round + 1] within
 * the parks that the town has: one round needs two parks, five need six.
 */
function townClubs(town: Municipality, clubsPerSport: number): Club[] {
  return clubNames.slice(0, clubsPerSport).flatMap((clubName, round) =>
    sports.map(([branch, type, kind], index): Club => {
      const name = `${kind} ${round === 0 ? town.name : clubName}`;
      // Uses the club name even in the first round, where the visible name has the town instead:
      // 'KFC Korvaal' has the id 'korvaal-kfc-eendracht'.
      const id = slug(`${town.name} ${kind} ${clubName}`);
      // Unique within a town, running from 0 to 79 over five rounds of sixteen sports. Clubs with
      // full details stop at 47, which keeps the last part of the telephone number at two digits
      // and the founding year at 1995 or earlier.
      const seed = round * sports.length + index;
      const isGSport = seed % 7 === 0;
      const address = {
        street: 'Kerkstraat',
        houseNumber: String(1 + (seed % 40)),
        postalCode: town.postalCodes[0],
        city: town.name,
      };
      // The last clubs have filled in next to nothing.
      const isComplete = round < 3;
      // Each club keeps two of the three general audiences; seed 0 drops the third. Only a G-sport
      // club, every seventh seed, adds later ones: seed 0 takes positions 4 and 6, seed 7 takes 3,
      // 5 and 7. Each club plays in the first park and in one that moves along with the round.
      // Spreading false adds nothing, so incomplete clubs lack the contact fields altogether. The
      // founding day stays between 10 and 27, valid in September without padding.
      return {
        town,
        branchIds: branchIds([branch]),
        choiceIds: targetAudiences
          .filter((_, at) => (at < 3 ? (seed + at) % 3 !== 2 : isGSport && (seed + at) % 2 === 0))
          .map((audience) => audience.id),
        locationIds: [parks[0], parks[round + 1]!].map(([park]) => slug(`${town.name} ${type} ${park}`)),
        details: {
          id,
          name,
          isGSport,
          availableSportBranches: [branch],
          isMemberOf: isComplete ? [`${branch.name} Kestria`, `Sportraad ${town.name}`] : [],
          legalForm: isComplete ? 'Vereniging zonder winstoogmerk' : 'Feitelijke vereniging',
          ...(isComplete && {
            contactInfo: {
              telephone: `0470 12 34 ${10 + seed}`,
              email: `${slug(name)}@example.org`,
              website: `www.example.org/${slug(name)}`,
            },
            socialMedia: {
              facebook: `https://facebook.example.org/${id}`,
              ...(round === 0 && {
                twitter: `https://twitter.example.org/${id}`,
                linkedIn: `https://linkedin.example.org/${id}`,
              }),
            },
            registeredOfficeAddress: address,
            contactAddress: { ...address, street: 'Schoolstraat' },
            foundingDate: `${1948 + seed}-09-${10 + (seed % 18)}`,
          }),
        },
      };
    }),
  );
}

/** Korvaal has four pages of each. Wilgenhove has no sport at all. */
const towns = municipalities.filter(({ name }) => name !== 'Wilgenhove');
const isLarge = (town: Municipality) => town.name === 'Korvaal';

/**
 * Korvaal gets 8 * 10 = 80 locations and every other town here 20. Two is the least that the clubs
 * below can refer to.
 */
export const locations = towns.flatMap((town) => townLocations(town, isLarge(town) ? parks.length : 2));
/**
 * Korvaal gets 5 * 16 = 80 clubs, the other towns 16 each, all from the first round and so with
 * full details.
 */
export const clubs = towns.flatMap((town) => townClubs(town, isLarge(town) ? clubNames.length : 1));
