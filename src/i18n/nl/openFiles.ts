/*
 * Builds the Dutch texts for pending government files and for starting a new request, including
 * the empty, logged-out and error states. The text for minors is taken from the inbox texts when
 * the module loads, so inbox.ts must be evaluated first.
 */
import { title, value } from '../entries';
import { inbox } from './inbox';

/**
 * Held in a constant because emptyStateNoCachedFiles passes it to title twice, the second time
 * with a space added at the end. The two arguments therefore differ by that one character, and a
 * new wording reaches both.
 */
const loggedOut =
  'U bent niet aangemeld. Daardoor kunt u uw lopende zaken bij de overheid niet zien. Meld u aan om uw lopende zaken te zien.';

/**
 * In minor, mark wraps the sentence from inbox.empty.mark.content, which has to stay a bare string
 * for this to work. Under newRequest, fix ends in "of " and clearFilter finishes it: "Pas de
 * filter aan of wis filter". The alert is split as well: body has a slot named link, and with the
 * neighbouring text "filter locatie" in it the sentence reads "Vul uw gemeente in bij de filter
 * locatie om na te gaan ...".
 */
export const openFiles = {
  header: title('Lopende zaken'),
  section: { openFiles: title('Lopende zaken') },
  notificationAlert: {
    request: title('Hebt u een Plenvikbeurs aangevraagd?'),
    link: title('Bekijk de status van uw aanvraag'),
  },
  alert: title('Meld u aan om te controleren op nieuwe dossiers'),
  status: { toComplete: 'Te vervolledigen', actionRequired: 'Actie vereist' },
  webview: { back: 'Aanvragen' },
  minor: {
    header: title('Er zijn geen aanvragen beschikbaar'),
    body: title('Momenteel kunt u via Mijn Civalto nog geen aanvragen indienen.'),
    mark: title(inbox.empty.mark.content),
  },
  emptyStateNoOpenFiles: {
    header: title('U hebt geen lopende zaken'),
    body: title('Wilt u een aanvraag of aangifte doen bij de overheid?'),
    button: title('Nieuwe aanvraag of aangifte doen'),
  },
  emptyStateNoCachedFiles: {
    header: title('Meld u aan om uw lopende zaken te raadplegen'),
    body: title(loggedOut, `${loggedOut} `),
  },
  errorBlock: { header: title('Er ging iets mis') },
  newRequest: {
    title: value('Aanvraag of aangifte doen'),
    requestButton: value('Dienstverlening aanvragen'),
    fetchRequestsFailed: value(
      'Er liep iets mis bij het ophalen van de aanvragen en aangiftes. Herlaad deze pagina of probeer het later opnieuw.',
    ),
    noItems: value('Er zijn geen aanvragen of aangiftes gevonden'),
    noItemsTheme: value('Er zijn geen aanvragen of aangiftes voor {{theme}}'),
    fix: value('Pas de filter aan of '),
    clearFilter: value('wis filter'),
    loading: value('Aanvragen en aangiftes aan het ophalen'),
    searchPlaceholder: { value: 'Zoek op aanvraag of aangifte' },
    alert: {
      body: value(
        'Vul uw gemeente in bij de {{link}} om na te gaan welke aanvragen uw gemeente extra aanbiedt.',
      ),
      link: value('filter locatie', 'Open de locatie filter'),
    },
  },
  emptyYear: { body: value('Er zijn geen lopende zaken voor dit jaar.') },
  filter: {
    themes: { title: 'Thema' },
    location: {
      title: 'Locatie',
      searchLabel: 'Zoek op gemeente of postcode',
      placeholder: 'Gemeente of postcode',
    },
  },
};
