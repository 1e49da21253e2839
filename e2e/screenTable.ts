// Every screen with what it takes to open it. Plain data, for both the browser tour and Jest.
import type { ScreenName } from '@/routes/params';

import { type TenantId, tenants } from '../local-backend/world/tenants.ts';
import { type NavigatorName, placements } from '../src/routes/navigators.ts';
import { appointments } from './samples/appointments.ts';
import { contact } from './samples/contact.ts';
import { debug } from './samples/debug.ts';
import { events } from './samples/events.ts';
import { home } from './samples/home.ts';
import { inbox } from './samples/inbox.ts';
import { library } from './samples/library.ts';
import { news } from './samples/news.ts';
import { onboarding } from './samples/onboarding.ts';
import { openFiles } from './samples/open-files.ts';
import { recycling } from './samples/recycling.ts';
import { report } from './samples/report.ts';
import { sport } from './samples/sport.ts';
import { themes } from './samples/themes.ts';
import type { TourOptions, Samples, Setup } from './samples/types.ts';
import { wallet } from './samples/wallet.ts';
import { webview } from './samples/webview.ts';

const samples: Samples<ScreenName> = {
  ...appointments,
  ...contact,
  ...debug,
  ...events,
  ...home,
  ...inbox,
  ...library,
  ...news,
  ...onboarding,
  ...openFiles,
  ...recycling,
  ...report,
  ...sport,
  ...themes,
  ...wallet,
  ...webview,
};

export type TourStop = Setup &
  TourOptions & {
    screen: ScreenName;
    /** The enclosing navigators, outermost first. */
    navigators: NavigatorName[];
    params?: object;
  };

/** Each screen once, in the first stack that has it. */
export const screenTable: TourStop[] = placements
  .filter(({ isNavigator }) => !isNavigator)
  .filter(({ name }, index, all) => all.findIndex((other) => other.name === name) === index)
  .map(({ name, parents }) => ({
    screen: name as ScreenName,
    navigators: parents,
    ...samples[name as ScreenName],
  }));

export const stopAt = (name: ScreenName) => screenTable.find(({ screen }) => screen === name)!;

const stackOf = ({ navigators }: TourStop) => navigators.at(-1) ?? 'root';

/** The table by stack. The onboarding stack only exists until the onboarding is completed. */
export const tours = [...new Set(screenTable.map(stackOf))].map((stack) => ({
  stack,
  isOnboarded: stack !== 'onboarding',
  stops: screenTable.filter((stop) => stackOf(stop) === stack),
}));

/** The stacks and screens that an edition has. */
export function toursOf(tenant: TenantId) {
  const features: Record<string, string> = {
    appointments: 'appointment',
    reports: 'report',
    'rdx-faq': 'report',
  };
  const has = ({ isMunicipal }: TourStop) => !isMunicipal || tenant !== 'kestria';
  return tours
    .filter(({ stack }) => !features[stack] || tenants[tenant]!.features.includes(features[stack]))
    .map((tour) => ({ ...tour, stops: tour.stops.filter(has) }));
}

/** The arguments of the root's `navigate` that open the screen. URLs in the params get the backend's `origin`. */
export function navigateArgs(stop: TourStop, origin: string): [name: string, params?: object] {
  const json = JSON.stringify(stop).replaceAll('https://mijn.example.org', origin);
  const { screen, navigators, params }: TourStop = JSON.parse(json);
  const [outermost, ...inner] = [...navigators, screen];
  return [outermost, inner.reduceRight((params, screen) => ({ screen, params }), params)];
}
