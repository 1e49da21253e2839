/*
 * Builds the Dutch texts for the first start of the app: the slides, the consent for user data,
 * the service vouchers, the address check and the choice of notifications. The notification texts
 * are not written again but picked from notifications.ts when this module loads. The consent texts
 * are in turn read by profile.ts, so the load order runs from notifications through onboarding to
 * profile, and an import back along that chain would read a constant before it has a value.
 */
import { label, title, value } from '../entries';
import { notifications as notificationTexts } from './notifications';

/**
 * Puts the same text in content and a11yLabel, unchanged. Use it where the spoken text should
 * equal the shown one; a heading that needs a different a11yLabel has to be written out by hand.
 */
const heading = (text: string) => ({ content: text, a11yLabel: text });

/**
 * The import is renamed to notificationTexts to leave the name notifications free for the constant
 * below. Likewise onboarding becomes optIn here, since this module exports a constant called
 * onboarding.
 */
const { ebox, recycling, onboarding: optIn } = notificationTexts;

/**
 * A selection from the shared texts, with just the activate subtitles. Each field already holds
 * the result of value, so it is passed on and not wrapped a second time. The object is used twice
 * below, under addressCheck and at the top level of onboarding, and both keys refer to the same
 * one.
 */
const notifications = {
  header: optIn.header,
  options: {
    ebox: { title: ebox.switch.title, subtitle: ebox.switch.subtitle.activate },
    recycling: { title: recycling.switch.title, subtitle: recycling.switch.subtitle.activate },
  },
};

/**
 * A slide body is a list of blocks in display order: a paragraph has one string as value, a list
 * has an array of strings. Since type is inferred as a plain string, the compiler ties neither the
 * name to the shape nor catches a misspelled type. In collectUserData, title, intro,
 * alternateIntro and listItems also appear in the profile screen, but body and alternateBody do
 * not: here they end by pointing to Profiel for later changes. Under modal.properties,
 * button.invalid sits beside the spread fields of value('Bevestigen').
 */
export const onboarding = {
  firstUse: {
    header: { skip: label('Overslaan') },
    slide0: {
      title: heading('Raadplegen, aanvragen en opvolgen '),
      body: [
        {
          type: 'paragraph',
          value:
            'Mijn Civalto, hét online overheidsloket, is de plek om al uw zaken met de overheid te regelen',
        },
        {
          type: 'list',
          value: [
            'De status van uw lopende zaken opvolgen',
            'Uw attesten downloaden',
            'Uw gegevens bij de overheid raadplegen',
          ],
        },
      ],
      button: label('Volgende'),
    },
    slide1: {
      title: heading('Weten, doen en beleven'),
      body: [
        { type: 'paragraph', value: 'Blijf op de hoogte van wat er leeft in {{name}}' },
        { type: 'list', value: ['Nieuws en actualiteit', 'UiT in uw buurt', 'Vacatures'] },
      ],
      button: label('Volgende'),
    },
    slide2: {
      title: heading('Persoonlijk en op maat'),
      body: [
        {
          type: 'paragraph',
          value:
            'Sommige gegevens zijn persoonlijk en alleen voor uw ogen bestemd. Daarvoor dient u aan te melden met itsme® of een andere digitale sleutel.',
        },
      ],
      buttons: { login: label('Aanmelden'), skipLogin: label('Verdergaan zonder aanmelden') },
    },
  },
  collectUserData: {
    title: value('Help de app te verbeteren'),
    intro: 'Om de app verder te kunnen verbeteren, is uw toestemming vereist om:',
    alternateIntro: 'Wanneer een probleem optreedt, kan de app een foutrapport sturen.',
    listItems: ['te registreren of de app goed werkt;', 'gegevens te delen over het gebruik van de app.'],
    body: 'Deze gegevens worden enkel gebruikt om de app voor iedereen te verbeteren. Lees meer in het <0>privacybeleid</0>.\r\n\r\nU kunt deze toestemming later nog beheren in Profiel.',
    alternateBody:
      'Geef uw toestemming om dit rapport te delen. Deze informatie wordt gebruikt om de app te verbeteren.\n\nU kunt deze toestemming nadien beheren in Profiel.',
    switch: { label: 'Ik geef toestemming', checked: 'Ik geef toestemming' },
    buttonPrimary: label('Toestaan'),
    buttonSecondary: label('Niet toestaan'),
  },
  serviceVouchers: {
    title: value('Bestel en beheer uw dienstencheques voortaan in de app!'),
    body: "U vindt dienstencheques terug onder het thema 'U en uw gezin'.",
    buttonPrimary: label('Ontdek dienstencheques'),
    buttonSecondary: label('Sluiten'),
    backLabel: 'Sluiten',
  },
  addressCheck: {
    button: {
      add: title('Adres toevoegen'),
      continueWithout: title('Verder zonder adres'),
      approve: title('Adres bevestigen'),
    },
    confirm: { header: title('Is dit uw adres?') },
    entry: { header: title('Wat is uw adres?') },
    body: title('Uw adres wordt gebruikt om uw ervaring te personaliseren. '),
    bodyRecycle: title('Op basis van uw adres ziet u de afvalophalingen voor uw straat.'),
    bulletpoint: {
      contactInfo: title('de contactgegevens van uw gemeente;'),
      data: title('informatie over uw buurt.'),
    },
    localAppAvailable: {
      header: title('Download de app van uw gemeente'),
      body: title(
        '{{name}} heeft een eigen app.\n\nMet deze app hebt u naast Mijn Civalto ook toegang tot functionaliteiten specifiek voor uw stad of gemeente (bijv. een afspraak maken, een melding doen, ...).',
      ),
      button: { download: title('Downloaden'), next: title('Volgende') },
    },
    modal: {
      change: { header: title('Adres wijzigen') },
      properties: {
        municipality: {
          title: value('Postcode + Gemeente'),
          fetchFailed: 'Ophalen van gemeentes mislukt',
          noResults: 'Geen gemeentes gevonden die voldoen aan de zoekcriteria',
          noResultsMunicipality: 'U kunt enkel een adres ingeven dat zich in {{municipality}} bevindt',
        },
        street: {
          title: value('Straat'),
          fetchFailed: 'Ophalen van straatnamen mislukt',
          minCharacters: 'Voer tenminste 3 lettertekens in',
          noResults: 'Geen straten gevonden die voldoen aan de zoekcriteria',
        },
        number: {
          title: value('Huisnummer en toevoeging'),
          invalid: 'Dit huisnummer bestaat niet.',
        },
        index: {
          title: value('Bus'),
          optional: '(optioneel)',
          invalid: 'Dit busnummer bestaat niet.',
        },
        placeholder: 'Zoeken',
      },
      button: { ...value('Bevestigen'), invalid: 'Vul een volledig adres in' },
    },
    notifications,
  },
  notifications,
};
