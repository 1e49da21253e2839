/*
 * Builds sample documents and notifications for a digital inbox. The two sample lists are
 * functions, so their dates are worked out from the clock on each call and keep their distance
 * from the current day. Small builders supply the shared fields, and each entry adds what makes it
 * different. The lists are linked by id: the first notification names the tax document in its
 * eboxId, so renaming that document means changing both. A list can then go through the resizing
 * helper at the end, which gives the extra items new ids, titles and dates.
 */
import type { EboxItem, EboxPaymentInfo, InboxNotification } from '@/features/inbox/records';

import { day, dayAt, now } from '../clock.ts';
import { withSize } from '../paging.ts';

/**
 * Has no trailing slash, so the templates that use it start their own part with one.
 */
const web = 'https://mijn.example.org/web';

const municipality = {
  name: 'Gemeente Korvaal',
  url: 'https://korvaal.example.org',
  phone: '09 000 01 00',
  email: 'info@korvaal.example.org',
};
const taxOffice = {
  name: 'Kestrische Belastingdienst',
  url: 'https://belastingen.example.org',
  phone: '7368',
  email: 'vragen@belastingen.example.org',
  logoUrl: 'ebox/logo',
};
/**
 * Notifications carry the address as website, while documents use url. The spread leaves url in
 * place, so the sender holds both.
 */
const sender = { ...municipality, website: municipality.url };

/**
 * Ids come from the position, and the first title becomes the main content. For 'vergunning' with
 * two titles this gives 'vergunning-0' as the main one and 'vergunning-1' beside it. Changing the
 * order of the titles therefore changes which one is main.
 */
const attachments = (id: string, ...titles: string[]) =>
  titles.map((title, index) => ({ id: `${id}-${index}`, title, mainContent: index === 0 }));

/**
 * The id has to be that of the document itself, because both status paths are built from it. A
 * negative number of days gives a due date in the past, as -10 does for 'opvang'. The amount is
 * passed on as given, number or text. There is no payment link here; a document that has one
 * spreads this result and adds it.
 */
const payment = (
  id: string,
  totalAmount: number | string,
  vatAmount: number,
  days: number,
): EboxPaymentInfo => ({
  totalAmount,
  vatAmount,
  expirationDate: day(days),
  iban: 'BE68539007547034',
  bic: 'KESTBEBB',
  message: '+++090/9337/55493+++',
  paymentStatus: {
    markedAsPaid: false,
    markAsPaidUrl: `/documents/${id}/status?paid=true`,
    markToPayUrl: `/documents/${id}/status?paid=false`,
  },
});

/**
 * Runs from newest to oldest: 1, 6, 40 and 400 days ago. Between them the entries cover an open
 * payment with a link, registered mail that expires in 12 days, a read invoice past its due date
 * with its total as text, and a document without any payment. Keep these differences when editing,
 * since each is the only example of its case.
 */
export const sampleDocuments = (): EboxItem[] => [
  {
    id: 'verkeersbelasting',
    subject: 'Aanslagbiljet verkeersbelasting',
    receivedAt: dayAt(-1, '08:15'),
    expiresAt: day(365),
    read: false,
    application: taxOffice,
    organisation: { name: 'Kestrische overheid' },
    attachments: attachments('verkeersbelasting', 'Aanslagbiljet', 'Toelichting bij de berekening'),
    paymentInfo: { ...payment('verkeersbelasting', 248.5, 0, 45), paymentLink: `${web}/betalen` },
  },
  {
    id: 'vergunning',
    subject: 'Beslissing over uw omgevingsvergunning',
    receivedAt: dayAt(-6, '14:02'),
    expiresAt: day(12),
    read: false,
    registeredMail: true,
    organisation: municipality,
    attachments: attachments('vergunning', 'Beslissing van het college', 'Goedgekeurd plan'),
  },
  {
    id: 'opvang',
    subject: 'Factuur buitenschoolse opvang',
    receivedAt: dayAt(-40, '10:30'),
    read: true,
    organisation: municipality,
    attachments: attachments('opvang', 'Factuur'),
    paymentInfo: payment('opvang', '63', 3.57, -10),
  },
  {
    id: 'pensioen',
    subject: 'Uw jaarlijks pensioenoverzicht',
    receivedAt: dayAt(-400, '09:00'),
    read: true,
    organisation: { name: 'Pensioendienst' },
    attachments: attachments('pensioen', 'Pensioenoverzicht'),
  },
];

/**
 * Object.entries keeps the order in which text keys were written, so the pairs come out in the
 * order of the literal.
 */
const pairs = (values: Record<string, string>) =>
  Object.entries(values).map(([key, value]) => ({ key, value }));

/**
 * The given fields are spread last and so win over every default above them. The merge is shallow:
 * a supplier passed in replaces the whole default object. The age is a positive number that is
 * negated here, so 8 means eight days back.
 */
const notification = (
  id: string,
  daysAgo: number,
  code: string,
  fields: Partial<InboxNotification> & { title: string },
): InboxNotification => ({
  id,
  date: dayAt(-daysAgo, '08:20'),
  isRead: true,
  type: 'notification',
  category: { code },
  registeredMail: false,
  supplier: { name: 'CIVALTO' },
  sender,
  keyValuePairs: [],
  ...fields,
});

/**
 * Takes signed days, unlike the builder above: the passport entry passes 8 there and -8 here to
 * name the same day in its text.
 */
const inWords = (days: number) => new Date(day(days)).toLocaleDateString('nl-BE', { dateStyle: 'long' });

/**
 * Listed from newest to oldest. The three reports in the middle are written in the order in which
 * they happen, with ages 30, 26 and 22 days from 30 - index * 4, so they are reversed to fit
 * between the entries of 15 and 45 days. They share one threadId, which marks them as steps of a
 * single case.
 */
export const sampleNotifications = (): InboxNotification[] => [
  notification('nieuw-document', 1, 'NieuwEboxBericht', {
    title: 'Nieuw document in uw eBox',
    description: 'De Kestrische Belastingdienst stuurde u een aanslagbiljet.',
    isRead: false,
    type: 'eBox',
    eboxId: 'verkeersbelasting',
  }),
  notification('renovatiepremie', 2, 'DossierGerelateerdBerichtActieNodig', {
    title: 'Uw aanvraag is nog niet volledig',
    description: 'Bezorg ons de facturen voor uw renovatiepremie.',
    expiryDate: day(14),
    isRead: false,
    type: 'fyler',
    supplier: { name: 'FYLER' },
    threadId: 'renovatiepremie',
  }),
  notification('identiteitskaart', 4, 'VervaldagBericht', {
    title: 'Uw identiteitskaart vervalt binnenkort',
    description: 'Vraag tijdig een nieuwe kaart aan.',
    expiryDate: day(60),
    isRead: false,
    type: 'vervaldagBericht',
    keyValuePairs: pairs({
      ArtikelNaam: 'identiteitskaart',
      Vervaldatum: day(60),
      BegeleidendeInfo: 'Breng uw huidige kaart en een recente pasfoto mee naar het gemeentehuis.',
      DocumentLinkUri: `${web}/identiteitskaart`,
      ExterneLinkNaam: 'Maak een afspraak',
    }),
  }),
  notification('reispas', 8, 'VrijeNotificatie', {
    title: 'Uw reispas ligt klaar',
    description: 'Dienst Burgerzaken',
    keyValuePairs: pairs({
      Titel: 'Haal uw reispas af',
      Body: '<p>U kunt uw reispas <strong>zonder afspraak</strong> afhalen aan het snelloket. Breng uw oude reispas mee.</p>',
      NotificatieDatum: inWords(-8),
      DocumentLinkUri: `${web}/openingsuren`,
      ExterneLinkNaam: 'Bekijk de openingsuren',
    }),
  }),
  notification('schooltoeslag', 15, 'VrijeNotificatie', {
    title: 'Uw schooltoeslag is toegekend',
    description: 'Bekijk de berekening.',
    registeredMail: true,
    webviewDetailUrl: `${web}/app/schooltoeslag`,
  }),
  ...(
    [
      ['Melder', 'We hebben uw melding ontvangen'],
      ['Behandelaar', 'Uw melding is in behandeling'],
      ['Bronhouder', 'Uw gegevens zijn verbeterd'],
    ] as const
  )
    .map(([role, title], index) =>
      notification(`melding-${role.toLowerCase()}`, 30 - index * 4, `Terugmelding${role}`, {
        title,
        description: 'Over een fout in uw diplomagegevens',
        type: 'melding',
        threadId: 'diploma',
      }),
    )
    .reverse(),
  notification('waterleiding', 45, 'InformatiefBericht', {
    title: 'Werken aan de waterleiding',
    description: 'In uw straat is er volgende week dinsdag van 9 tot 12 uur geen water.',
  }),
  notification('nieuws', 90, 'InformatiefBerichtAlgemeenNieuwsbericht', {
    title: 'Nieuw in Mijn Civalto',
    description: 'Bewaar voortaan uw kaarten en attesten in de app.',
  }),
  notification('welkom', 400, 'MijnCivaltoWelkomstbericht', {
    title: 'Welkom bij Mijn Civalto',
    description: 'Ontdek wat u hier allemaal kunt regelen.',
  }),
];

/**
 * Counts in blocks of exactly 24 hours and returns a UTC timestamp. The copies made below pass 400
 * + row, so row 5 is dated 405 days back, behind the oldest sample at 400. The caller names the
 * date field because documents use receivedAt and notifications use date.
 */
const daysAgo = (days: number) => new Date(now().getTime() - days * 24 * 60 * 60 * 1000).toISOString();

/** Cuts a list to `size`, or fills it up with older copies of its items. */
export const resized = <Item extends { id: string; title?: string }>(
  items: Item[],
  dateField: keyof Item,
  size?: number,
) =>
  withSize(items, size, (item, row) => ({
    ...item,
    id: `${item.id}.${row}`,
    title: `${item.title} (${row})`,
    [dateField]: daysAgo(400 + row),
  }));
