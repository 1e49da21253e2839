/*
 * Builds the Dutch texts about events, from the search filter and its empty state to the detail
 * view, calendar messages and personal preferences. Everything is evaluated once, when the module
 * loads, and the result is a plain object tree that nl/index.ts places under the events key. Some
 * leaves are bare strings and others go through title or value, so the shape of a leaf depends on
 * the helper around it. Three constants are defined first because the filter and the detail view
 * both point to them.
 */
import { title, value } from '../entries';

/**
 * Used as options in both filter.types and detail.types, which hold the same object and not two
 * copies. A changed text therefore shows up in both places, and a key added here is at once
 * present in both. The keys are what a lookup depends on, so translate the values and leave the
 * keys as they are.
 */
const types = {
  festival: 'Festival',
  theater: 'Theatervoorstelling',
  dance: 'Dansvoorstelling',
  reading: 'Lezing of congres',
  concert: 'Concert',
  sports: 'Sportwedstrijd',
  market: 'Markt, braderie of kermis',
  cycling: 'Fiets- of wandelroute',
  camping: 'Kamp of vakantie',
  course: 'Cursus of workshop',
  festivity: 'Festiviteit',
  fair: 'Beurs',
  film: 'Film',
};

/**
 * Also shared by the filter and the detail view. The period choice has two texts: period is the
 * fixed wording of the choice, while period_pill shows the dates themselves. With start "1 mei"
 * and end "3 mei", period_pill reads "1 mei - 3 mei". The names between the double braces must
 * match the values passed in, or the dates cannot be filled in.
 */
const moments = {
  today: 'Vandaag',
  tomorrow: 'Morgen',
  weekend: 'Dit weekend',
  week: 'Deze week',
  period: 'In deze periode',
  period_pill: '{{start}} - {{end}}',
  all: 'Alle',
};

/**
 * Lower case because the words stand before a date, as in "van 1 mei tot 3 mei". Both moments
 * sections refer to this one object.
 */
const range = { from: title('van'), until: title('tot') };

/**
 * A few texts are halves of one sentence: emptyStates body ends in "of" and its link goes on with
 * "wis alle filters", so reword them together. Placeholders sit inside the Dutch word order and
 * may move, but not change name. In detail, typicalAgeRange with start 6 and end 12 gives
 * "Geschikt voor 6 tot 12 jaar", and add.permission.authorized with name "Jazz" and eventType
 * "Concert" gives "Jazz (Concert) toegevoegd aan uw kalender". Swapping a bare string for a helper
 * call, or the reverse, changes what the reader of that key receives.
 */
export const events = {
  header: title('UiT in uw buurt'),
  filter: {
    search: {
      header: title('zoek activiteiten'),
      placeholder: { title: 'Zoek op activiteit' },
    },
    types: {
      header: title('Wat'),
      options: types,
      all: title('Toon alle'),
      show: { all: value('Toon alle'), less: value('Toon minder') },
    },
    moments: {
      header: title('Wanneer'),
      range,
      datepicker: { startDate: { a11yLabel: 'Startdatum' }, endDate: { a11yLabel: 'Einddatum' } },
      options: moments,
    },
    audienceTypes: {
      header: title('Voor wie'),
      options: { vlieg: 'Vlieg', uitx: 'UiTX' },
    },
    benefits: {
      header: title('voordelen en kortingen'),
      options: { pass: 'UiTPAS of Paspartoe' },
    },
    prices: {
      header: title('Prijs'),
      options: { free: 'Enkel gratis activiteiten' },
    },
    all: 'Alles',
  },
  emptyStates: {
    noSearchResults: {
      header: title('Er zijn geen evenementen gevonden in uw buurt'),
      body: title('Pas de filter aan of'),
      link: title('wis alle filters'),
    },
  },
  detail: {
    types: {
      header: title('Wat'),
      options: types,
      all: title('Toon alle'),
    },
    moments: {
      header: title('Wanneer'),
      range,
      options: moments,
      link: title('Voeg toe aan kalender'),
    },
    location: { header: title('Waar') },
    priceInfo: { header: title('Prijs') },
    typicalAgeRange: {
      header: title('Voor wie'),
      body: title('Geschikt voor {{start}} tot {{end}} jaar'),
    },
    description: { header: title('Over deze activiteit') },
    organizer: { header: title('Meer Info') },
    uitpas: {
      header: title('UiTPAS'),
      body: title('Spaar hier een punt en geniet van voordelen'),
      link: title('Wat is een UiTPAS?'),
    },
    vlieg: {
      header: title('Vlieg'),
      body: title('Deze activiteit is geschikt voor kinderen van 0 tot 12 jaar'),
    },
    uitx: {
      header: title('UiTX'),
      body: title('Deze activiteit is geschikt voor voor jongeren van 16 tot 26'),
    },
    reservation: {
      button: value('Reserveer'),
      modal: {
        header: value('Reserveer'),
        buttons: {
          call: value('Bel {{number}}'),
          email: value('Email {{email}}'),
          website: value('Bezoek website'),
        },
      },
    },
    share: { message: 'Evenement delen' },
    add: {
      permission: {
        deniedRestricted: {
          title: 'Geen toestemming om evenement toe te voegen',
          body: 'We hebben geen toestemming om dit evenement toe te voegen aan uw kalender. Gelieve dit te wijzingen in instellingen van deze app.',
          button: 'Ga naar apparaatinstellingen',
        },
        authorized: { title: '{{name}} ({{eventType}}) toegevoegd aan uw kalender' },
      },
      alert: {
        toBeConfirmed: {
          title: 'Evenement toevoegen aan uw kalender',
          body: 'Wilt u {{name}} toevoegen aan uw kalender?',
          button: 'Ja',
        },
        confirmed: value('Evenement is toegevoegd aan uw kalender'),
      },
      saveError: 'Het evenement kon niet aan uw kalender worden toegevoegd.',
      fetchError: { a11yLabel: 'Uw kalender kon niet worden opgehaald.' },
    },
  },
  eventsTeaser: { openOn: 'Open op' },
  openHours: { fromTo: '{{day}} van {{opens}} tot {{closes}}' },
  UiTinKestria: {
    title: 'Op zoek naar leuke evenementen die helemaal bij u passen?',
    subtitle: 'Op UiTinKestria vindt u inspiratie voor de leukste activiteiten in Kestria en omstreken.',
    link: 'Ontdek het aanbod op UiTinKestria',
  },
  personalPreferences: {
    teaser: {
      title: value('Uw gepersonaliseerd UiT-overzicht '),
      body: value('Wilt u een overzicht van de evenementen in uw buurt die u interesseren?'),
      link: value('Duid uw voorkeuren aan'),
    },
    modal: {
      intro: value(
        'Duid de onderwerpen aan die u interesseren. Op basis hiervan wordt een persoonlijk overzicht van evenementen samengesteld.',
      ),
    },
    carousel: {
      back: { value: 'Overzicht' },
      title: value('Voor u'),
      intro: value('Activiteiten op basis van uw interesses'),
      edit: value('Voorkeuren'),
      showAll: value('Toon alle'),
      allNews: value('Alle nieuws'),
      empty: {
        body: value('Er zijn geen activiteiten die voldoen aan uw voorkeuren'),
        link: value('Pas eventueel uw voorkeuren aan'),
      },
    },
  },
};
