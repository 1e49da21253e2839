/*
 * Supplies news items, their categories and the story blocks of an article. Short tuples hold the
 * text, and one function turns a tuple and an age in days into a full item. The archive joins
 * hand-written recent items with a generated series of monthly ones, while breaking news is built
 * apart and is not in the archive. The guid links an item to its stories.
 */
import type { NewsCategory } from '@/features/news/api';
import type { NewsStory } from '@/features/news/article';
import type { NewsItem } from '@/shared/records/news';

import { dayAt } from '../clock.ts';
import { type PictureName, pictureUrl } from '../samples/pictures.ts';

/**
 * The keys are the category codes that the tuples below may use, checked by the compiler. Their
 * order is also the order of the exported categories.
 */
const labels = {
  bestuur: 'Bestuur',
  mobiliteit: 'Mobiliteit',
  'vrije-tijd': 'Vrije tijd',
  milieu: 'Milieu en afval',
  welzijn: 'Welzijn en zorg',
  werk: 'Werk en ondernemen',
};

export const categories: NewsCategory[] = Object.entries(labels).map(([category, label]) => ({
  category,
  label,
}));

/**
 * Also the source of the 'asset' video in the cycling stories; the other two videos there give a
 * videoLink instead.
 */
export const videoUrl = 'https://mijn.example.org/web/videos/fietsen.mp4';

/**
 * Makes the category and date required on top of the shared item.
 */
export type Published = NewsItem & { category: string; publicationDate: string };

/**
 * The picture has its own place in the middle, so an item without one must write undefined there.
 * The guid comes last and may be left out; leaving it out marks the item as local news.
 */
type Sketch = [
  title: string,
  category: keyof typeof labels,
  picture: PictureName | undefined,
  intro: string,
  guid?: string,
];

/**
 * A guid decides both the site and the author: with one, the item comes from Kestria, without one
 * from Korvaal. The link is made from the title, with each run of characters other than ASCII
 * letters, digits and underscores turned into one hyphen. So 'Stormweer op komst: parken blijven
 * dicht' ends in 'stormweer-op-komst-parken-blijven-dicht'. Two items with the same title and
 * origin would share a link.
 */
function published([title, category, picture, intro, guid]: Sketch, daysAgo: number): Published {
  const site = guid ? 'kestria' : 'korvaal';
  return {
    guid,
    title,
    category,
    intro: `<p>${intro}</p>`,
    image: picture && { url: pictureUrl(picture) },
    publicationDate: dayAt(-daysAgo, '07:00'),
    // Short notices have neither a picture nor an author.
    author: picture && (guid ? 'Kestrische Overheid' : 'Gemeente Korvaal'),
    link: `https://${site}.example.org/nieuws/${title.toLowerCase().replace(/\W+/g, '-')}`,
  };
}

// prettier-ignore
const recent: Sketch[] = [
  ['Nieuwe fietssnelweg verbindt Korvaal met Lindemeer', 'mobiliteit', 'cycling', 'Twaalf kilometer zonder verkeerslichten: vanaf nu fietst u veilig en vlot naar school of naar het werk.', 'fietssnelweg'],
  ['Speeltuin aan de Lindelaan is weer open', 'vrije-tijd', 'playground', 'De kinderen van de wijk kozen zelf de nieuwe toestellen. Er is nu ook een schommel voor rolstoelgebruikers.'],
  ['Gemeentehuis vrijdagnamiddag gesloten', 'bestuur', undefined, 'Door een opleiding sluiten de loketten om 12 uur. Uw attesten vraagt u ook dan aan in deze app.'],
  ['Vraag nu uw premie voor dakisolatie aan', 'milieu', 'town', 'Wie het dak isoleert, krijgt tot de helft van de factuur terug.', 'dakisolatie'],
  ['Werken in de Molenstraat starten maandag', 'mobiliteit', 'roadworks', 'De straat krijgt een nieuwe riolering en bredere voetpaden. Het verkeer rijdt om via de Kerkstraat.'],
  ['Duizend nieuwe bomen voor het geboortebos', 'milieu', 'nature', 'Voor elk kind dat vorig jaar geboren werd, planten we een boom.'],
  ['Zwembad langer open tijdens de vakantie', 'vrije-tijd', 'swimming', 'U kunt elke weekdag baantjes trekken tot 21 uur.'],
  ['Meer opleidingsverlof voor wie zich omschoolt', 'werk', 'work', 'Werknemers krijgen extra uren voor een opleiding tot een knelpuntberoep.', 'opleidingsverlof'],
  ['Vrijwilligers gezocht voor de boodschappendienst', 'welzijn', 'people', 'Hebt u twee uur per week vrij? Help een buur die moeilijk de deur uit kan.'],
  ['Recyclagepark werkt voortaan zonder afspraak', 'milieu', 'recycling', 'Breng uw identiteitskaart mee en sorteer thuis al.'],
  ['Drie nieuwe kramen op de boerenmarkt', 'werk', 'market', 'Een imker, een kaasmaker en een bloemenkweker uit de streek sluiten aan.'],
  ['Zorgbudget wordt automatisch toegekend', 'welzijn', 'park', 'Wie er recht op heeft, hoeft geen aanvraag meer in te dienen.', 'zorgbudget'],
];

/** Monthly items; each title ends with its month. */
// prettier-ignore
const monthly: Sketch[] = [
  ['Dit besliste de gemeenteraad in', 'bestuur', 'townHall', 'De belangrijkste beslissingen op een rij.'],
  ['Nieuw in de bibliotheek in', 'vrije-tijd', 'library', 'Onze medewerkers kiezen hun favoriete aanwinsten.'],
  ['Wegenwerken en omleidingen in', 'mobiliteit', 'roadworks', 'Hier moet u deze maand rekening houden met hinder.'],
  ['De sportkalender van', 'vrije-tijd', 'sport', 'Alle wedstrijden en proeflessen van onze clubs.'],
];

/**
 * Noon lies far from both ends of the day, so a time zone difference of a few hours does not move
 * the date into another month. The year is part of the text because the series runs for longer
 * than twelve months.
 */
const monthOf = (daysAgo: number) =>
  new Date(dayAt(-daysAgo, '12:00')).toLocaleDateString('nl-BE', { month: 'long', year: 'numeric' });

/** Newest first, going back well over a year. */
export const archive = (): Published[] => [
  ...recent.map((sketch, index) => published(sketch, index)),
  ...Array.from({ length: 60 }, (_, index) => {
    // The four templates take turns. The rest of the tuple has no guid, so these items all count
    // as local news.
    const [title, ...rest] = monthly[index % monthly.length]!;
    // Continues after the twelve recent items, which take days 0 to 11. Index 0 is 12 days old,
    // index 1 is 20, and index 59 is 12 + 472 = 484.
    const daysAgo = recent.length + index * 8;
    // The same template returns every 4 * 8 = 32 days. That is longer than any month, so no two of
    // its titles name the same month and their links stay different. A shorter step or fewer
    // templates could break this.
    return published([`${title} ${monthOf(daysAgo)}`, ...rest], daysAgo);
  }),
];

/**
 * Dated today through the age of 0. Without a guid it is signed by the municipality.
 */
export const breakingNews = () =>
  published(
    ['Stormweer op komst: parken blijven dicht', 'bestuur', 'park', 'Zet losse voorwerpen binnen.'],
    0,
  );

/**
 * The resolution is the same for every picture name; it is not read from the file. Teaser items
 * and archive items carry a bare url instead.
 */
const image = (name: PictureName) => ({ url: pictureUrl(name), resolution: { width: 1200, height: 800 } });
/**
 * The path must come without a leading slash, since the template already has one.
 */
const page = (path: string) => `https://kestria.example.org/${path}`;

/** Every kind of block, and one that the app skips. */
// prettier-ignore
const cyclingStories: (NewsStory | { type: 'quote'; content: string })[] = [
  { type: 'text', title: 'Veilig en vlot', image: { image: image('cycling'), displayOptions: { caption: 'De eerste fietsers op het nieuwe pad.' } }, content: '<p>Het pad is <strong>vier meter breed</strong> en overal verlicht. Aan elk kruispunt hebben fietsers voorrang.</p>' },
  { type: 'quote', content: 'Eindelijk fietsen de kinderen zelf naar school.' },
  { type: 'video', title: 'Rijd even mee', intro: '<p>Van de Markt tot aan het meer.</p>', source: 'asset', video: { url: videoUrl }, caption: 'Een voorproefje van de route.' },
  { type: 'image', image: image('nature'), caption: 'Halverwege ligt een rustplek aan het water.' },
  { type: 'video', title: 'De opening', source: 'youtube', videoLink: 'https://www.youtube.com/watch?v=KestriaFiet&t=1' },
  { type: 'video', title: 'Zo werd het pad aangelegd', source: 'vimeo', videoLink: 'https://vimeo.com/490010001' },
  { type: 'linkList', title: 'Meer weten', intro: '<p>Alles voor u vertrekt.</p>', items: [{ title: 'Kaart van de fietssnelwegen', link: page('fietskaart') }, { title: 'Verkeersregels voor fietsers', link: page('verkeersregels') }], actionLink: { title: 'Alles over mobiliteit', link: page('mobiliteit') } },
  { type: 'teaser', title: 'Ook interessant', items: [
    { title: 'Laat uw fiets graveren', image: { url: pictureUrl('townHall') }, characteristics: ['Gratis', 'Zonder afspraak'], referencedContent: { url: page('graveren') } },
    { title: 'Fietslessen voor volwassenen', image: { url: pictureUrl('park') }, characteristics: ['Tien lessen'], referencedContent: { url: page('fietslessen') } },
  ] },
  { type: 'primaryActionButton', title: 'Wat vindt u ervan?', image: image('people'), intro: '<p>Uw ervaring helpt ons bij de volgende route.</p>', callToAction: { title: 'Vul de enquête in', url: page('enquete') } },
];

// prettier-ignore
const plainStories: NewsStory[] = [
  { type: 'text', title: 'Wat betekent dit voor u?', content: '<p>De regeling geldt voor alle inwoners van Kestria. Hebt u vragen? Bel dan gratis naar 7368.</p>' },
  { type: 'primaryActionButton', callToAction: { title: 'Bekijk de voorwaarden', url: page('voorwaarden') } },
];

/**
 * Only the guid of the cycling item gets the full set of blocks. Every other value, even one that
 * belongs to no item, falls back to the two plain blocks, so the result is never empty. The return
 * type is wider than NewsStory because the cycling list also holds a quote.
 */
export const storiesOf = (guid: string) => (guid === 'fietssnelweg' ? cyclingStories : plainStories);
