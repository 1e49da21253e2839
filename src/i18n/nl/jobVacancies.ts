/*
 * Builds the Dutch texts for job vacancies: the teasers on the home screen, the overview with its
 * filter, the detail view and the personal preferences. The name of the jobs site comes from the
 * settings and is put into the strings while the module loads, so a later change to that setting
 * does not reach them. Texts that depend on a number are made by a small local function, which
 * yields a singular and a plural form.
 */
import { sites } from '@/config/settings';
import { value } from '../entries';

/**
 * Returns four fields from two texts, giving the shown text and the a11yLabel the same wording.
 * The _plural ending is the key convention of i18next, where the count picks the form: for "Toon
 * {{count}} resultaat" and its plural, count 1 gives "Toon 1 resultaat" and count 5 gives "Toon 5
 * resultaten". Renaming the suffix would break that choice, and both arguments need the count
 * placeholder if the number is to be seen.
 */
const plural = (one: string, other: string) => ({
  value: one,
  value_plural: other,
  a11yLabel: one,
  a11yLabel_plural: other,
});

/**
 * One object serves both homeTeaser.jobCount.title and homeTeaser.jobra.horizontal, so the two
 * teasers keep the same wording.
 */
const jobsNearby = plural('Bekijk {{count}} job in uw buurt', 'Bekijk {{count}} jobs in uw buurt');

/**
 * Some neighbouring texts form one sentence and must be changed together. In
 * homeTeaser.noJobs.body, content and link joined by a space equal a11yLabel. In overview.empty,
 * the last entry of points ends in "of " and link completes it with "wis alle filters", so that
 * entry has to stay last and keep its trailing space.
 */
export const jobVacancies = {
  homeTeaser: {
    jobCount: { title: jobsNearby },
    noJobs: {
      title: value('Er zijn momenteel geen jobs in uw buurt.'),
      body: {
        content: 'Vind de job van uw dromen',
        link: `op ${sites.jobs}`,
        a11yLabel: `Vind de job van uw dromen op ${sites.jobs}`,
      },
    },
    noAddress: {
      title: value('Ontdek jobs in uw buurt'),
      link: value('Voeg uw adres toe'),
    },
    jobra: {
      horizontal: jobsNearby,
      centered: {
        title: plural('{{count }} job', '{{count }} jobs'),
        subTitle: value('bij werkgevers in uw buurt'),
      },
    },
    localJobs: { title: value('Werken bij {{tenant}}') },
  },
  overview: {
    backLabel: 'Overzicht',
    title: value('Jobs in uw buurt'),
    card: { publicationDate: value('Online sinds ') },
    empty: {
      title: value('Er zijn geen jobs gevonden in uw buurt'),
      points: [
        'Controleer de schrijfwijze van uw zoekopdracht',
        'Probeer uw zoekopdracht anders te verwoorden',
        'Pas uw filterselectie aan of ',
      ],
      link: value('wis alle filters'),
      alert: {
        title: value('Op zoek naar leuke job die helemaal bij u past?'),
        link: value(`Ontdek het aanbod op ${sites.jobs}`),
      },
    },
    filter: {
      sort: {
        label: value('Sorteer op'),
        relevance: { value: 'Relevantie' },
        date: { value: 'Publicatiedatum' },
      },
      search: { value: 'Zoek op functie, bedrijf of trefwoord' },
      contract: { label: value('Contract type') },
      domain: { label: value('Domein') },
      studyLevel: { label: value('Diploma') },
      jobRegime: { label: value('Voltijds / Deeltijds') },
      jobSystem: { label: value('Tijdsregeling') },
      show: { all: 'Toon alle', less: 'Toon minder' },
      button: plural('Toon {{count}} resultaat', 'Toon {{count}} resultaten'),
    },
  },
  detail: {
    back: 'Jobs in uw buurt',
    labels: {
      education: 'Vereiste studies',
      experience: 'Werkervaring',
      languages: 'Talenkennis',
      contractType: 'Contract',
      location: 'Plaats tewerkstelling',
      description: 'Functieomschrijving',
      profile: 'Profiel',
      jobCompetentions: 'Jobgerelateerde competenties',
      personelCompetentions: 'Persoonsgebonden competenties',
      offer: 'Aanbod',
    },
    footer: {
      untill: value('Solliciteer tot en met {{date}}'),
      button: value('Solliciteren'),
    },
  },
  personalPreferences: {
    back: 'Terug',
    title: value('Jobs voor u'),
    teaser: {
      title: 'Graag uw jobs op maat?',
      body: 'Blijf op de hoogte van de openstaande vacatures die u interesseren.',
      link: value('Duid uw voorkeuren aan.'),
    },
    modal: {
      intro: value(
        'Duid de onderwerpen aan die u interesseren. Op basis hiervan wordt een persoonlijk overzicht van vacatures samengesteld.',
      ),
    },
    carousel: {
      back: { value: 'Overzicht' },
      title: value('Voor u'),
      intro: value('Jobs op basis van uw interesses'),
      edit: value('Voorkeuren'),
      showAll: value('Toon alle'),
      allNews: value('Alle nieuws'),
      empty: {
        body: value('Er zijn geen jobs die voldoen aan uw voorkeuren'),
        link: value('Pas eventueel uw voorkeuren aan'),
      },
    },
  },
  nothingFound: {
    title: value('Niet gevonden wat u zocht?'),
    link: value(`Ontdek het volledige jobaanbod op ${sites.jobs}`),
  },
};
