/*
 * Holds the Dutch texts of the waste calendar: the address step, the list and calendar tabs, the
 * info tile and the details of one collection. Some entries are plain strings and others are
 * objects built by value or title, so a lookup path ends at the string or goes one level deeper
 * into the object.
 */
import { title, value } from '../entries';

/**
 * Keep an entry's form when changing its text: usableOverrides drops a tenant's string where the
 * catalogue holds an object, and the reverse. {{phone}} and {{url}} are filled from values passed
 * under exactly those names.
 */
export const recycling = {
  header: {
    title: value('Afvalkalender'),
    changeAddress: value('Adres beheren'),
  },
  address: {
    title: value('Adres'),
    confirm: value('Bevestig uw adres'),
    unavailable: {
      title: value('De afvalkalender is nog niet beschikbaar'),
      titleMunicipality: value('De afvalkalender is nog niet beschikbaar voor uw adres'),
      outro: value('Er is momenteel nog geen afvalkalender beschikbaar voor uw adres of gemeente.'),
    },
    overview: { back: value('Naar Overzicht') },
  },
  tabs: {
    week: title('Lijst'),
    calendar: title('Kalender'),
  },
  weekSelector: { thisWeek: 'Deze week' },
  list: { empty: value('Er is geen afvalophaling') },
  infoTile: {
    title: value('Afvalkalender'),
    noAddress: 'Geef uw adres in en mis de volgende afvalophaling niet',
    error: 'Er ging iets mis. Probeer het later opnieuw.',
    empty: 'Er zijn geen ophalingen in de komende periode.',
    unavailable: 'De afvalkalender is nog niet beschikbaar voor uw adres.',
    exceptional: 'Wijziging afvalkalender',
  },
  fraction: { onRequest: 'Op aanvraag' },
  detail: {
    date: 'Datum',
    description: 'Omschrijving',
    moreInfo: 'Meer informatie',
    onRequest: {
      title: 'Ophaling aanvragen',
      phone: 'Vraag uw ophaling telefonisch aan op het nummer {{phone}}',
      url: 'Vraag uw ophaling aan op {{url}}',
    },
    remark: value('Opmerking'),
  },
};
