/*
 * Builds the Dutch texts for the message inbox and for the eBox documents shown next to it. The
 * eBox branch has its own text for each state of the link: logged out, in need of a refresh, under
 * age, not connected, incomplete and disconnected. Titles and buttons mostly go through value or
 * label, while long bodies stay bare strings with line breaks in them. One sentence for minors is
 * shared inside this module, and openFiles.ts reads it from the finished object as well.
 */
import { label, title, value } from '../entries';

/**
 * Kept in one constant because it fills both content and a11yLabel of the mark in empty and in
 * eBox.minus18, so the shown and the spoken text cannot drift apart. The reach is wider than this
 * module: openFiles.ts takes inbox.empty.mark.content for its own minor section, so a new wording
 * here changes that screen too.
 */
const minor =
  'U bent minderjarig. Daardoor ziet u geen of slechts een beperkt aantal gegevens in Mijn Civalto.';

/**
 * Several bodies carry a numbered tag pair, such as <0>Activeer uw eBox</0>, marking the words
 * that become a link. Keep the pair and its number when rewording, and keep the label beside it in
 * step: linkA11yLabel and activateA11yLabel repeat the words between the tags. Under eBox.invoice,
 * label('Betaling') is spread, so its fields lie beside status instead of under a key of their
 * own; a field named status coming from label would replace the one written above it. Currency
 * signs belong to the text: total 121, date "1 mei" and vat 21 give "€121 te betalen voor 1 mei
 * (BTW €21)".
 */
export const inbox = {
  title: value('Brievenbus'),
  fetchEboxFailed: {
    title: 'Er is een onverwachte fout opgetreden',
    subTitle: 'Er ging iets mis tijdens het ophalen van uw eBox documenten',
    cta: value('Probeer opnieuw', 'Probeer opnieuw op te halen'),
  },
  tabs: {
    notifications: title('Berichten'),
    eBox: title('eBox documenten'),
  },
  items: { new: 'Nieuw bericht:' },
  loggedOut: {
    title: value('Meld u aan om uw persoonlijke berichten te zien.'),
    body: 'U bent niet aangemeld. Daardoor ziet u geen persoonlijke berichten over uw lopende zaken bij de overheid.\n\nMeld u aan om uw persoonlijke berichten te bekijken.',
  },
  empty: {
    title: value('U hebt geen berichten'),
    body: 'Nog niet alle overheidsdiensten gebruiken Mijn Civalto om u op de hoogte te houden van uw lopende zaken bij de overheid.',
    mark: { content: minor, a11yLabel: minor },
  },
  expiresOn: 'Beschikbaar tot',
  urgent: 'Dringend',
  filter: {
    date: { label: 'Datum' },
    period: {
      ALL: 'Alle berichten',
      THIS_WEEK: 'Deze week',
      THIS_MONTH: 'Deze maand',
      THIS_YEAR: 'Dit jaar',
      LAST_YEAR: 'Vorig jaar',
      CUSTOM: 'In deze periode',
    },
    range: { from: title('van'), until: title('tot') },
    datepicker: { startDate: { a11yLabel: 'Startdatum' }, endDate: { a11yLabel: 'Einddatum' } },
    labelType: {
      header: title('Label Type'),
      options: { payment: label('Betaling'), registeredMail: label('Aangetekend') },
    },
    category: {
      header: title('Type Bericht'),
      options: {
        eBox: 'eBox ({{count}})',
        fyler: 'Dossiers ({{count}})',
        melding: 'Melding ({{count}})',
        notification: 'Notificatie ({{count}})',
        vervaldagBericht: 'Vervaldag ({{count}})',
      },
    },
  },
  eBox: {
    loggedOut: {
      title: value('Meld u aan om uw eBox documenten te zien'),
      body: 'U bent niet aangemeld. Daardoor ziet u geen eBox documenten. \n\nMeld u aan om uw eBox documenten te bekijken.',
    },
    loggedOutAlert: {
      title: value('Meld u aan om te controleren op nieuwe eBox documenten'),
      button: label('Aanmelden'),
    },
    needRefreshAlert: {
      title: value('Vernieuw uw koppeling om te controleren op nieuwe eBox documenten'),
      button: label('Koppeling vernieuwen'),
    },
    empty: {
      title: value('U hebt geen eBox documenten'),
      body: 'U krijgt een bericht wanneer u een nieuw document ontvangt.',
    },
    minus18: {
      title: value('Uw eBox is niet gekoppeld'),
      body: 'Momenteel kunt u uw eBox nog niet koppelen in Mijn Civalto',
      mark: { content: minor, a11yLabel: minor },
    },
    notConnected: {
      title: value('Uw eBox is niet gekoppeld'),
      body: 'eBox is een digitale brievenbus waar u uw officiële documenten van de overheid veilig kunt ontvangen. In uw eBox vindt u documenten die voor u persoonlijk zijn bestemd. Verschillende federale, Kestrische en lokale overheden gebruiken eBox om documenten te verzenden (<0>bekijk het volledige overzicht</0>).\n\nDoor uw eBox te activeren in Mijn Civalto kunt u uw overheidsdocumenten hier eenvoudig bekijken en blijft u op de hoogte wanneer u een nieuw document ontvangt. Sommige documenten zult u daardoor niet meer op papier ontvangen.',
      linkA11yLabel: 'bekijk het volledige overzicht',
    },
    reConnect: {
      title: value('Vernieuw uw koppeling met eBox'),
      body: 'Om uw eBox documenten in de app te raadplegen, vragen we u de koppeling met eBox te vernieuwen.',
    },
    incomplete:
      'Er is een tijdelijk probleem met het ophalen van uw eBox berichten. Daardoor ziet u mogelijks maar een deel van uw berichten. Herlaad deze pagina of probeer het later opnieuw.',
    disconnected: {
      title: value('Uw eBox bericht'),
      alertTitle: 'Uw eBox is niet meer gekoppeld',
      alert:
        'Uw eBox is niet meer gekoppeld met Mijn Civalto. Daardoor kunt u dit bericht niet meer lezen.\n\n<0>Activeer uw eBox</0> om het bericht in Mijn Civalto te lezen. \n\nGebruikt u een andere toepassing (bijv. my e-box, Doccle of KBC) om uw eBox documenten te raadplegen, dan kunt u het bericht daar nog steeds bekijken.',
      activateA11yLabel: 'Activeer uw eBox',
    },
    connectButton: label('eBox activeren'),
    reconnectButton: label('eBox koppeling vernieuwen'),
    registeredMail: label('Aangetekend'),
    invoice: {
      status: {
        paid: { a11yLabel: 'Betaling afgerond' },
        unpaid: { a11yLabel: 'Betaling openstaand' },
      },
      ...label('Betaling'),
    },
    detail: {
      documents: { title: 'Download documenten', a11yTitle: 'Download documenten' },
      paymentInfo: {
        title: value('Betalingsinformatie'),
        amount: value('€{{total}} te betalen voor {{date}} (BTW €{{vat}})'),
        account: value('Rekeningnummer'),
        bic: value('BIC'),
        message: value('Mededeling', 'Betaal mededeling'),
        payNowButton: value('Betaal nu'),
        markAsPaidButton: value('Markeer als betaald'),
        markAsToPay: value('Markeer als te betalen'),
        markAsPaidDisclaimer: value(
          'Deze markering dient enkel als referentie voor uzelf en heeft geen juridische waarde.',
        ),
        markedAsPaid: value('U hebt dit gemarkeerd als betaald op {{date}}'),
        markedAsToBePaid: value('Hebt u de betaling al uitgevoerd?'),
        errorChangingPaymentStatus: 'Er ging iets mis tijdens het aanpassen van de betaalstatus.',
      },
      contact: {
        title: value('Contact'),
        website: value('Website'),
        phone: value('Telefoon'),
        email: value('Email'),
      },
    },
  },
};
