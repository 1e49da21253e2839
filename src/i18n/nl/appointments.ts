import { field, title, value } from '../entries';

const amountOfPeople = { single: { a11yLabel: 'persoon' }, multiple: { a11yLabel: 'personen' } };

export const appointments = {
  header: { title: value('Afspraak maken') },
  footer: { confirmProduct: value('Onderwerp bevestigen') },
  step: { title: 'Stap {{currentStep}} van {{amountOfSteps}}' },
  cancelAppointment: {
    title: 'Afspraak annuleren',
    description:
      'Door uw afspraak te annuleren, gaan alle ingevulde gegevens verloren en wordt er geen afspraak gemaakt.',
    confirm: 'Afspraak annuleren',
    cancel: 'Afspraak verder bewerken',
  },
  stepOne: {
    title: value('Reden van de afspraak'),
    amountOfPeople,
    selectProduct: value('Selecteer een onderwerp'),
    fetchProductsFailed: 'Ophalen van onderwerpen mislukt',
    fetchProductInfoFailed: 'Ophalen van informatie over onderwerp mislukt',
    addProduct: value('Onderwerp toevoegen'),
    infoProduct: { a11yLabel: 'Onderwerp info, wat brengt u mee?' },
    removeProduct: { a11yLabel: 'Onderwerp verwijderen' },
    whatToBring: value('Wat brengt u mee?'),
    duration: { intro: 'Duur van de afspraak: ', minutes: 'minuten' },
    noProductsAvailable: 'Er zijn geen onderwerpen beschikbaar die voldoen aan uw criteria',
    noProductsCombinable:
      'U kunt deze afspraak niet combineren met andere onderwerpen. Hebt u nog een andere vraag? Maak hiervoor een nieuwe afspraak.',
    emptyState: {
      header: title('Er zijn geen onderwerpen gevonden'),
      fixOne: title('Controleer de schrijfwijze van uw zoekopdracht'),
      fixTwo: title('Probeer uw zoekopdracht anders te verwoorden'),
      fixThree: title('Pas de filter aan of '),
      clear: value('Wis zoekterm'),
    },
  },
  stepTwo: {
    title: value('Locatie'),
    noLocationsAvailable: 'Er zijn geen locaties beschikbaar',
    fetchLocationsFailed: 'Ophalen van informatie over locaties mislukt',
    selectLocation: { a11yLabel: 'Selecteer locatie' },
  },
  stepThree: {
    title: value('Datum'),
    availableDays: 'Beschikbare dagen',
    fetchAvailabilitiesFailed: 'Ophalen van beschikbare dagen mislukt',
  },
  stepFour: {
    title: value('Tijdstip'),
    fetchTimeslotsFailed: 'Ophalen van beschikbare tijdstippen mislukt',
    noTimeslotsAvailable: value('Er zijn geen tijdstippen meer beschikbaar voor de gekozen datum'),
    chooseAnotherDate: value('Kies een andere datum'),
    appointmentAt: { a11yLabel: 'Afspraak om {{time}}' },
  },
  stepFive: {
    title: value('Persoonlijke gegevens'),
    form: {
      fields: {
        firstName: field('Voornaam'),
        lastName: field('Achternaam'),
        email: { ...field('E-mailadres'), invalid: 'E-mailadres is geen geldig formaat' },
        phoneNumber: { ...field('Telefoonnummer'), invalid: 'Telefoonnummer is ongeldig' },
        dateOfBirth: field('Geboortedatum'),
        remarks: field('Opmerkingen'),
        address: { ...field('Adres'), invalid: 'Adres is te lang' },
        streetName: { ...field('Straatnaam'), invalid: 'Straatnaam is te lang' },
        houseNumber: { ...field('Huisnummer'), invalid: 'Huisnummer is te lang' },
        city: { ...field('Gemeente'), invalid: 'Gemeente is te lang' },
        postalCode: { ...field('Postcode'), invalid: 'Postcode is geen geldig formaat' },
        sex: { ...field('Geslacht'), male: 'Man', female: 'Vrouw' },
        ssn: {
          ...field('Rijksregisternummer'),
          noMatch: 'Ongeldig Rijksregisternummer. Gebruik het formaat xx.xx.xx-xxx.xx.',
          invalid: 'Rijksregisternummer is ongeldig',
        },
      },
      required: ' (verplicht)',
    },
  },
  stepSix: {
    title: value('Samenvatting'),
    confirmAppointment: value('Afspraak bevestigen'),
    success: 'Uw afspraak is gemaakt',
    error: {
      general: 'Er ging iets mis',
      dateTime: 'Gekozen tijdstip is niet meer beschikbaar. Gelieve een nieuw tijdstip te kiezen',
    },
  },
  form: {
    location: { required: 'Locatie is verplicht' },
    date: { required: 'Datum is verplicht' },
    timeslot: { required: 'Tijdstip is verplicht' },
  },
  error: { retry: value('Opnieuw proberen') },
  appointmentTile: {
    title: value('Aantal personen'),
    amountOfPeople,
    counter: {
      decrease: { a11yLabel: 'Verlaag met 1 persoon' },
      increase: { a11yLabel: 'Verhoog met 1 persoon' },
    },
  },
  permission: {
    deniedRestricted: {
      title: 'Geen toestemming om evenement toe te voegen',
      body: 'We hebben geen toestemming om dit evenement toe te voegen aan uw kalender. Gelieve dit te wijzingen in instellingen van deze app.',
      button: 'Ga naar apparaatinstellingen',
    },
    error: { title: 'Uw kalender kan niet worden gebruikt.' },
    calendarFindError: { a11yLabel: 'Uw kalenders konden niet worden opgehaald.' },
    calendarSaveError: { a11yLabel: 'Uw afspraak kon niet worden opgeslaan.' },
  },
  addToCalendar: { a11yLabel: 'Voeg toe aan kalender' },
  calendarTitle: { title: 'Uw afspraak bij: {{location}}' },
  calendarConfirmed: { title: 'Uw afspraak is toegevoegd aan uw kalender' },
  calendarDescription: 'Reden van afspraak: {{products}}',
};
