import { title } from '../entries';

export const attests = {
  filter: {
    search: { label: 'Zoeken', placeholder: 'Zoek op attest' },
    types: { label: 'Soort attest' },
    categories: { label: 'Categorie' },
    themes: { label: 'Thema' },
  },
  overview: {
    title: 'Attest opvragen',
    titleA11y: 'Attest opvragen',
    otherType: 'Overige attesten',
    emptyState: {
      header: title('Er zijn geen attesten beschikbaar'),
      headerTheme: title('Er zijn geen attesten en vergunningen voor {{theme}}'),
      fixOne: title('Controleer de schrijfwijze van uw zoekopdracht'),
      fixTwo: title('Probeer uw zoekopdracht anders te verwoorden'),
      fixThree: title('Pas de filter aan of '),
    },
    emptyStateLogin: {
      header: title('Meld u aan om uw attesten op te vragen'),
      body: title(
        'U bent niet aangemeld. Daardoor ziet u geen attesten.\n\nMeld u aan om uw attesten op te vragen.',
        'U bent niet aangemeld. Daardoor ziet u geen attesten. Meld u aan om uw attesten op te vragen.',
      ),
    },
  },
};
