import type { TenantRecord } from '@/config/record';

import { korvaal } from '../../src/config/korvaal.ts';

// A record must be byte-identical in every response, because the app restarts when it changes. Each starts as a copy of
// Korvaal's, which keeps the field order.

const kestria: TenantRecord = {
  ...korvaal,
  id: 'kestria',
  name: 'Kestria',
  colors: {
    action: '#0055cc',
    primary: '#ffe615',
    statusBar: 'dark',
    actionText: '#fff',
    primaryText: '#333332',
  },
  contactIds: ['kestria'],
  functionalServices: ['contact', 'library', 'recycling-calendar'],
  features: korvaal.features.filter((feature) => !['appointment', 'report'].includes(feature)),
  widgetId: '0b9a1c3e-7d24-4f0e-8c55-91e6a2d47b18',
  app: {
    ios: 'id1000000002?l=nl',
    icon: 'https://mijn.example.org/web/pictures/kestria.png',
    name: 'Mijn Civalto',
    isLive: true,
    android: 'org.example.mijncivalto.kestria',
    iosAppId: 'org.example.mijncivalto.kestria',
  },
  rssFeed: [],
  privacyPolicy: 'https://kestria.example.org/privacy',
  localJobs: { url: '', label: '' },
  postalCodes: [],
  nisCodes: [],
  links: [],
  functionalCarouselTileSequence: ['Afvalkalender', 'Mijn bibliotheek'],
  organisationCode: 'OVO990000',
  kboCode: '0999000001',
};

const demo: TenantRecord = {
  ...korvaal,
  id: 'demo',
  name: 'Demostad',
  colors: { ...korvaal.colors, action: '#660599', primary: '#00789b' },
  contactIds: ['demo'],
  widgetId: '5f3c8e70-22b9-4a6d-b1f4-0d7c96e8a513',
  app: {
    ios: 'id1000000003?l=nl',
    icon: 'https://mijn.example.org/web/pictures/demo.png',
    name: 'Demostad',
    isLive: false,
    android: 'org.example.mijncivalto.demo',
    iosAppId: 'org.example.mijncivalto.demo',
  },
  privacyPolicy: 'https://demo.example.org/privacy',
  localJobs: { url: '', label: '' },
  postalCodes: [9999],
  nisCodes: [49999],
  links: [],
  organisationCode: 'OVO990002',
  kboCode: '0999000202',
};

/** Has what Korvaal lacks: road reports, usage analytics, a smart map, elections and web services of its own. */
const lindemeer: TenantRecord = {
  ...korvaal,
  id: 'lindemeer',
  name: 'Lindemeer',
  colors: {
    action: '#238000',
    primary: '#003a72',
    statusBar: 'light',
    actionText: '#fff',
    primaryText: '#fff',
  },
  contactIds: ['lindemeer'],
  functionalServices: [...korvaal.functionalServices, 'slim-map', 'elections'],
  features: [...korvaal.features, 'collect-user-data', 'report-roads-traffic'],
  widgetId: 'c7e41d96-80f5-4b3a-9d62-3ea5f07b1c84',
  app: {
    ios: 'id1000000004?l=nl',
    icon: 'https://mijn.example.org/web/pictures/lindemeer.png',
    name: 'Lindemeer',
    isLive: true,
    android: 'org.example.lindemeer',
    iosAppId: 'org.example.lindemeer',
  },
  rssFeed: [
    { url: 'https://lindemeer.example.org/nieuws.rss', label: 'Alle nieuwsberichten', category: 'main' },
  ],
  privacyPolicy: 'https://lindemeer.example.org/privacy',
  localJobs: { url: 'https://lindemeer.example.org/vacatures', label: 'Werken bij Lindemeer' },
  postalCodes: [9997, 9998],
  nisCodes: [49002, 49003],
  links: [
    { url: 'https://lindemeer.example.org/zaal', type: 'RESERVATION', label: 'Zaal huren' },
    { url: 'https://lindemeer.example.org/winkel', type: 'WEBSHOP', label: 'Webwinkel' },
    { url: 'https://lindemeer.example.org/toerisme', type: 'TOURISM', label: 'Op bezoek in Lindemeer' },
  ],
  functionalCarouselTileSequence: ['Probleem melden', 'Afspraak bij het stadhuis', 'Afvalkalender'],
  organisationCode: 'OVO990003',
  kboCode: '0999000303',
  embeds: [
    {
      label: 'Afspraak bij het stadhuis',
      icon: 'calendar-check',
      url: 'https://mijn.example.org/web/diensten/afspraken?token={token}',
      client: 'lindemeer-afspraken',
      services: ['tiles', 'appointment', 'contact'],
    },
    {
      label: 'Stadspas',
      icon: 'credit-card',
      url: 'https://mijn.example.org/web/diensten/stadspas?token={token}',
      client: 'lindemeer-stadspas',
      services: ['wallet'],
    },
  ],
  translations: {
    common: {
      general: { functionalTile: { report: { value: 'Probleem melden', a11yLabel: 'Probleem melden' } } },
    },
  },
  slimMapUrl: 'https://mijn.example.org/web/slimme-kaart',
  themeLinks: [
    { url: 'https://lindemeer.example.org/sport', type: 'culture', label: 'Sporten in Lindemeer' },
  ],
  faqUrl: 'https://lindemeer.example.org/vragen',
};

const records = { korvaal, kestria, demo, lindemeer };

export type TenantId = keyof typeof records;

export const tenants: Record<string, TenantRecord> = records;
