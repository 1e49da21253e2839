// No runtime imports here: the browser tests load this file in plain Node.
import type { RouteName } from './routes';

const requests = ['open-files-overview', 'new-request', 'new-request-detail', 'attest-overview'] as const;
const webPages = ['webview', 'webview-service-request', 'webview-embed-sdk', 'pdf'] as const;

/** The routes of the root stack. */
const rootRoutes = ['user', 'onboarding', 'appointments', 'reports', 'unsupported-path'] as const;

/** Each navigator below the root, by the name of the route that renders it, with its routes. It opens on the first. */
export const navigators = {
  user: ['overview-navigation', 'inbox', 'wallet', 'contact', 'profile'],
  'overview-navigation': [
    'main-overview',
    ...requests,
    'contact-sharing',
    'lumex-theme-overview',
    'lumex-theme-detail',
    'slim-map',
    'news-overview',
    'news-detail',
    'local-news-detail',
    'news-preferences',
    'events-overview',
    'events-detail',
    'events-preferences',
    'admissions-overview',
    'contact',
    'address',
    'overview-address',
    'change-address',
    'offline',
    'job-vacancies-overview',
    'job-preferences',
    ...webPages,
    'library',
    'sport',
    'recycling',
  ],
  inbox: ['inbox-overview', 'inbox-detail', 'ebox-detail', 'webview', 'pdf'],
  wallet: [
    'wallet-overview',
    'wallet-attests-overview',
    'wallet-digital-wallet-overview',
    'wallet-digital-wallet-camera',
    'wallet-digital-wallet-card-editor',
    'wallet-digital-wallet-card-detail',
    'wallet-documents-overview',
    'wallet-documents-camera',
    'wallet-documents-detail',
    'wallet-media',
    'uitpas-detail',
    'wallet-pdf-viewer',
    'webview-embed-sdk',
    'contact-sharing',
  ],
  contact: [
    'contact-overview',
    'contact-kestrian',
    'contact-detail',
    'contact-form',
    'chat',
    'webview-embed-sdk',
    'pdf',
  ],
  profile: [
    'profile-overview',
    'profile-address',
    'profile-collect-user-data',
    'profile-ebox',
    'profile-notifications',
    'profile-biometrics',
    'profile-connections',
    'change-address',
    'debug',
    'library',
    ...requests,
    ...webPages,
    'contact-sharing',
  ],
  library: ['library-overview', 'library-memberships', 'full-library-list', 'library-not-connected'],
  sport: [
    'sport-overview',
    'sports-overview',
    'sport-branch-view',
    'sport-detail',
    'sport-clubs-overview',
    'sport-club-detail',
    'sport-locations-overview',
    'sport-location-detail',
    'sport-location-clubs',
    'sport-domain-detail',
  ],
  recycling: ['recycling-overview', 'recycling-detail'],
  onboarding: [
    'first-use',
    'unauthorized',
    'onboarding-notifications',
    'collect-user-data',
    'service-vouchers',
    'kestrian-local-app-available',
    'address-check-entry',
    'change-address',
  ],
  appointments: ['step-one', 'step-two', 'step-three', 'step-four', 'step-five', 'step-six'],
  reports: [
    'report-main-category',
    'report-sub-category',
    'report-detail',
    'report-personal-details',
    'report-overview',
    'rdx-location',
    'rdx-details',
    'rdx-personal-details',
    'rdx-overview',
    'rdx-faq',
  ],
  'rdx-faq': ['rdx-faq-overview', 'rdx-faq-theme-overview', 'rdx-faq-article'],
} as const satisfies { [Name in RouteName]?: readonly RouteName[] };

export type NavigatorName = keyof typeof navigators;
export type RoutesOf<Name extends NavigatorName> = (typeof navigators)[Name][number];
export type TabName = RoutesOf<'user'>;

export const isBottomTabName = (name: string): name is TabName => navigators.user.some((tab) => tab === name);

/** A route with the navigators that enclose it, outermost first. */
export type Placement = { name: RouteName; parents: NavigatorName[]; isNavigator: boolean };

function place(names: readonly RouteName[], parents: NavigatorName[]): Placement[] {
  // "contact" names both a tab and a plain screen of the home stack.
  const isNavigator = (name: RouteName): name is NavigatorName =>
    name in navigators && (name !== 'contact' || parents.at(-1) === 'user');
  return [
    ...names.map((name) => ({ name, parents, isNavigator: isNavigator(name) })),
    ...names.filter(isNavigator).flatMap((name) => place(navigators[name], [...parents, name])),
  ];
}

/** Every place where a route is registered. Of a route's placements, the first is its default. */
export const placements = place(rootRoutes, []);
