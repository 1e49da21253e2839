/*
 * Holds the category trees for reporting a problem and the questions shown about roads. Two
 * builders make the tree nodes: one for reports handled by mail, one for those handled elsewhere.
 * Both trees are plain constants, built once at load.
 */
import type { RdxTheme, ReportCategory } from '@/shared/records/report';

/**
 * Used for groups and end points alike. A node without children gets an empty list rather than a
 * missing field, so an empty subCategories marks the end of a branch.
 */
const category = (id: string, name: string, subCategories: ReportCategory[] = []): ReportCategory => ({
  id,
  name,
  type: 'mail',
  subCategories,
});

/**
 * Has no subCategories at all, unlike a mail node. The fallback may be a web address or a
 * telephone number, as the lighting and wasps entries show, so code that opens it has to tell the
 * two apart.
 */
const external = (id: string, name: string, fallback: string): ReportCategory => ({
  id,
  name,
  type: 'external',
  fallback,
});

/**
 * Branches differ in depth on purpose of coverage: 'waste' leads through 'dumping' to 'bulky',
 * three levels, while 'other' is an end point at the top. External nodes occur both at the top and
 * inside a group. The ids are unique across the whole tree, not just within one group; keep it so
 * when adding nodes.
 */
export const reportCategories = [
  category('waste', 'Afval en netheid', [
    category('dumping', 'Sluikstort', [
      category('bulky', 'Grofvuil'),
      category('bags', 'Huisvuilzakken'),
      category('rubble', 'Bouwafval'),
    ]),
    category('bin', 'Volle of kapotte vuilnisbak'),
    category('graffiti', 'Graffiti'),
    external('collection', 'Afval niet opgehaald', 'https://afval.example.org/niet-opgehaald'),
  ]),
  category('streets', 'Straten en voetpaden', [
    category('pothole', 'Put in het wegdek'),
    category('paving', 'Losse stoeptegels'),
    category('drain', 'Verstopte straatkolk'),
    category('sign', 'Beschadigd verkeersbord'),
  ]),
  category('green', 'Groen en speelpleinen', [
    category('branches', 'Overhangende takken'),
    category('playground', 'Kapot speeltoestel'),
  ]),
  external('lighting', 'Defecte straatlamp', 'https://straatlampen.example.org/melden'),
  external('wasps', 'Wespennest', '090000112'),
  category('other', 'Iets anders'),
];

/** Leaves nothing to choose, so the app skips its lists. */
export const singleCategory = [
  category('general', 'Meldingen', [category('public-space', 'Openbaar domein')]),
];

/**
 * Question ids start with the id of their theme: theme 3 has 31 and 32. Themes 1 and 2 each have
 * one featured question and theme 3 has none. The texts are HTML, and the first also contains a
 * list.
 */
export const roadThemes: RdxTheme[] = [
  {
    id: 1,
    title: 'Wegdek en fietspaden',
    questions: [
      {
        id: 11,
        title: 'Wanneer wordt een put in de weg hersteld?',
        featured: true,
        text: '<p>Een <strong>gevaarlijke put</strong> vullen we binnen 24 uur voorlopig op.</p><p>De definitieve herstelling volgt zodra het weer het toelaat. Daarvoor moet het:</p><ul><li>droog zijn;</li><li>minstens vijf graden warm zijn.</li></ul>',
      },
      {
        id: 12,
        title: 'Hoe vaak worden fietspaden geveegd?',
        featured: false,
        text: '<p>We vegen de fietspaden langs gewestwegen elke maand, en in de herfst om de twee weken.</p>',
      },
    ],
  },
  {
    id: 2,
    title: 'Verkeerslichten en borden',
    questions: [
      {
        id: 21,
        title: 'Een verkeerslicht werkt niet. Wat nu?',
        featured: true,
        text: '<p>De meeste storingen zien we zelf, en een technicus is binnen twee uur ter plaatse. Tot dan gelden de verkeersborden.</p>',
      },
    ],
  },
  {
    id: 3,
    title: 'Bermen en winterdienst',
    questions: [
      {
        id: 31,
        title: 'Wanneer worden de bermen gemaaid?',
        featured: false,
        text: '<p>Vanaf 15 juni en vanaf 15 september. Aan kruispunten maaien we vaker, zodat het zicht vrij blijft.</p>',
      },
      {
        id: 32,
        title: 'Welke wegen worden gestrooid?',
        featured: false,
        text: '<p>Alle gewestwegen en de fietspaden erlangs. Voor de andere straten zorgt uw gemeente.</p>',
      },
    ],
  },
];
