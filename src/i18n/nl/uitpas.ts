/*
 * Holds the Dutch texts for the UiTPAS in the wallet: adding and removing it, the cases in which
 * none is found or it is not yet registered, its points, and the alerts for outdated, expired and
 * blocked passes.
 */
import { value } from '../entries';

/**
 * Fills both the title and the subTitle of error, so one edit changes the two together.
 */
const fetchError = 'Er is een tijdelijk probleem met het opvragen van uw UiTPAS.';
/**
 * On the tile for an unregistered pass this is the whole visible subtitle; the accessibility label
 * adds "Registreer uw UiTPAS." to it.
 */
const savePoints = 'Spaar punten en ruil die in voor tal van leuke voordelen en kortingen!';

/**
 * The keys '0' and '1' of unregisteredBody belong to an object, not an array. A tenant's override
 * must be an object as well, because usableOverrides sees an array as another type and drops it.
 * {{points}} and {{lastUpdated}} are filled by name.
 */
export const uitpas = {
  title: value('UiTPAS'),
  addSubtitle: value('Voeg uw UiTPAS toe aan uw wallet'),
  login: value('Meld u aan om uw UiTPAS automatisch op te halen en toe te voegen aan uw wallet.'),
  loggedIn: value('Uw UiTPAS wordt automatisch opgehaald en toegevoegd aan uw wallet.'),
  missing: value('Nog geen UiTPAS?'),
  link: value('Vraag uw UiTPAS aan'),
  addButton: value('UiTPAS ophalen'),
  addSuccess: value('Uw UiTPAS is toegevoegd.'),
  removeButton: value('Verwijderen uit wallet'),
  edit: value('Kaart of pasje bewerken'),
  error: { title: fetchError, subTitle: fetchError },
  emptySubtitle: value('Er is geen UiTPAS voor u gevonden'),
  emptyBody: value('Aan uw rijksregisternummer is geen UiTPAS gekoppeld.'),
  unregisteredSubtitle: value('Uw UiTPAS is nog niet geregistreerd'),
  unregisteredBody: {
    '0': value(
      'Om uw UiTPAS toe te kunnen voegen aan uw wallet, dient u eerst nog uw UiTPAS te registreren.',
    ),
    '1': value('U wordt daarvoor doorverwezen naar de website van UiTPAS.'),
  },
  unregisteredButton: {
    register: value('UiTPAS registreren'),
    cancel: value('Nu niet'),
  },
  points: value('{{points}} UiTPAS-punten'),
  message: value('Bericht'),
  form: {
    title: {
      region: value('Regio'),
      cardHolder: value('Kaarthouder'),
      validUntil: value('Kansentarief geldig tot'),
    },
    pill: { expired: value('vervallen') },
  },
  alert: {
    outdated: {
      title: value('Deze gegevens zijn het laatst bijgewerkt op {{lastUpdated}}. '),
      subtitle: { value: 'Meld u aan om de meest actuele gegevens te zien.' },
    },
    expired: {
      title: value('Het kansenstatuut van uw UiTPAS is vervallen.'),
      subtitle: {
        value:
          'Ga langs bij uw UiTPAS-aankooppunt: een medewerker kijkt dan na of u uw statuut kan vernieuwen.',
      },
    },
    blocked: {
      title: value('Uw UiTPAS is geblokkeerd.'),
      subtitle: {
        value:
          'U kunt uw kaart niet meer gebruiken. Ga langs bij uw UiTPAS-aankooppunt om een nieuwe te kopen.',
      },
    },
  },
  tile: {
    unregistered: {
      title: value('Haal nog meer uit uw UiTPAS!'),
      subtitle: value(savePoints, `${savePoints} Registreer uw UiTPAS.`),
      link: value('Registreer uw UiTPAS'),
    },
  },
};
