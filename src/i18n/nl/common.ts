import { sites } from '@/config/settings';
import { label, title, value } from '../entries';

const results = { title: 'Toon {{count}} resultaat', title_plural: 'Toon {{count}} resultaten' };

const months = {
  january: 'januari',
  february: 'februari',
  march: 'maart',
  april: 'april',
  may: 'mei',
  june: 'juni',
  july: 'juli',
  august: 'augustus',
  september: 'september',
  october: 'oktober',
  november: 'november',
  december: 'december',
};

const button = (text: string) => ({ button: text, a11yLabel: text });

/** A sentence that contains a link to a website. */
const linkTo = (site: string, before: string, after: string) => ({
  body: { title: { '1': before, '2': after }, a11yLabel: `${before} ${site} ${after}` },
  link: title(site),
});

const addressUses = {
  value1: 'Uw adres wordt gebruikt om uw ervaring te personaliseren. Op basis van uw adres, ziet u:',
  value2: 'de afvalophalingen in uw straat;',
  value3: 'informatie over uw buurt zoals sportclubs en -plaatsen, jobs, evenementen, ...',
};

export const common = {
  general: {
    salutation: {
      morning: 'Goedemorgen',
      noon: 'Goedemiddag',
      evening: 'Goedeavond',
      night: 'Goedenacht',
      welcome: 'Welkom',
    },
    navigateTo: 'Ga naar',
    newsItem: { a11yLabel: 'Nieuwsbericht' },
    overview: 'Overzicht',
    usefulLinks: title('Nuttige links'),
    loading: 'Aan het laden',
    retry: 'Probeer opnieuw',
    error: 'Er liep iets mis',
    back: title('Terug'),
    cancel: title('Annuleren'),
    clear: title('wissen'),
    deactivate: title('Deactiveren'),
    confirm: { title: 'Bevestigen' },
    edit: value('Bewerk'),
    moreInfo: value('Meer informatie'),
    from: 'van',
    opensExternal: 'opent in een nieuw scherm',
    clearFilters: value('Wis filters', 'Wis alle actieve filters'),
    biometrics: {
      type: {
        faceId: 'Face ID',
        touchId: 'Touch ID',
        biometrics: 'Biometrie',
        fingerprint: 'Vingerafdruk',
        credentials: 'Toegangscode',
      },
    },
    step: {
      title: value('Stap {{currentStep}} van {{amountOfSteps}}'),
      footer: { next: value('Volgende') },
    },
    functionalTile: {
      tenant: value('Configuratie'),
      report: value('Melding doen'),
      appointment: value('Afspraak maken'),
      recycling: value('Afvalkalender'),
      library: value('Mijn bibliotheek'),
      slimMap: value('Kaart'),
      elections: value('Verkiezingen'),
    },
    addOptions: {
      camera: value('Foto nemen'),
      library: value('Fotobibliotheek'),
      documents: value('Bestanden'),
    },
    alert: { close: 'Sluiten' },
    addPhotos: {
      header: value("Foto's"),
      title: value("Foto's toevoegen"),
      button: { delete: { a11yLabel: 'Verwijder foto' }, add: { a11yLabel: 'Foto toevoegen' } },
    },
    filter: {
      title: value('Filter'),
      actions: {
        result: { value: results, a11yLabel: results },
        resultWithoutCount: 'Toon resultaten',
        show: { all: 'Toon alle', less: 'Toon minder' },
        clear: value('Wis filters'),
      },
    },
    carousel: { actions: { showAll: value('Alle {{items}}') } },
    search: { placeholder: value('Zoek op {{topic}}') },
    social: {
      media: 'Sociale Media',
      platform: '{{name}} Platform',
      facebook: 'Facebook',
      twitter: 'Twitter',
      linkedIn: 'LinkedIn',
    },
    yes: 'Ja',
    no: 'Nee',
    time: value('Tijdstip'),
  },
  shortLinks: {
    attests: title('Attest\nopvragen', 'Attest opvragen'),
    openFiles: title('Lopende zaken\nbekijken', 'Lopende zaken bekijken'),
    admissions: title('Toelatingen'),
    request: title('Aanvraag of\naangifte doen', 'Aanvraag of aangifte doen'),
  },
  overviewScreen: {
    newsSection: {
      title: value('Nieuws'),
      link: value('Meer nieuws'),
      emptyState: {
        header: title('Er zijn momenteel geen nieuwsberichten'),
        ...linkTo(sites.news, 'Surf naar', 'en ontdek nieuws in Kestria.'),
      },
    },
    eventsSection: {
      title: value('UiT in uw buurt'),
      link: value('Meer evenementen'),
      emptyState: {
        noGivenAddress: {
          header: title('Ontdek evenementen in uw buurt'),
          link: title('Deel uw locatie'),
        },
        noAvailableEvents: {
          header: title(
            'Er zijn momenteel geen evenementen in uw buurt.',
            'Er zijn momenteel geen evenementen in uw buurt',
          ),
          ...linkTo(sites.events, 'Surf naar', 'en ontdek het vrijetijdsaanbod in Kestria en omstreken.'),
        },
      },
    },
  },
  jobVacanciesSection: {
    title: value('Jobs in uw buurt'),
    emptyState: {
      title: value('Er zijn momenteel geen jobs in uw buurt'),
      subtitle: value(`Vind de job van uw dromen op ${sites.jobs}`),
      link: value(sites.jobs),
    },
  },
  themes: {
    errorFetching: label("Er ging iets mis tijdens het ophalen van de thema's"),
    errorFetchingYourData: label('Tijdelijk probleem met het verzamelen van gegevens voor'),
    menu: title('Uw gegevens bij de overheid'),
    connectedServices: title('Gekoppelde toepassingen'),
    emptyState: {
      login: {
        header: title('Meld u aan om uw gegevens te zien'),
        body: title('U bent niet aangemeld. Daardoor ziet u uw persoonlijke gegevens niet.'),
      },
      noneAvailable: {
        personalDetails: {
          title: value('Er zijn geen persoonlijke gegevens beschikbaar'),
          body: value('Momenteel zijn er nog geen persoonlijke gegevens beschikbaar voor u.'),
        },
      },
    },
  },
  themeCarousel: {
    title: value("Thema's"),
    link: value("Alle thema's", "Bekijk alle thema's"),
  },
  themeOverview: {
    title: value("Thema's", "Thema's overzicht"),
    usefulLinks: { body: 'Meer informatie vindt u op', link: sites.government },
  },
  files: { remove: 'Verwijder', removeAll: 'Verwijder alle bestanden' },
  pageDots: { a11yLabel: 'Pagina {{page}} van {{pages}}, bladeren' },
  imageViewer: {
    image: 'Afbeelding',
    zoomIn: 'Inzoomen',
    zoomOut: 'Uitzoomen',
    left: 'Naar links',
    up: 'Naar boven',
    down: 'Naar beneden',
    right: 'Naar rechts',
  },
  modal: { close: value('Sluiten', 'Dialoogvenster sluiten') },
  loginModal: {
    login: value('Aanmelden', 'Jezelf aanmelden'),
    backA11yLabel: 'Ga terug',
    itsme: button('Aanmelden met itsme®'),
    otherOptions: {
      title: value('Andere opties'),
      button: value('Andere opties', 'Toon andere opties'),
    },
    mobileApp: button('Beveiligingscode via mobiele app'),
    sms: button('Beveiligingscode via SMS'),
  },
  loggedOutToast: { title: 'U bent automatisch afgemeld.', action: 'Meld u opnieuw aan' },
  loggedOutTile: {
    personalDetails: {
      title: value('Meld u aan om uw gegevens te zien'),
      subtitle: value(
        'U bent niet aangemeld. Daardoor ziet u uw persoonlijke gegevens bij de overheid niet.',
      ),
    },
  },
  loginAlert: {
    title: value('Meld u aan om al uw persoonlijke gegevens op te vragen'),
    button: value('Aanmelden'),
  },
  errorLogin: {
    title: 'Aanmelden mislukt',
    body: 'Er ging iets mis bij het aanmelden. Probeer opnieuw.',
    button: label('Meld u opnieuw aan'),
    skipButton: label('Verdergaan zonder aanmelden'),
  },
  errors: { invalidState: 'Het aanmelden is verlopen. Probeer opnieuw.' },
  filters: {
    header: {
      title: value('Filters'),
      cancel: value('Sluiten'),
      clear: value('Wis filters'),
      activeFilter: value('Actieve filter'),
    },
  },
  months,
  monthsArray: Object.values(months),
  days: {
    monday: 'maandag',
    tuesday: 'dinsdag',
    wednesday: 'woensdag',
    thursday: 'donderdag',
    friday: 'vrijdag',
    saturday: 'zaterdag',
    sunday: 'zondag',
  },
  calendar: {
    selectedMonthYear: 'Gekozen maand en jaar',
    prevWeek: 'Vorige week',
    nextWeek: 'Volgende week',
    prevMonth: 'Vorige maand',
    nextMonth: 'Volgende maand',
    prevYear: 'Vorig jaar',
    nextYear: 'Volgend jaar',
    selectDate: 'Kies een datum',
    today: 'Vandaag',
    selected: 'Gekozen',
    highlighted: 'Gemarkeerd',
  },
  offlineTile: {
    title: value('Er is geen internetverbinding'),
    subTitle:
      'Probeer de vliegtuigmodus uit te schakelen, mobiele data of Wi-Fi in te schakelen of controleer het signaal in uw omgeving.',
  },
  offlineScreen: {
    title: value('Er is geen internetverbinding'),
    options: [
      'Probeer de vliegtuigmodus uit te schakelen',
      'probeer mobiele data of Wi-Fi in te schakelen',
      'controleer het signaal in uw omgeving.',
    ],
  },
  download: {
    started: 'Het bestand wordt gedownload',
    noPermission: 'Geef de app toegang tot de opslag om bestanden te downloaden.',
  },
  badConnection: {
    title: value('Tijdelijk probleem met het verzamelen van gegevens'),
    subTitle: 'Er is een fout opgetreden. Gelieve later opnieuw te proberen',
  },
  unexpectedError: {
    title: 'Er is een onverwachte fout opgetreden',
    subTitle: 'Er liep iets mis. Probeer even opnieuw of kom later nog eens terug.',
    cta: value('Probeer opnieuw'),
  },
  shortcuts: {
    wallet: 'Wallet',
    walletShort: 'Wallet',
    makeAppointment: 'Afspraak maken',
    makeAppointmentShort: 'Afspraak',
    makeReport: 'Melding doen',
    makeReportShort: 'Melding',
  },
  endOfLife: {
    title: value('Nieuwe app beschikbaar'),
    body: value(
      'De {{currentAppName}} app verdwijnt binnenkort en wordt vervangen door een nieuwe app.\n\nDownload nu de nieuwe {{newAppName}} app.',
    ),
    button: value('Download de app'),
  },
  update: {
    title: value('Er is een update beschikbaar'),
    subtitle: value('Download snel de laatste versie van de Civalto app.'),
    body: value(
      'De versie van de app die op uw toestel staat (v{{version}}) is verouderd. Om de optimale werking van de app te kunnen garanderen, moet deze geüpdatet worden.',
    ),
    cta: value('Gelieve de recentste versie te downloaden om de app verder te kunnen gebruiken.'),
    button: value('Update app'),
  },
  maintenance: {
    title: value('Tijdelijke onbeschikbaarheid'),
    body: value('Wegens onderhoudswerkzaamheden is de {{name}} app tijdelijk niet beschikbaar.'),
    timing: value('De werkzaamheden duren tot {{time}}.'),
  },
  unsupportedPath: {
    title: value('Die pagina vinden we niet terug'),
    body: value(
      'De pagina die u zoekt bestaat niet in de app. U kunt deze pagina openen in een browser op uw mobiel toestel of terug naar het startscherm van de app gaan.',
    ),
    button: {
      browser: value('Link openen in browser'),
      back: value('Terug naar startscherm'),
    },
  },
  permissions: {
    camera: {
      denied: {
        title: 'Geen camera toegang',
        body: 'De app heeft toegang nodig om uw camera te gebruiken',
        button: { settings: { title: 'Ga naar apparaatinstellingen' } },
      },
    },
    location: {
      denied: {
        title: 'Geen toegang tot uw locatie',
        body: 'De app heeft toestemming nodig om uw locatie te gebruiken',
      },
    },
  },
  personalPreferences: {
    modal: {
      title: value('Voorkeuren'),
      cancel: value('Annuleer'),
      erase: value('Wis alle'),
      save: value('Voorkeuren bewaren'),
      show: { all: 'Toon alle', less: 'Toon minder' },
    },
  },
  emptyAddress: {
    title: value('U hebt nog geen adres toegevoegd'),
    bodyNotifications: value(
      'U hebt nog geen adres ingegeven. Daardoor kunnen geen notificaties verstuurd worden.',
    ),
    bodyRecycling: value(
      'U hebt nog geen adres toegevoegd. Daardoor kan de afvalkalender niet worden getoond.',
    ),
    bodyRecyclingAndSport: { ...addressUses, a11yLabel: Object.values(addressUses).join(' ') },
    buttons: { enterAddress: value('Adres toevoegen') },
  },
  knownAddress: {
    intro: value('Uw adres wordt gebruikt om uw ervaring te personaliseren.'),
    edit: value('Adres wijzigen'),
    delete: value('Adres verwijderen'),
    confirm: value('Adres bevestigen'),
    skip: value('Overslaan'),
    alert: {
      title: 'Adres verwijderen',
      intro:
        'Door uw adres te verwijderen, kunnen de afvalophalingen voor uw straat en de evenementen in uw buurt niet meer worden weergegeven',
      confirm: 'Verwijderen',
      cancel: 'Annuleer',
    },
    toast: 'Uw adres is verwijderd',
  },
  changeAddress: {
    title: value('Wat is uw adres?'),
    save: title('Adres bewaren'),
    remove: title('Adres verwijderen'),
    buttons: { confirmAddress: value('Volgende') },
  },
  contact: {
    sharing: {
      title: 'Contactgegevens delen',
      intro: 'Laat uw QR code scannen om uw gegevens te delen',
      dataSharing: 'Gegevens die u deelt',
      galdrum: 'Dit zijn de gegevens van uw inschrijving voor de Galdrum',
      edit: 'Wijzigen',
      qrCode: 'QR code met uw contactgegevens',
      tooLong: 'Uw gegevens zijn te lang voor een QR code. Kies via Wijzigen minder gegevens.',
    },
    fields: {
      name: 'Naam',
      email: 'E-mailadres',
      phone: 'Telefoonnummer (professioneel)',
      organisation: 'Organisatie',
      function: 'Functie',
      note: 'Opmerking',
    },
    edit: {
      intro: 'Selecteer de gegevens die u via de QR code wilt delen',
      save: 'Bewaren',
    },
  },
};
