/*
 * Builds the Dutch texts for the news list, its filter and empty state, the detail view and the
 * personal preferences, as one object evaluated at load.
 */
import { title, value } from '../entries';

/**
 * In filter, dates and categories spread the result of title, so the heading's fields share one
 * level with range, datepicker and options. A key written after the spread wins over a field of
 * the same name, so avoid names that title itself returns. As option texts, period is fixed
 * wording and period_pill shows the chosen dates. The empty state's body and link read on as one
 * sentence, "Pas de filter aan of" and "wis alle filters".
 */
export const news = {
  header: title('Nieuws'),
  filter: {
    dates: {
      ...title('Datum'),
      range: { from: title('van'), until: title('tot') },
      datepicker: { startDate: { a11yLabel: 'Startdatum' }, endDate: { a11yLabel: 'Einddatum' } },
      options: {
        week: 'Deze week',
        month: 'Deze maand',
        year: 'Dit jaar',
        previousYear: 'Vorig jaar',
        period: 'In deze periode',
        period_pill: '{{start}} - {{end}}',
        all: 'Alle nieuwsberichten',
      },
    },
    categories: {
      ...title('Categorie'),
      options: { municipality: 'Gemeente', government: 'Kestrische Overheid' },
    },
    button: title('Toon resultaten'),
  },
  detail: { share: { message: 'Nieuws delen' }, enlargeImage: 'Vergroot de afbeelding', video: 'Video' },
  emptyStates: {
    noSearchResults: {
      header: title('Er zijn geen nieuwsberichten gevonden'),
      body: title('Pas de filter aan of'),
      link: title('wis alle filters'),
    },
  },
  readMore: 'Lees meer',
  publishedAndAuthor: 'Geplubiceerd op {{published_date}} door {{author}}',
  personalPreferences: {
    teaser: {
      title: value('Uw persoonlijk nieuwsoverzicht'),
      body: value('Blijf op de hoogte van wat u interesseert.'),
      link: value('Duid uw voorkeuren aan'),
    },
    modal: {
      intro: value(
        'Duid de onderwerpen aan die u interesseren. Op basis hiervan wordt een persoonlijk nieuwsoverzicht samengesteld.',
      ),
    },
    carousel: {
      title: value('Voor u'),
      intro: value('Nieuws op basis van uw interesses'),
      edit: value('Voorkeuren'),
      showAll: value('Toon alle'),
      allNews: value('Alle nieuws'),
      empty: {
        body: value('Er zijn geen nieuwsberichten die voldoen aan uw voorkeuren'),
        link: value('Pas eventueel uw voorkeuren aan'),
      },
    },
  },
};
