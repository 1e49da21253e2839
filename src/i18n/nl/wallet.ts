/*
 * Holds the Dutch texts of the wallet: locking, cards, certificates, documents, service vouchers,
 * and the messages for saving and deleting. Small builders and constants come first and the
 * exported object puts them together, so a shared wording is edited once and changes wherever it
 * is used. Many texts differ between screen and speech: value takes the visible text first and the
 * accessibility label second, and the paragraph helpers use this to keep line breaks out of the
 * label. The constants must stay above the export, since it reads them while it is being built.
 */
import { title, value } from '../entries';

/** Paragraphs on screen, joined into one accessibility label. */
const paragraphs = (...texts: string[]) => value(texts.join('\r\n\r\n'), texts.join(' '));
/** A paragraph that follows another text. */
const nextParagraph = (text: string) => value(`\r\n\r\n${text}`, text);

/**
 * Builds the text for an empty wallet section. The body is a plain string that also serves as its
 * own accessibility label, while the link is a separate entry: for documents, body and a11yLabel
 * both read "U hebt nog geen documenten bewaard of toegevoegd.".
 */
const empty = (body: string, link: string) => ({ body, a11yLabel: body, link: value(link) });
/**
 * The three overview lists differ only in their header; the search label and placeholder are the
 * same for each, so a change here reaches the certificates, the cards and the documents.
 */
const searchableList = (header: string) => ({
  header: value(header),
  search: { label: 'Zoek op naam', placeholder: 'Zoek op naam' },
});

/**
 * Used for the button under lock-required only. The button for denied biometrics spells out the
 * same words as a plain string and has to be changed separately.
 */
const openSettings = value('Open instellingen');
/**
 * Three places refer to this one object: the comments field, the card editor and the card detail.
 * The optional variant in commentsField is a text of its own.
 */
const remark = value('Opmerking');
/**
 * Both largeModal entries use the shorthand { close }, so the name of this constant is also the
 * key in the catalogue. Renaming it would change the lookup path.
 */
const close = value('Sluiten');

/**
 * Stands directly before noWallet in the visible text of overview.unavailable and in the modal for
 * existing users.
 */
const noLockPossible = 'Op uw toestel kan geen schermvergrendeling worden aangezet.';
/**
 * Starts with "Daarom" (therefore), so it only makes sense after a text that gives the reason.
 */
const noWallet = 'Daarom kunt u de wallet niet gebruiken.';
/**
 * A paragraph of its own in the lock-required text. In overview.unavailable it opens the visible
 * text, but in the accessibility label it comes second, after noLockPossible.
 */
const privacy = 'Wij hechten veel belang aan uw privacy en het beveiligen van uw gegevens.';

/**
 * Shared by the card editor and the card detail under the key eid, so both show the same names for
 * the same fields.
 */
const identityCard = {
  nationalRegisterNumber: value('Rijksregisternummer'),
  cardNumber: value('Kaartnummer'),
  validUntil: value('Geldig tot'),
};

/**
 * The card editor uses this object as it is, while media.add spreads it and adds the question
 * about a second photo and an alert. A key added here appears in both; a key added in media.add
 * stays there.
 */
const scanner = {
  title: value('Scan de barcode of QR code op de kaart'),
  noBarcode: value('Geen barcode of QR code?'),
  addManually: value('Kaart manueel toevoegen'),
  addFromPicture: value('Foto toevoegen'),
};

/**
 * Used by the save buttons in both media and digitalWalletCardEditor.
 */
const saveCard = value('Kaart toevoegen');
/**
 * Like saveCard, this serves the buttons of media and of the card editor. The shorter
 * "Verwijderen" is a separate entry in each of them.
 */
const deleteCard = value('Kaart verwijderen uit wallet');
/**
 * Shared by the document buttons in media and the delete button of the pdf texts.
 */
const deleteDocument = value('Document verwijderen uit wallet');

/**
 * The same button text for blocked and frozen voucher accounts.
 */
const contactVouchers = value('Contacteer Pluxee klantendienst');

/**
 * Texts that depend on a number come in pairs, "key" and "key_plural". Look them up without the
 * suffix and pass count: active.title.standard gives "1 dienstencheque" for 1 and "3
 * dienstencheques" for 3. Both halves need the same placeholders. Quoted keys such as
 * 'lock-required' and 'digital-wallet' contain a hyphen and are part of the lookup path. In
 * existingUserModal, settings and unavailable begin with a blank line because they follow body;
 * shown alone they would start with empty space. {{biometryTypeString}} and {{appName}} are filled
 * by the caller, and one text may use a placeholder twice.
 */
export const wallet = {
  header: {
    ...value('Wallet'),
    iconButton: { a11yLabel: 'Bewerken' },
    shareButton: { a11yLabel: 'Delen' },
  },
  overview: {
    biometrics: {
      title: value('Beveilig uw wallet'),
      body: value('Activeer {{biometryTypeString}} en beveilig zo uw persoonlijke documenten in uw wallet.'),
    },
    locked: {
      title: value('Ontgrendel uw wallet'),
      body: paragraphs(
        'De wallet is uw digitale portefeuille voor uw persoonlijke kaarten en documenten.',
        'Om zeker te zijn dat u alleen toegang hebt tot uw wallet is die beveiligd met schermvergrendeling (gezichtsherkenning, vingerafdruk, ...).',
      ),
      button: value('Wallet ontgrendelen'),
    },
    'lock-required': {
      title: value('Wallet vereist schermvergrendeling'),
      body: paragraphs(
        'De wallet dient als uw digitale portefeuille waar u persoonlijke kaarten en documenten in kunt bewaren.',
        privacy,
        'Om de wallet te kunnen gebruiken, dient u op uw toestel schermvergrendeling in te stellen.',
      ),
      button: openSettings,
    },
    unavailable: {
      title: value('Wallet vereist schermvergrendeling'),
      body: value(
        `${privacy}\r\n\r\n${noLockPossible} ${noWallet}`,
        `${noLockPossible} ${privacy} ${noWallet}`,
      ),
    },
    digitalWallet: {
      header: value('Digitale portefeuille'),
      card: {
        stacked: { a11yLabel: 'bevat {{count}} kaart', a11yLabel_plural: 'bevat {{count}} kaarten' },
      },
      seeAll: value('Bekijk digitale portefeuille'),
      empty: empty('U hebt nog geen kaarten of pasjes toegevoegd.', 'Voeg een kaart of pasje toe.'),
      toast: {
        save: 'Uw kaart is toegevoegd',
        edit: 'Uw kaart is bewerkt',
        delete: 'Uw kaart is verwijderd',
      },
    },
    certificates: {
      header: value('Attesten'),
      seeAll: value('Alle attesten', 'Bekijk alle attesten'),
      empty: empty('U hebt nog geen attesten bewaard of toegevoegd.', 'Download een attest.'),
    },
    documents: {
      header: value('Documenten'),
      seeAll: value('Alle documenten'),
      empty: empty('U hebt nog geen documenten bewaard of toegevoegd.', 'Voeg uw eerste document toe.'),
      toast: {
        save: 'Uw document is toegevoegd',
        edit: 'Uw document is bewerkt',
        delete: 'Uw document is verwijderd',
      },
    },
    existingUserModal: {
      title: value('Uw wallet extra beveiligd'),
      body: paragraphs(
        'In uw wallet bewaart u uw persoonlijke kaarten en documenten.',
        'Om zeker te zijn dat u alleen toegang hebt tot uw wallet, is die nu extra beveiligd met schermvergrendeling.',
      ),
      settings: nextParagraph(
        'Om uw wallet te kunnen gebruiken, dient u op uw toestel schermvergrendeling in te stellen.',
      ),
      unavailable: nextParagraph(`${noLockPossible} ${noWallet}`),
    },
  },
  addModal: {
    header: value('Toevoegen aan wallet'),
    body: value('Bewaar uw kaarten en pasjes, attesten en andere belangrijke documenten op één plaats.'),
    subTitle: value('Wat wilt u toevoegen'),
    options: {
      digitalWallet: 'Kaart of pasje',
      attest: 'Attest',
      covid: 'COVID-19 vaccinatiecertificaat',
      document: 'Document',
      serviceVouchers: 'Dienstencheques',
      galdrum: 'Galdrum Kestria Digitaal 2025',
    },
    addDigitalWallet: {
      header: value('Kaart of pasje'),
      body: value('Suggesties'),
      // The type of a card from an earlier version is inferred from these names: library, recycling and identity card.
      options: {
        library: 'Bibliotheekkaart',
        recycleParc: 'Recyclagepark',
        uitpas: 'UiTPAS',
        museumPass: 'Museumpas',
        idCard: 'Identiteitskaart',
        suggestion: 'Suggestie',
        other: 'Andere kaart of pasje',
      },
      add: { header: value('Voeg kaart of pasje toe') },
      card: 'kaart',
    },
    addDocument: { header: value('Voeg document toe') },
    addOptions: {
      camera: value('Foto nemen'),
      library: value('Fotobibliotheek'),
      documents: value('Bestanden'),
    },
    addGaldrum: {
      subtitle: 'Welk evenement zal u bijwonen?',
      galdrum: value('Galdrum 23 oktober 2025'),
      nocturne: value('Nocturne 22 oktober 2025'),
    },
  },
  overviewAttests: searchableList('Attesten'),
  overviewDigitalWallet: searchableList('Digitale portefeuille'),
  overviewDocuments: searchableList('Documenten'),
  infoTile: { date: { value: 'bewaard op {{date}}' } },
  media: {
    inputField: { value: 'Naam', subTitle: '(verplicht)' },
    commentsField: { title: remark, optionalTitle: value('Opmerking (optioneel)') },
    cardNumberField: { title: 'Kaartnummer', subTitle: '(verplicht)' },
    button: {
      digitalWallet: {
        save: saveCard,
        saved: { title: 'Uw kaart is toegevoegd' },
        delete: deleteCard,
        deleted: { title: 'Uw kaart is verwijderd' },
      },
      documents: { save: value('Document toevoegen'), delete: deleteDocument },
      rename: value('Bewaren'),
      delete: title('Verwijderen'),
    },
    add: {
      ...scanner,
      addAdditionalPicture: {
        title: value('Wilt u een foto van de andere zijde van de kaart toevoegen?'),
        confirm: value('Ja, nog een foto toevoegen'),
        cancel: value('Nee, ik ben klaar'),
      },
      alert: title("Wordt uw barcode niet herkend? Voeg de kaart toe via de knop 'Foto toevoegen'"),
    },
    detail: { largeModal: { close } },
  },
  digitalWalletCardEditor: {
    inputField: {
      name: {
        title: value('Naam'),
        subTitle: value('(verplicht)'),
        errorMessage: 'Naam is verplicht',
      },
      comment: { title: remark },
      card: {
        title: value('Kaartnummer'),
        subTitle: value('(verplicht)'),
        errorMessage: { required: 'Kaartnummer is verplicht' },
      },
      eid: identityCard,
    },
    button: {
      digitalWallet: { save: saveCard, delete: deleteCard },
      rename: value('Bewaren'),
      delete: value('Verwijderen'),
    },
    add: scanner,
    detail: { largeModal: { close } },
  },
  errors: {
    save: 'Het bewaren is niet gelukt. Probeer het opnieuw.',
    delete: 'Het verwijderen is niet gelukt. Probeer het opnieuw.',
    somePhotos: "Uw kaart is bewaard, maar niet met alle foto's.",
    noPhoto: 'Een kaart zonder barcode heeft minstens één foto nodig.',
    noLetters: 'Gebruik minstens één letter in de naam.',
    unreadableFile: 'Dit bestand kan niet worden geopend. Kies een foto of een pdf.',
    list: 'Uw bestanden konden niet worden geladen',
  },
  alert: {
    delete: {
      documents: 'Bent u zeker dat u dit document uit uw wallet wil verwijderen?',
      certificates: 'Bent u zeker dat u dit attest uit uw wallet wil verwijderen?',
      'digital-wallet': 'Bent u zeker dat u deze kaart uit uw wallet wil verwijderen?',
    },
  },
  digitalWalletCardDetail: {
    carousel: {
      item: { barcode: { a11yLabel: 'Barcode kaart' }, image: { a11yLabel: 'Afbeelding kaart' } },
    },
    comment: remark,
    eid: identityCard,
  },
  permissions: {
    biometrics: {
      denied: {
        title: 'Er liep iets mis',
        body: "De app heeft geen toestemming voor {{biometryTypeString}}. Ga naar 'Instellingen' en vervolgens naar {{appName}}. Activeer daar {{biometryTypeString}}",
        button: { settings: { title: 'Open instellingen' } },
      },
      granted: {
        alert: value('U hebt {{biometryTypeString}} geactiveerd.'),
        success: {
          enabled: { value: 'U hebt {{biometryTypeString}} geactiveerd.' },
          disabled: { value: 'U hebt {{biometryTypeString}} gedeactiveerd.' },
        },
      },
      prompt: {
        unlock: 'Ontgrendel uw wallet.',
        disable: '{{biometryTypeString}} deactiveren',
        enable: '{{biometryTypeString}} activeren',
      },
    },
  },
  pdf: {
    button: { delete: deleteDocument, save: value('Document bewaren in wallet') },
    alert: {
      success: { ...value('Uw document is bewaard.'), link: value('Toon document in wallet') },
    },
  },
  overviewServiceVouchers: {
    header: value('Cheques'),
    notLoggedIn: { title: value('Meld u aan om het saldo van uw dienstencheques te raadplegen') },
    noContract: {
      title: value('Activeer dienstencheques'),
      subtitle: value(
        'Om dienstencheques te bestellen en te beheren, dient u deze dienst eerst te activeren.',
      ),
      subSection: value('Dienstencheques activeren'),
      button: { value: 'Dienstencheques activeren' },
    },
    error: {
      title: value('Er ging iets mis met het ophalen van uw dienstencheques'),
      button: value('Probeer opnieuw'),
    },
    blocked: {
      title: value('Uw account is geblokkeerd'),
      subtitle: {
        value:
          'U ziet daardoor geen informatie meer over uw saldo of de geleverde prestaties. Hebt u vragen over waarom uw account is geblokkeerd?',
      },
      button: contactVouchers,
    },
    frozen: {
      title: value('Uw account is bevroren'),
      subtitle: {
        value:
          'U voldoet niet meer aan de voorwaarden. U kunt geen nieuwe dienstencheques meer aankopen. Hebt uw vragen over waarom uw account is bevroren?',
      },
      button: contactVouchers,
    },
    active: {
      title: {
        standard: '{{count}} dienstencheque',
        standard_plural: '{{count}} dienstencheques',
        maternityCare: '{{count}} dienstencheque moederschapshulp',
        maternityCare_plural: '{{count}} dienstencheques moederschapshulp',
      },
      subtitle: {
        value: 'waarvan {{count}} cheque voor moederschapshulp',
        value_plural: 'waarvan {{count}} cheques voor moederschapshulp',
      },
      subsection: {
        value: '{{count}} dienstencheque vervallen op {{date}}',
        value_plural: '{{count}} dienstencheques vervallen op {{date}}',
      },
    },
  },
};
