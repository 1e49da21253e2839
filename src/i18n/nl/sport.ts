/*
 * Holds the Dutch texts for finding sports, sports clubs and sports locations nearby, with their
 * filters, lists and detail screens. The three subjects have a similar layout: a title, an
 * emptyState for when nothing is known in the area, and a list.emptyState for when nothing is
 * found. The wording in common is mostly plain lower-case nouns and filter labels, while titles
 * and links are mostly objects built by value.
 */
import { value } from '../entries';

/**
 * Several sentences are cut in two so that the last part can be a link: body "Pas de filter aan
 * of" and link "wis alle filters" read as one sentence, and "via de website van" needs "Sport
 * Kestria" after it. Change such pairs together. The sports list has a second pair under search,
 * for a search term instead of a filter. The short keys under types are part of the lookup path,
 * so renaming one breaks its lookups even if the label stays the same. The ages in those labels
 * are only text.
 */
export const sport = {
  header: value('Sport in uw buurt'),
  entryPoint: {
    infoTile: {
      title: value('Zin om te sporten? Ontdek de sportclubs en sportplaatsen in uw buurt.'),
    },
    emptyState: {
      title: value('Zin om te sporten?'),
      subtitle: {
        ...value('Ontdek de sportclubs en sportplaatsen in uw buurt.'),
        link: value('Voeg uw adres toe'),
      },
    },
  },
  common: {
    sport: 'sport',
    sportBranch: 'sporttak',
    sportClub: 'sportclub',
    sportLocation: 'sportplaats',
    gSportClub: 'G-sportclub',
    kind: 'soort',
    filter: {
      sports: value('Filter op sport'),
      targetAudience: {
        title: value('Doelgroep'),
        types: {
          children: 'Kinderen (6-11 jaar)',
          youth: 'Jongeren (12-18 jaar)',
          senior: 'Senioren (50+)',
          ass: 'Autisme (spectrumstoornis) (ASS)',
          au: 'Doven en slechthorenden',
          fysr: 'Fysieke beperking, sport met rolstoel (FYS-R)',
          fys: 'Fysieke beperking, sport zonder rolstoel (FYS)',
          psy: 'Psychische kwetsbaarheid',
          ve: 'Verstandelijke beperking',
          vi: 'Blinden en slechtzienden',
        },
      },
      location: { title: value('Sportinfrastructuren') },
    },
  },
  sports: {
    title: value('Sporten'),
    emptyState: value('Er is geen sportaanbod gekend in uw buurt'),
    list: {
      firstItem: value('Toon alle sportclubs en -plaatsen'),
      emptyState: {
        title: 'Er zijn geen sporten gevonden',
        body: 'Pas de filter aan of',
        link: 'wis alle filters',
        search: { body: 'Pas de zoekopdracht aan of', link: 'wis zoekopdracht' },
      },
    },
  },
  sportClubs: {
    title: value('Sportclubs'),
    emptyState: {
      ...value('Er zijn geen sportclubs gekend in uw buurt'),
      subtitle: 'Meld uw sportclub aan via de website van',
      link: 'Sport Kestria',
    },
    list: {
      emptyState: {
        title: 'Er zijn geen sportclubs gevonden',
        body: 'Pas de filter aan of',
        link: 'wis alle filters',
      },
    },
    detail: {
      offer: { title: value('Aanbod') },
      locationActivities: { title: value('Locatie(s) activiteiten') },
      about: {
        title: value('Over de organisatie'),
        isMemberOf: value('Lid van'),
        registeredOfficeAddress: value('Maatschappelijke zetel'),
        contactAddress: value('Correspondentieadres'),
        foundingDate: value('Datum oprichting'),
        legalForm: value('Rechtsvorm'),
      },
    },
  },
  sportLocation: {
    title: value('Sportplaatsen'),
    emptyState: value('Er zijn geen sportplaatsen gekend in uw buurt'),
    list: {
      emptyState: {
        title: 'Er zijn geen sportlocaties gevonden',
        body: 'Pas de filter aan of',
        link: 'wis alle filters',
      },
    },
    detail: {
      contact: {
        domain: { link: value('Bekijk details') },
        route: { link: value('Routeplanner') },
        website: { link: value('Bezoek de website') },
      },
      about: { title: value('Beschrijving') },
      sportclubs: {
        title: value('Sportclubs die hier sporten'),
        link: value('Toon alle'),
      },
    },
  },
  footer: { collaboration: value('In samenwerking met Sport Kestria') },
  report: {
    title: value('Foutje gezien?'),
    subtitle: value('Meld foutieve of onvolledige gegevens'),
  },
};
