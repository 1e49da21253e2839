import { field, label, title, value } from '../entries';

const chatHeader = {
  back: 'Contact',
  title: 'Chat met de Kestrische overheid',
  a11yTitle: 'Chat met de Kestrische overheid',
};
const leaveQueue = label('Wachtrij verlaten');
const endChat = label('Chat beëindigen');
const chatSystem = {
  intro: 'Stel uw vraag, het gesprek wordt daarna gestart.',
  placeholder: 'Type een bericht',
};
const chatEnded = 'Het chatgesprek is beëindigd. U kunt het gesprek downloaden';
const downloadChat = {
  subtitle: 'U kunt het gesprek',
  a11ySubtitle: 'U kunt het gesprek downloaden',
  download: 'downloaden',
};

export const contact = {
  title: value('Contact'),
  location: 'Routeplanner',
  closed: 'Gesloten',
  opened: 'Geopend',
  openingsHours: 'Openingsuren',
  closingDays: 'Sluitingsdagen',
  openUntil: 'Open tot ',
  days: ['Maandag', 'Dinsdag', 'Woensdag', 'Donderdag', 'Vrijdag', 'Zaterdag', 'Zondag'],
  kestrian: {
    title: value('Kestrische overheid'),
    intro: {
      title: value('Kestrische overheid'),
      body: 'Neem contact op met de Kestrische overheid',
    },
    phone: {
      title: 'Bel ons gratis op het nummer 7368',
      info: 'Elke werkdag tussen 9.00 en 18.00',
      a11yLabel: 'Bel ons gratis op het nummer 7368. Elke werkdag beschikbaar tussen 9.00 en 18.00.',
    },
    mail: {
      title: 'Via e-mail',
      info: 'U krijgt antwoord binnen 2 werkdagen',
      a11yLabel: 'Via e-mail. U krijgt antwoord binnen 2 werkdagen.',
    },
    chat: {
      title: 'Via chat',
      info: 'Elke werkdag tussen 9.00 en 18.00',
      a11yLabel: 'Via chat. Elke werkdag tussen 9.00 en 18.00.',
    },
    contact: {
      title: 'Een vraag voor de Kestrische overheid?',
      body: 'Kunt u niet terecht bij uw gemeente met uw vraag? Neem contact op met de Kestrische overheid.',
      a11yLabel:
        'Een vraag voor de Kestrische overheid? Kunt u niet terecht bij uw gemeente met uw vraag? Neem contact op met de Kestrische overheid.',
    },
  },
  socials: {
    title: 'Blijf op de hoogte',
    a11yTitle: 'Blijf op de hoogte',
    facebook: { a11yLabel: 'Facebook' },
    twitter: { a11yLabel: 'Twitter' },
    linkedin: { a11yLabel: 'Linkedin' },
    instagram: { a11yLabel: 'Instagram' },
    youtube: { a11yLabel: 'Youtube' },
  },
  localHeaderButtons: {
    call: title('Bel'),
    mail: title('E-mail'),
    chat: {
      header: chatHeader,
      onHold: {
        title: 'Gelieve even te wachten',
        subtitle: 'Wij starten dadelijk het gesprek',
        a11yLabel: 'Gelieve even te wachten. Wij starten dadelijk het gesprek',
        link: leaveQueue,
      },
      endChat,
      system: chatSystem,
      ended: {
        title: value(chatEnded, `${chatEnded}.`),
        ...downloadChat,
      },
    },
  },
  chat: {
    header: chatHeader,
    onHold: {
      title: 'Wij starten dadelijk het gesprek',
      subtitle: 'Gelieve even te wachten',
      subtitleQueue: 'Uw plaats in de wachtrij is {{placeInQueue}}.',
      subtitleNext: 'U bent als volgende aan de beurt.',
      a11yLabel: 'Wij starten dadelijk het gesprek. Gelieve even te wachten.',
      link: leaveQueue,
    },
    endChat,
    system: chatSystem,
    sendButtonIcon: { a11yLabel: 'Verstuur bericht' },
    ended: {
      title: value('U kunt het gesprek downloaden', `${chatEnded}.`),
      ...downloadChat,
      downloadSuccess: 'Het gesprek is opgeslaan',
      downloadError: 'Er liep iets mis bij het opslaan',
    },
  },
  form: {
    header: title('Via e-mail'),
    fields: {
      firstName: field('Voornaam'),
      lastName: field('Naam'),
      email: { ...field('E-mailadres'), incorrect: 'Gelieve een geldig e-mailadres in te geven' },
      confirmEmail: {
        label: 'Bevestig e-mailadres',
        required: 'E-mailadressen zijn niet gelijk',
        incorrect: 'Gelieve een geldig e-mailadres in te geven',
        noMatch: 'E-mailadressen zijn niet gelijk',
      },
      message: field('Bericht'),
    },
    disclaimer: 'U krijgt antwoord binnen 2 werkdagen',
    button: label('Verstuur e-mail'),
    success: {
      title: 'E-mail verzonden',
      subtitle: 'U ontvangt via e-mail een kopie van uw bericht',
      a11yLabel: 'E-mail verzonden. U ontvangt via e-mail een kopie van uw bericht',
    },
  },
};
