import { value } from '../entries';

export const culture = {
  library: {
    profile: { title: value('Mijn Bibliotheek-profiel') },
    loggedOut: {
      title: value('Meld u aan om uw Mijn Bibliotheek-profiel te zien'),
      body: value('U bent niet aangemeld. Daardoor ziet u uw lidmaatschappen bij de bibliotheek niet.'),
    },
    notConnected: {
      title: value('Uw Mijn Bibliotheek-profiel is niet gekoppeld'),
      body: value(
        'Koppel uw Mijn Bibliotheek-profiel om uw lidmaatschap bij de bibliotheek weer te geven in de app.\n\nDoor uw Mijn Bibliotheek-profiel te koppelen:\n',
        'Koppel uw Mijn Bibliotheek-profiel om uw lidmaatschap bij de bibliotheek weer te geven in de app. Door uw Mijn Bibliotheek-profiel te koppelen.',
      ),
      bullets: [value('volgt u uw uitleningen en reserveringen op,')],
      button: value('Mijn Bibliotheek-profiel koppelen'),
      connecting: 'Koppelen...',
      error: {
        title: 'Er ging iets mis',
        subtitle: 'Er ging iets mis tijdens het aanmelden',
        cta: value('Probeer het opnieuw'),
      },
    },
    connectionExpired: {
      title: value('Vernieuw uw koppeling met uw Mijn Bibliotheek-profiel'),
      body: value(
        'Om uw lidmaatschap bij de bibliotheek weer te geven in de app, dient u de koppeling met uw Mijn Bibliotheek-profiel te vernieuwen.',
      ),
      button: value('Koppeling vernieuwen'),
    },
    memberships: {
      list: { pill: value('In afwachting van bevestiging') },
      disconnect: {
        body: {
          ...value(
            'Wilt u niet langer uw Mijn Bibliotheek-profiel raadplegen in de app, <0>verbreek de koppeling</0>.',
            'Wilt u niet langer uw Mijn Bibliotheek-profiel raadplegen in de app, verbreek de koppeling.',
          ),
          linkA11yLabel: 'verbreek de koppeling',
        },
      },
      validUntil: value('Geldig tot ', 'Gelding tot '),
      loading: 'Lidmaatschappen aan het laden...',
      modal: {
        cancel: value('Annuleren'),
        title: value('Koppeling met Mijn Bibliotheek-profiel verbreken'),
        body: value(
          'Door de koppeling met uw Mijn Bibliotheek-profiel te verbreken, ziet u in deze app niet langer:\n',
          'Door de koppeling met uw Mijn Bibliotheek-profiel te verbreken, ziet u in deze app niet langer.',
        ),
        bullets: [
          value('uw uitleningen en reserveringen,'),
          value('de recente aanwinsten bij uw bibliotheek.'),
        ],
        button: value('Koppeling verbreken'),
      },
    },
    overview: {
      title: value('Mijn bibliotheek'),
      paymentWarning: {
        ...value('U hebt nog een openstaand bedrag van {{amount}} euro.'),
        link: 'Bekijk meer details',
        linkA11yLabel: 'Bekijk meer details',
      },
      activeLoans: value('Uitleningen'),
      reservations: value('Reserveringen'),
      recentBooks: { title: value('Recente aanwinsten') },
      eBooks: { title: value('E-books') },
      showAll: value('Toon alle'),
      movies: {
        title: value('Filmstreaming'),
        body: {
          ...value(
            'Via het online platform <0>Cinébib</0> streamt u, als lid van de bib, gratis films en documentaires op uw eigen toestel, waar en wanneer u wil.\n\nMeld u aan met uw Mijn Bibliotheek-profiel en haal de betere cinema in huis!',
            'Via het online platform Cinébib streamt u, als lid van de bib, gratis films en documentaires op uw eigen toestel, waar en wanneer u wil. Meld u aan met uw Mijn Bibliotheek-profiel en haal de betere cinema in huis!',
          ),
          linkA11yLabel: 'Cinébib',
        },
      },
      tips: {
        title: value('Op zoek naar een goed boek?'),
        body: {
          ...value(
            'Mijn leestipper geeft u elke maand persoonlijke leestips recht uit de collectie van uw eigen bibliotheek. <0>Ontvang leestips op maat</0>',
            'Mijn leestipper geeft u elke maand persoonlijke leestips recht uit de collectie van uw eigen bibliotheek. Ontvang leestips op maat.',
          ),
          linkA11yLabel: 'Ontvang leestips op maat',
        },
      },
      alerts: {
        pending: {
          title: value('In afwachting van bevestiging'),
          subtitle: value('Kom voor {{date}} naar de bibliotheek.'),
        },
        blocked: { title: value('Uw lidmaatschap is geblokkeerd') },
        error: {
          title: value('Probleem met uw lidmaatschap'),
          subtitle: value(
            'Probeer later opnieuw of contacteer uw bibliotheek als het probleem zich blijft voordoen.',
          ),
        },
        expired: {
          title: value('Uw lidmaatschap is vervallen'),
          subtitle: value('Uw lidmaatschap is verlopen op {{date}}'),
        },
      },
      error: {
        title: 'Er ging iets mis',
        subtitle: 'Er ging iets mis tijdens het ophalen van uw gegevens',
        cta: value('Probeer het opnieuw'),
      },
    },
  },
  privacy: {
    ...value(
      'Mijn Bibliotheek is een dienst van <0>Cultuurconnect</0>. Lees de <1>privacyverklaring</1> omtrent de verwerking en bescherming van uw persoonsgegevens.',
      'Mijn Bibliotheek is een dienst van Cultuurconnect. Lees de privacyverklaring> omtrent de verwerking en bescherming van uw persoonsgegevens.',
    ),
    cultureConnect: 'Cultuurconnect',
    privacyPolicy: 'privacyverklaring',
  },
};
