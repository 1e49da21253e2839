import { label, title } from '../entries';

export const admissions = {
  filter: {
    search: { label: 'Zoeken', placeholder: 'Zoeken op toelating' },
    expired: {
      label: 'Vervaltermijn',
      all: 'Alle',
      nextYear: 'Volgend jaar',
      thisYear: 'Dit jaar',
      thisMonth: 'Deze maand',
    },
    categories: { label: 'Categorie' },
    themes: { label: 'Thema' },
  },
  overview: {
    title: 'Toelatingen',
    titleA11y: 'Toelatingen',
    alert: title('Meld u aan om te controleren op nieuwe toelatingen'),
    emptyState: {
      header: title('U hebt geen toelatingen'),
      headerTheme: title('Er zijn geen toelatingen voor {{theme}}'),
      body: title('Er zijn geen toelatingen voor u gekend in Mijn Civalto.'),
      bodyFiltered: title('Pas de filter aan of '),
      link: title('wis alle filters'),
    },
    emptyStateLogin: {
      header: title('Meld u aan om uw toelatingen te zien'),
      body: title('U bent niet aangemeld. Daardoor ziet u geen toelatingen.'),
    },
    renderItem: {
      expired: label('Vervallen'),
      soonExpired: label('Vervalt binnenkort'),
      fromTo: label('Geldig van {{start}} tot en met {{end}}'),
    },
  },
};
