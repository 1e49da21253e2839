import type { Contact, ContactChannel, Slot } from '@/features/contact/api';

import { day } from '../clock.ts';
import { municipalities } from './addresses.ts';

const slot = (from: string, to: string, remark?: string): Slot => ({ from, to, remark });

/** The API starts the week on Sunday. */
const week = (weekdays: Slot[][], saturday: Slot[] = []) => [[], ...weekdays, saturday];
const everyWeekday = (...slots: Slot[]) => week(Array.from({ length: 5 }, () => slots));

const socials = (description: string, account: string): Contact['social'] => ({
  description,
  media: ['Facebook', 'Instagram', 'Linkedin', 'Youtube'].map((text) => {
    const icon = text.toLowerCase();
    return { description: icon, text, icon, url: `https://${icon}.example.org/${account}` };
  }),
});

export const regionalContact = (): Contact => ({
  key: 'kestria',
  name: 'Kestrische overheid',
  subject: 'Een vraag voor de overheid?',
  about: 'De voorlichters van 7368 helpen u graag verder.',
  channels: [
    {
      type: 'link-mobile',
      name: 'Bel gratis naar 7368',
      icon: 'call',
      url: 'tel:7368',
      availability: {
        hours: everyWeekday(slot('09:00', '19:00')),
        closedInformation: 'Elke werkdag van 9 tot 19 uur',
      },
    },
    {
      type: 'chat',
      name: 'Chat met ons',
      icon: 'chat',
      availability: {
        hours: Array.from({ length: 7 }, () => [slot('00:00', '23:59')]),
        openInformation: 'Een voorlichter staat voor u klaar',
        closedInformation: 'Momenteel niet beschikbaar',
      },
      openingHours: { isOpen: true, active: true },
    },
    {
      type: 'form',
      name: 'Stuur een e-mail',
      icon: 'mail',
      availability: { openInformation: 'U krijgt antwoord binnen 2 werkdagen' },
    },
    { type: 'link', name: 'Website', icon: 'screen', url: 'https://kestria.example.org' },
  ],
  social: socials('Blijf op de hoogte', 'kestria'),
});

export function municipalContacts(town: string): Contact[] {
  const postalCode = municipalities.find(({ name }) => name === town)?.postalCodes[0];
  const account = town.toLowerCase();
  const domain = `${account}.example.org`;
  const website = (name: string, path = ''): ContactChannel => ({
    type: 'link',
    name,
    icon: 'screen',
    url: `www.${domain}${path}`,
  });

  function place(
    key: string,
    name: string,
    street: string,
    extension: string,
    opening: ContactChannel['availability'],
  ) {
    const availability = {
      closedInformation: 'Nu gesloten',
      exceptionallyClosedInformation: 'Vandaag uitzonderlijk gesloten',
      ...opening,
    };
    const channels: ContactChannel[] = [
      { type: 'location', name, value: { address: `${street}\n${postalCode} ${town}` }, availability },
      { type: 'link-mobile', name: 'Telefoon', icon: 'call', url: `tel:+32255501${extension}`, availability },
      {
        type: 'link',
        name: 'E-mail',
        icon: 'mail',
        url: `mailto:${key}@${domain}`,
        information: 'Antwoord binnen 3 dagen',
      },
    ];
    return { key, name, channels };
  }

  const morning = slot('09:00', '12:00');
  const afternoon = slot('13:30', '16:00', 'Op afspraak');
  const townHall = place('gemeentehuis', 'Gemeentehuis', 'Markt 1', '00', {
    hours: week([
      [morning, afternoon],
      [morning, slot('16:00', '19:30', 'Avondloket')],
      [morning, afternoon],
      [morning],
      [morning],
    ]),
    remark: 'Het snelloket helpt u zonder afspraak.',
    exceptions: [
      { date: day(12), information: 'Vormingsdag van het personeel' },
      { date: day(33), information: 'Jaarmarkt', hours: [slot('09:00', '11:00', 'enkel het snelloket')] },
    ],
  });

  return [
    {
      ...townHall,
      channels: [...townHall.channels, website(`Website van ${town}`), website('Digitaal loket', '/loket')],
      social: socials(`Volg ${town}`, account),
    },
    place('sociaalhuis', 'Sociaal Huis & OCMW', 'Kerkstraat 7', '20', {
      hours: everyWeekday(slot('08:30', '12:30')),
    }),
    place('bibliotheek', 'Bibliotheek', 'Schoolstraat 12', '40', {
      hours: week(
        [
          [],
          [slot('14:00', '20:00')],
          [slot('10:00', '18:00')],
          [slot('14:00', '20:00')],
          [slot('14:00', '18:00')],
        ],
        [slot('10:00', '16:00')],
      ),
    }),
    place('recyclagepark', 'Recyclagepark', 'Molenstraat 48', '60', {
      hours: week(
        [[], ...Array.from({ length: 4 }, () => [slot('10:00', '17:30')])],
        [slot('08:30', '16:00')],
      ),
      remark: 'Breng uw identiteitskaart mee.',
    }),
  ];
}
