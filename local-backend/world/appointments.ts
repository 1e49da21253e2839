export type Counter = {
  id: string;
  name: string;
  address: string;
  postalCode: string;
  /** Opening periods by day of the week, Sunday being 0. */
  hours: Record<number, [from: string, till: string][]>;
};

const morning: [string, string] = ['09:00', '12:00'];
const afternoon: [string, string] = ['13:30', '16:00'];
const evening: [string, string] = ['17:00', '19:00'];

// prettier-ignore
export const counters: Counter[] = [
  { id: '1', name: 'Gemeentehuis', address: 'Markt 1', postalCode: '9995', hours: { 1: [morning, afternoon], 2: [morning, afternoon, evening], 3: [morning, afternoon], 4: [morning], 5: [morning] } },
  { id: '2', name: 'Buurtloket Oost', address: 'Kerkstraat 14', postalCode: '9996', hours: { 3: [afternoon], 6: [morning] } },
  { id: '3', name: 'Sociaal Huis', address: 'Schoolstraat 8', postalCode: '9995', hours: { 1: [morning], 4: [morning, afternoon] } },
];

export type Subject = {
  id: string;
  name: string;
  /** Per person. */
  minutes: number;
  limit?: string;
  /** Subjects of one group can be combined. */
  group?: string;
  counterIds: string[];
  requiredFields: string[];
  bring: string[];
};

const contact = ['firstName', 'email'];
const identity = [...contact, 'dateOfBirth'];
const identityCard = 'Uw identiteitskaart';
const photo = 'Eén recente pasfoto met een witte achtergrond';

export const subjects: Subject[] = [
  {
    id: '7',
    name: 'Adreswijziging doorgeven',
    minutes: 15,
    limit: '0',
    group: 'documents',
    counterIds: ['1', '2'],
    requiredFields: [...contact, 'address', 'streetName', 'houseNumber', 'city', 'postalCode'],
    bring: ['De identiteitskaart van iedereen die verhuist', 'Uw huurcontract of aankoopakte'],
  },
  {
    id: '31',
    name: 'Advies over bouwen en verbouwen',
    minutes: 30,
    counterIds: ['1'],
    requiredFields: ['phoneNumber', 'address', 'city', 'postalCode'],
    bring: ['Een schets van uw plannen', "Foto's van de huidige toestand"],
  },
  {
    id: '24',
    name: 'Huwelijk aangeven',
    minutes: 45,
    counterIds: ['1'],
    requiredFields: [...identity, 'phoneNumber', 'ssn', 'sex'],
    bring: ['De identiteitskaart van beide partners', 'Een kopie van de identiteitskaart van uw getuigen'],
  },
  {
    id: '12',
    name: 'Identiteitskaart aanvragen',
    minutes: 15,
    limit: '3',
    group: 'documents',
    counterIds: ['1', '2'],
    requiredFields: contact,
    bring: ['Uw oproepingsbrief', 'Uw huidige identiteitskaart', photo, 'Een bankkaart: de kaart kost € 24'],
  },
  {
    id: '40',
    name: 'Pensioen aanvragen',
    minutes: 30,
    counterIds: ['3'],
    requiredFields: ['firstName', 'phoneNumber', 'ssn'],
    bring: [`${identityCard} met pincode`, 'Uw rekeningnummer'],
  },
  {
    id: '15',
    name: 'Reispas aanvragen',
    minutes: 15,
    limit: '0',
    group: 'documents',
    counterIds: ['1'],
    requiredFields: [...identity, 'ssn'],
    bring: [identityCard, photo, 'Uw vorige reispas, als u er een hebt'],
  },
  {
    id: '18',
    name: 'Rijbewijs afhalen',
    minutes: 10,
    group: 'documents',
    counterIds: ['1', '2'],
    requiredFields: [],
    bring: [identityCard, 'Uw oude of voorlopige rijbewijs'],
  },
  {
    id: '9',
    name: 'Verloren voorwerp ophalen',
    minutes: 5,
    counterIds: ['1'],
    requiredFields: [],
    bring: [],
  },
];
