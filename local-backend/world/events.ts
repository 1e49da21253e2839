import type { EventTerm } from '@/features/events/api';
import type { EventItem } from '@/shared/records/events';

import { dayAt } from '../clock.ts';
import { type PictureName, pictureUrl } from '../samples/pictures.ts';

export const terms: EventTerm[] = [
  'Concert',
  'Theatervoorstelling',
  'Film',
  'Tentoonstelling',
  'Cursus of workshop',
  'Markt, braderie of kermis',
  'Fiets- of wandelroute',
  'Sportactiviteit',
  'Lezing of congres',
  'Festiviteit',
  'Spel of quiz',
  'Kamp of vakantie',
  'Beurs',
].map((label, index) => ({ id: `0.${index + 1}.0`, label }));

const venue = (name: string, streetAddress: string, postalCode = '9995', addressLocality = 'Korvaal') => ({
  name: { nl: name },
  address: { nl: { streetAddress, postalCode, addressLocality } },
});
const hall = venue('Cultuurcentrum De Linde', 'Lindelaan 12');
const library = venue('Bibliotheek Korvaal', 'Kerkstraat 4');
const square = venue('Marktplein', 'Markt 1');
const sportsPark = venue('Sportpark De Molen', 'Molenstraat 30');
const youthClub = venue('Jeugdhuis Het Perron', 'Stationsstraat 22', '9996');
const lake = venue('Domein Lindemeer', 'Nieuwstraat 8', '9997', 'Lindemeer');

const price = (name: string, amount: number) => ({ name: { nl: name }, price: amount, priceCurrency: 'EUR' });
const on = (day: number, from: string, until: string) => ({
  startDate: dayAt(day, from),
  endDate: dayAt(day, until),
});
const uitPas = { hiddenLabels: ['UiTPAS Regio Korvaal'] };

type Sketch = [
  name: string,
  type: string,
  picture: PictureName | undefined,
  location: EventItem['location'],
  euros: number,
  description: string,
];

function event(
  [name, type, picture, location, euros, description]: Sketch,
  details: Partial<EventItem>,
): EventItem {
  return {
    name: { nl: name },
    types: [type],
    image: picture && pictureUrl(picture),
    location,
    priceInfo: [price('Basistarief', euros)],
    description: { nl: description },
    organizer: { name: { nl: `Dienst Vrije Tijd ${location?.address?.nl?.addressLocality}` } },
    calendarType: 'single',
    sameAs: [`https://uitinkestria.example.org/agenda/${name.toLowerCase().replace(/\W+/g, '-')}`],
    ...details,
  };
}

/** One of every calendar type. */
// prettier-ignore
const highlights = () => [
  event(['Avondconcert van Harmonie De Eendracht', 'Concert', 'music', hall, 12, '<p>Zestig muzikanten spelen <strong>filmmuziek en bekende walsen</strong>, samen met het jeugdkoor.</p><ul><li>De deuren openen een halfuur vooraf.</li><li>De zaal is toegankelijk met een rolstoel.</li></ul>'], {
    ...on(1, '20:00', '22:30'),
    ...uitPas,
    typicalAgeRange: '18-',
    priceInfo: [price('Basistarief', 12), price('Kansentarief', 3)],
    organizer: { name: 'Harmonie De Eendracht', url: 'www.eendracht.example.org' },
    bookingAvailability: { type: 'Available' },
    bookingInfo: { phone: '09 555 01 23', email: 'tickets@delinde.example.org', url: 'https://delinde.example.org/tickets', urlLabel: { nl: 'Koop tickets' } },
  }),
  event(['Voorleesuurtje in de bib', 'Lezing of congres', 'library', library, 0, 'Onze vrijwilligers lezen voor uit de mooiste prentenboeken. Daarna knutselen we samen.'], {
    ...uitPas,
    typicalAgeRange: '3-8',
    calendarType: 'multiple',
    startDate: dayAt(2, '14:00'),
    endDate: dayAt(16, '15:00'),
    subEvent: [2, 9, 16].map((day) => on(day, '14:00', '15:00')),
  }),
  event(['Expo: Korvaal in kleur', 'Tentoonstelling', 'art', hall, 0, 'Dertig schilders uit de streek tonen hun kijk op de gemeente.'], {
    calendarType: 'periodic',
    startDate: dayAt(-10, '10:00'),
    endDate: dayAt(35, '17:00'),
    openingHours: [
      { dayOfWeek: ['wednesday', 'friday'], opens: '13:00', closes: '17:00' },
      { dayOfWeek: ['saturday', 'sunday'], opens: '10:00', closes: '17:00' },
    ],
  }),
  event(['Boerenmarkt', 'Markt, braderie of kermis', 'market', square, 0, 'Groenten, kaas en brood, recht van de boer.'], {
    calendarType: 'permanent',
    sameAs: undefined,
    openingHours: [{ dayOfWeek: ['saturday'], opens: '08:00', closes: '12:30' }],
  }),
  event(['Nacht van de jeugd', 'Festiviteit', undefined, youthClub, 5, 'Drie dj’s van eigen bodem, tot in de vroege uurtjes.'], {
    typicalAgeRange: '16-26',
    startDate: dayAt(3, '21:00'),
    endDate: dayAt(4, '03:00'),
  }),
];

// prettier-ignore
const recurring: [Sketch, from: string, until: string, details?: Partial<EventItem>][] = [
  [['Fietstocht langs de molens', 'Fiets- of wandelroute', 'cycling', square, 0, 'Een rustige rit van 25 kilometer met een gids.'], '13:30', '16:30'],
  [['Gezinszwemmen', 'Sportactiviteit', 'swimming', sportsPark, 3, 'Het hele bad ligt vol matten en speelgoed.'], '10:00', '12:00', { ...uitPas, typicalAgeRange: '0-12' }],
  [['Natuurwandeling rond het meer', 'Fiets- of wandelroute', 'nature', lake, 0, 'De boswachter toont waar de ijsvogel broedt. Breng stevige schoenen mee.'], '09:30', '11:30'],
  [['Repair Café', 'Cursus of workshop', 'recycling', hall, 0, 'Vrijwilligers herstellen samen met u kleding, fietsen en kleine toestellen.'], '14:00', '17:00'],
  [['Filmavond: De laatste veerman', 'Film', 'town', hall, 6, 'Een warme film over een dorp aan de rivier.'], '20:15', '22:00', uitPas],
  [['Aquarel voor beginners', 'Cursus of workshop', 'art', library, 15, 'U leert de basis in één avond. Wij zorgen voor het materiaal.'], '19:00', '21:30', { typicalAgeRange: '16-' }],
  [['Speelnamiddag in het park', 'Spel of quiz', 'playground', lake, 0, 'Springkastelen, volksspelen en een schattenjacht.'], '13:00', '17:00', { typicalAgeRange: '4-12' }],
  [['Open podium', 'Concert', 'music', youthClub, 0, 'Jong talent krijgt een kwartier en een volle zaal.'], '20:00', '23:00', { typicalAgeRange: '16-26' }],
  [['Wandelvoetbal', 'Sportactiviteit', 'sport', sportsPark, 2, 'Voetbal zonder lopen, met koffie achteraf.'], '10:00', '11:00', { ...uitPas, typicalAgeRange: '55-' }],
  [['Toneel: Buren aan tafel', 'Theatervoorstelling', 'people', hall, 10, 'Een komedie over een straatfeest dat uit de hand loopt.'], '20:00', '22:00', uitPas],
  [['Digicafé: hulp bij uw smartphone', 'Cursus of workshop', 'work', library, 0, 'Stel al uw vragen over apps, e-mail en veilig betalen.'], '09:30', '12:00'],
  [['Rondleiding in het gemeentehuis', 'Lezing of congres', 'townHall', square, 0, 'Van de raadzaal tot de klokkentoren.'], '15:00', '16:30'],
  [['Yoga in het park', 'Sportactiviteit', 'park', lake, 4, 'Voor elk niveau. Breng een matje mee.'], '18:30', '19:30'],
  [['Grote dorpsquiz', 'Spel of quiz', undefined, youthClub, 5, 'Tien rondes, in ploegen van hoogstens vijf.'], '19:30', '23:00'],
];

/** The agenda: the highlights, then one activity a day for ten weeks. */
export const agenda = (): EventItem[] => [
  ...highlights(),
  ...Array.from({ length: 70 }, (_, day) => {
    const [sketch, from, until, details] = recurring[day % recurring.length]!;
    return event(sketch, { ...on(day, from, until), ...details });
  }),
];
