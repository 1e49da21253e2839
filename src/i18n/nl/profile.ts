/*
 * Builds the Dutch texts for the profile screen: account, linked applications, eBox, wallet
 * security and consent for user data. The consent section borrows its title, introductions and
 * list from onboarding.ts, so people read the same words at the first start and later in their
 * profile. These are read at load, after onboarding.ts has been evaluated.
 */
import { label, value } from '../entries';
import { onboarding } from './onboarding';

/**
 * This title is a finished entry, already made with value in onboarding.ts, and not the title
 * helper that other modules import from entries. Importing that helper here under its own name
 * would clash with it. The listItems array is shared by reference, so changing it in place would
 * alter the onboarding texts too.
 */
const { title, intro, alternateIntro, listItems } = onboarding.collectUserData;

/**
 * In collectUserData the borrowed parts sit next to a body and alternateBody of its own, which
 * leave out the closing sentence that sends people to Profiel, as they are already there. Its
 * switch also has alternate texts for sharing error reports, which the onboarding version lacks.
 * In biometrics, biometryTypeString is placed mid-sentence and at the start of one, so its value
 * must read well in both: "vingerafdruk" gives "Activeer vingerafdruk om ..." and "vingerafdruk
 * uitschakelen". In eBox.connected.intro, the <0> pair marks the link words and must survive
 * rewording.
 */
export const profile = {
  backLabel: 'Profiel',
  version: 'Versie',
  header: {
    login: label('Aanmelden'),
    logout: label('Afmelden'),
    profile: label('Profiel'),
  },
  appointments: { title: value('Afspraken') },
  attests: { title: value('Attest opvragen') },
  address: { title: value('Adres') },
  openFiles: { title: value('Lopende zaken') },
  notifications: {
    title: value('Notificaties'),
    subtitle: value('Welke push meldingen wilt u ontvangen?'),
  },
  connections: {
    backLabel: 'Gekoppelde toepassingen',
    title: value('Gekoppelde toepassingen'),
    connected: value('Gekoppeld'),
    notConnected: value('Niet gekoppeld'),
  },
  cultureConnect: { title: value('Mijn bibliotheek-profiel') },
  eBox: {
    title: value('eBox'),
    connected: {
      title: value('Uw eBox is gekoppeld'),
      intro:
        'U ontvangt uw overheidsdocumenten in Mijn Civalto en blijft zo op de hoogte wanneer u een nieuw document ontvangt.\n\nWilt niet langer uw eBox documenten ontvangen in Mijn Civalto. <0>Verbreek de koppeling met eBox.</0>',
      linkA11yLabel: 'eBox koppeling verbreken',
    },
    disconnect: {
      title: value('Ebox koppeling verbreken'),
      intro: 'Door de koppeling met eBox te verbeken, ontvangt u:',
      listItems: [
        'geen eBox documenten meer in Mijn Civalto',
        'geen e-mails meer van Mijn Civalto wanneer u een nieuw document ontvangt.',
      ],
      outro:
        'Gebruikt u naast Mijn Civalto nog een andere toepassing (bijv. my e-box, Doccle of KBC) dan kunt u uw eBox documenten nog steeds via deze weg ontvangen en raadplegen.',
      button: value('Koppeling verbreken'),
      error: 'Er ging iets mis tijdens het verbreken van uwe Ebox koppeling.',
      retryButton: label('Probeer opnieuw'),
      closeButton: label('Sluiten'),
      success:
        'De koppeling met uw eBox is verbroken. U ontvangt niet langer uw eBox documenten in Mijn Civalto.',
    },
    documents: { button: value('Naar uw eBox documenten') },
  },
  biometrics: {
    title: value('Beveiliging wallet'),
    subtitle: value('Gezichtsherkenning, vingerafdruk, toegangscode, ...'),
    body: value(
      'Activeer {{biometryTypeString}} om uw wallet te gebruiken. Zo zijn uw persoonlijke documenten veilig in uw wallet.',
    ),
    switch: { ...value('{{biometryTypeString}}'), checked: '{{biometryTypeString}}' },
    disable: {
      title: '{{biometryTypeString}} uitschakelen',
      body: 'Uw wallet vereist schermvergrendeling. Door {{biometryTypeString}} uit te schakelen, zal u niet langer toegang hebben tot uw wallet.',
    },
  },
  improveApp: { title: value('Help de app te verbeteren') },
  faq: { title: value('Veelgestelde vragen') },
  accessibilityStatement: { title: value('Toegankelijkheidsverklaring ') },
  privacy: { title: value('Privacyverklaring') },
  localApp: { download: 'Download', a11yLabel: 'Download de lokale App' },
  collectUserData: {
    title,
    intro,
    alternateIntro,
    listItems,
    body: 'Deze gegevens worden enkel gebruikt om de app voor iedereen te verbeteren. Lees meer in het <0>privacybeleid</0>.',
    alternateBody:
      'Geef uw toestemming om dit rapport te delen. Deze informatie wordt gebruikt om de app te verbeteren.',
    switch: {
      label: 'Ik geef toestemming',
      checked: 'Ik geef toestemming',
      alternateLabel: 'Foutrapporten delen',
      alternateChecked: 'Foutrapporten delen',
    },
  },
};
