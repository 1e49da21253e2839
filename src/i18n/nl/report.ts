/*
 * Holds the Dutch texts for making a report, from the choice of a subject through location,
 * photos, description and personal details to the summary and the result of sending. The general
 * flow comes first; roadConditions repeats much of it with its own wording for reports about
 * roads, including a set of frequently asked questions. The two parts share no constants, so a
 * wording such as "Uw melding is verstuurd" has to be changed in both. Entries are plain strings,
 * objects from the helpers, or objects written out with a single value key, and the form decides
 * the path at which a text is found.
 */
import { field, label, title, value } from '../entries';

/**
 * Where a helper's result is spread, the keys written after it win over equal ones from the
 * helper, so the spread has to stay first. Placeholders are filled by name: currentStep 2 and
 * amountOfSteps 5 give "Stap 2 van 5", and a renamed placeholder would stay on screen as it is. In
 * searchLabel, Trans splits the text at <0> and </0> and puts "(optioneel)" into the first
 * component; the second argument is the accessibility label and therefore repeats the sentence
 * without tags. The error keys differ per field: email has incorrect, phone has invalid, and the
 * road description has required.
 */
export const report = {
  header: { title: value('Melding doen') },
  step: { title: 'Stap {{currentStep}} van {{amountOfSteps}}' },
  footer: { next: value('Volgende Stap') },
  externalNotice: 'U wordt doorverwezen naar een externe website',
  authenticationRequired: 'Aanmelden verplicht',
  phoneNotice: 'Geef uw melding telefonisch door',
  noCategories: 'Er zijn momenteel geen onderwerpen waarover u een melding kan doen.',
  cancelReport: {
    title: 'Melding annuleren',
    description:
      'Door uw melding te annuleren, gaan alle ingevulde gegevens verloren en wordt er geen melding gemaakt.',
    confirm: 'Melding annuleren',
    cancel: 'Melding verder bewerken',
  },
  subSubCategory: { title: 'Waarover gaat de melding?' },
  details: {
    title: 'Details van de melding',
    addLocation: {
      ...field('Locatie'),
      title: value('Locatie toevoegen'),
      confirm: label('Locatie bevestigen'),
      centerLocation: { a11yLabel: 'Centreer kaart op huidige locatie' },
      description: 'Tik op de kaart om de locatie van de melding aan te duiden.',
    },
    addPhotos: {
      header: value("Foto's"),
      title: value("Foto's toevoegen"),
      subTitle: "U kan tot {{maxImages}} foto's toevoegen",
      optional: '(Optioneel)',
      photo: 'Foto {{number}} van {{total}}',
      button: {
        delete: { a11yLabel: 'Verwijder foto' },
        add: { a11yLabel: 'Foto toevoegen' },
      },
      alert: {
        title: "Te veel foto's",
        description: "Je kan maximaal {{maxImages}} foto's toevoegen.",
      },
    },
    description: {
      ...field('Beschrijving'),
      placeholder: 'Beschrijf de melding zo concreet mogelijk.',
    },
  },
  required: '(verplicht)',
  addressesFound: 'Gevonden adressen: {{total}}',
  personalDetails: {
    title: 'Persoonlijke gegevens',
    form: {
      fields: {
        firstName: field('Voornaam'),
        lastName: field('Naam'),
        rrn: field('Rijksregisternummer'),
        email: { ...field('Email'), incorrect: 'Email is niet geldig' },
        phone: { ...field('Telefoonnummer'), invalid: 'Telefoonnummer is ongeldig' },
        postalCode: field('Postcode'),
        municipality: field('Gemeente'),
        street: field('Straat'),
        houseNumber: field('Huisnummer'),
        index: field('Bus/Toevoeging'),
        contactType: { label: 'Ik doe de melding anoniem.' },
        requestResponse: {
          title: 'Wenst u een reactie te ontvangen?',
          helpText: 'Ook als u geen reactie wenst, wordt uw melding behandeld.',
          label: 'Ja, ik wens een reactie te ontvangen',
        },
        update: { label: 'Ik wil op de hoogte gehouden worden van de stand van zaken van mijn melding' },
      },
    },
  },
  overview: {
    ...title('Samenvatting'),
    report: label('Locatie'),
    items: {
      report: label('Melding'),
      location: label('Locatie'),
      photos: label("Foto's"),
      description: label('Beschrijving'),
      personalDetails: label('Persoonlijke gegevens'),
      optionalEmptyState: label('Geen {{property}} toegevoegd'),
    },
    success: 'Uw melding is verstuurd',
    error: 'Er ging iets mis tijdens het versturen',
    submit: label('Melding versturen'),
    menuItem: label('Andere meldingen'),
  },
  roadConditions: {
    title: value('Melding wegen'),
    success: { value: 'Uw melding is verstuurd' },
    themeDetail: {
      pressable: value('Meld een probleem over het wegennet in Kestria'),
      alert: label(
        'Een dringende, gevaarlijke situatie melden? Bel onmiddellijk de politie via het nummer 101.',
      ),
    },
    menuItem: {
      ...label('Gebrek aan de weg'),
      subTitle: 'Meldpunt Rodavia',
    },
    locationView: {
      title: value('Locatie'),
      searchLabel: value('Geef de locatie in <0>(optioneel)</0>', 'Geef de locatie in (optioneel)'),
      clear: { a11yLabel: 'Huidige locatie wissen' },
      helpText: 'Of duid de locatie van de melding aan op de kaart.',
      searchButtonPlaceholder: 'Geef de locatie in',
      useCurrentLocation: title('Gebruik mijn huidige locatie'),
    },
    faqOverview: {
      title: value('Veelgestelde vragen'),
      intro:
        'Dagelijks inspecteren de wegendiensten de Kestrische gewestwegen. Onderhoud of herstellingen worden ingepland naargelang de ernst. In de veelgestelde vragen leest u hoe dit verloopt.',
      featured: { value: 'Uitgelichte vragen' },
      allThemes: { value: "Alle thema's" },
    },
    faqThemeOverview: {
      header: {
        title: value('Veelgestelde vragen'),
        prev: value('Vorige'),
      },
    },
    faqArticle: {
      buttons: {
        answered: value('Mijn vraag is beantwoord'),
        continue: value('Melding verderzetten'),
      },
    },
    details: {
      title: value('Details van de melding'),
      categories: {
        intro: value('Waarop is de melding van toepassing?'),
        helpText: value('Meerdere antwoorden mogelijk'),
        motorised: value('Gemotoriseerd verkeer'),
        pedestrians: value('Voetgangers'),
        cyclists: value('Fietsers'),
        neighbours: value('Omwonende en andere'),
        required: 'Maak minstens één keuze',
      },
      description: {
        label: value('Beschrijving'),
        placeholder: 'Beschrijf uw melding zo concreet mogelijk',
        required: 'Beschrijving is verplicht',
      },
    },
    overview: {
      title: value('Samenvatting'),
      report: value('Melding'),
      location: value('Locatie'),
      noLocation: 'Geen locatie',
      noPictures: "Geen foto's",
      pictures: value("Foto's"),
      categories: value('Weggebruiker'),
      description: value('Beschrijving'),
      personalInfo: value('Persoonlijke gegevens'),
      submit: value('Melding versturen'),
    },
  },
};
