/*
 * Describes public services and expands them into one request per provider. A product is written
 * once with all its providers, and the flattening step near the end gives each provider its own
 * request while the texts and links stay the same. A separate lookup finds product ids by theme,
 * which the requests themselves do not carry.
 */
import type { ServiceRequest } from '@/features/open-files/api';

/**
 * Gives all three links for a product whose form can be embedded. The name is the last part of
 * each address.
 */
const form = (name: string) => ({
  embed: `https://formulieren.example.org/${name}`,
  fallback: `https://www.example.org/aanvragen/${name}`,
  moreInfo: `https://www.example.org/producten/${name}`,
});
/**
 * For products with a page elsewhere: without embed or moreInfo, the fallback is the only link.
 */
const outsidePage = (name: string) => ({ fallback: `https://www.example.org/aanvragen/${name}` });

type Product = Pick<ServiceRequest, 'productId' | 'title' | 'description' | 'links'> & {
  /**
   * Kept for the lookup by theme only; it is removed before a request is built.
   */
  theme: string;
  /** A regional agency, or one entry per municipality with its NIS codes. */
  providers: Record<string, string[]>;
};

/**
 * These are objects with a single key, so a product can use one as it is or spread several
 * together. The spread copies the key but not the array, so products share the same code lists; do
 * not change them in place.
 */
const korvaal = { 'Gemeente Korvaal': ['49001'] };
const lindemeer = { 'Stad Lindemeer': ['49002', '49003'] };
const demostad = { 'Stad Demostad': ['49999'] };

/**
 * The entries vary in links and providers. The care budget has only moreInfo, and the agencies
 * have an empty list of codes, while municipalities have one or two.
 */
const products: Product[] = [
  {
    productId: 'P1001',
    theme: 'T03',
    title: 'Parkeerkaart voor bewoners',
    description:
      '<p>Met een bewonerskaart parkeert u gratis in de blauwe zone van uw buurt. De kaart is twee jaar geldig.</p><p><strong>Wat hebt u nodig?</strong></p><ul><li>het inschrijvingsbewijs van uw wagen</li><li>bij een bedrijfswagen: een verklaring van uw werkgever</li></ul>',
    links: form('parkeerkaart'),
    providers: { ...korvaal, ...lindemeer, ...demostad },
  },
  {
    productId: 'P1010',
    theme: 'T01',
    title: 'Adreswijziging doorgeven',
    description:
      '<p>Geef uw nieuwe adres door binnen acht werkdagen na uw verhuizing. De wijkagent komt daarna langs.</p>',
    links: form('adreswijziging'),
    providers: { ...korvaal, ...lindemeer },
  },
  {
    productId: 'P1011',
    theme: 'T02',
    title: 'Renovatiepremie',
    description:
      '<p>Isoleert u uw dak of vervangt u uw ramen? Vraag de premie aan binnen twee jaar na de eindfactuur.</p>',
    links: form('renovatiepremie'),
    providers: { 'Agentschap Wonen': [] },
  },
  {
    productId: 'P1012',
    theme: 'T05',
    title: 'Studietoelage hoger onderwijs',
    description:
      '<p>Een toelage helpt om de kosten van een studie te dragen. Het bedrag hangt af van uw gezinsinkomen.</p>',
    links: outsidePage('studietoelage'),
    providers: { 'Departement Onderwijs': [] },
  },
  {
    productId: 'P1013',
    theme: 'T07',
    title: 'Zorgbudget voor ouderen',
    description:
      '<p>U hoeft niets aan te vragen: uw zorgkas onderzoekt zelf of u recht hebt op het zorgbudget.</p>',
    links: { moreInfo: 'https://www.example.org/producten/zorgbudget' },
    providers: { 'Agentschap Zorg': [] },
  },
  {
    productId: 'P1014',
    theme: 'T06',
    title: 'Straatfeest organiseren',
    description: '<p>Vraag minstens zes weken vooraf toelating om uw straat een dag af te sluiten.</p>',
    links: form('straatfeest'),
    providers: korvaal,
  },
  {
    productId: 'P1015',
    theme: 'T02',
    title: 'Premie voor een regenwaterput',
    description:
      '<p>Plaatst u een regenwaterput bij een bestaande woning, dan krijgt u tot 500 euro terug.</p>',
    links: outsidePage('regenwaterput'),
    providers: lindemeer,
  },
  {
    productId: 'P1016',
    theme: 'T04',
    title: 'Loopbaancheque',
    description: '<p>Met een loopbaancheque volgt u vier uur begeleiding bij een erkend loopbaancentrum.</p>',
    links: form('loopbaancheque'),
    providers: { 'Departement Werk': [] },
  },
];

/**
 * Taking theme and providers out of the product keeps them out of the result. The number in the id
 * follows the order of the provider keys, so P1001 becomes P1001-1 for Korvaal, P1001-2 for
 * Lindemeer and P1001-3 for Demostad. Changing that order moves the ids to other providers. The
 * productId stays the same across them.
 */
export const serviceRequests = products.flatMap(({ theme: _theme, providers, ...product }) =>
  Object.entries(providers).map(([provider, nisCodes], index): ServiceRequest => ({
    ...product,
    id: `${product.productId}-${index + 1}`,
    provider,
    nisCodes,
  })),
);

/**
 * A product that does not match yields an empty array, which flatMap drops. 'T02' gives P1011 and
 * P1015, and an unknown code gives an empty list. Products count once here, however many providers
 * they have.
 */
export const productIdsOf = (themeCode: string) =>
  products.flatMap(({ theme, productId }) => (theme === themeCode && productId) || []);
