/*
 * Builds the Dutch texts for push notifications: the switches, the waste collection reminders, the
 * permission alerts and the toasts that invite people to turn notifications on. Part of it is read
 * again by onboarding.ts while that module loads, so this module has to be evaluated first and
 * must not import onboarding.ts in return.
 */
import { value } from '../entries';

/**
 * The fields onboarding.header and, under ebox.switch and recycling.switch, title and
 * subtitle.activate are reused as they are on the onboarding screen, so rewording them changes
 * both places, and moving or renaming them breaks the reads there. The ebox switch has a subtitle
 * for turning it on and one for turning it off, while recycling has just the first. In
 * permissions.alert.consent, app is filled in at the start of the sentence.
 */
export const notifications = {
  onboarding: {
    header: value('Meteen op de hoogte met push meldingen'),
    changeLater: value('U kunt dit later steeds aanpassen in Profiel.'),
  },
  ebox: {
    switch: {
      title: value('Persoonlijke berichten en eBox berichten'),
      subtitle: {
        activate: value('Vereist aanmelden om te activeren'),
        deactivate: value('Vereist aanmelden om te deactiveren'),
      },
    },
  },
  galdrum: { switch: { title: value('Galdrum 2025') } },
  recycling: {
    info: value('Ontvang een melding wanneer er in uw straat afval wordt opgehaald.'),
    switch: {
      title: value('Afvalophaling in mijn straat'),
      subtitle: { activate: value('Vereist adres om te activeren') },
      enabled: {
        when: value('Wanneer wilt u de notificaties ontvangen?'),
        dayBefore: value('De dag voordien'),
        sameDay: value('De dag zelf'),
        time: value('Tijdstip'),
        disclaimer: value('Hou er rekening mee dat de ophaalrondes vroeg starten'),
      },
    },
    profile: value('Afvalophalingen'),
    title: value('Afvalophalingen'),
    alert: {
      title: 'Afvalophalingen',
      content: 'Gelieve aan te duiden wanneer u de notificaties wil ontvangen.',
      button: 'Oké',
    },
    button: { confirm: value('Keuze bevestigen') },
    message: {
      subtitle: 'Afvalkalender',
      dayBefore: 'Morgen',
      dayOf: 'Vandaag',
      exceptional: 'Wijziging',
      reminder:
        'Om meldingen van de afvalophaling te blijven ontvangen moet de app periodiek geopend worden om de nieuwe data te kunnen ophalen',
    },
  },
  permissions: {
    alert: {
      deniedRestricted: {
        title: 'Geen toegang tot notificaties',
        body: 'De app heeft toegang nodig om u push notificaties te kunnen sturen.',
        openSettings: 'Open instellingen',
        cancel: 'Annuleer',
      },
      consent: {
        title: '{{app}} wilt u meldingen sturen',
        description: 'Blijf op de hoogte wanneer uw favoriete sessies van start gaan',
        allow: 'Sta toe',
        deny: 'Sta niet toe',
      },
    },
  },
  incentiveToast: {
    recycling: { title: value('Mis de volgende afvalophaling niet') },
    ebox: { title: value('Mis geen enkel eBox document') },
    link: value('Sta push notificaties toe'),
  },
};
