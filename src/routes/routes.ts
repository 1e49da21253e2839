/*
 * Holds the app's route names, groups them for use in code, and maps link paths to them.
 * `screenNames` is the source: its keys form `RouteName`, and `group` accepts only those as
 * values, so a new route starts there. The link side is separate. `linkPaths` repeats the route
 * strings as nested keys, `DeepLinkPaths` hands them to React Navigation, and `LinkedRoute` is
 * computed from the same object. The keys of `linkPaths` aren't compared with `RouteName` here, so
 * a renamed route must be changed in both places.
 */
import type { PathConfigMap } from '@react-navigation/native';

// Route names and link paths. `navigators.ts` says which navigator has a route, `params/` what a screen takes.

/** Every route of the app, with its screen name in analytics. */
export const screenNames = {
  user: 'gebruiker',
  onboarding: 'introductie',
  appointments: 'afspraak',
  reports: 'melding',
  'overview-navigation': 'overzicht',
  inbox: 'brievenbus',
  wallet: 'wallet',
  contact: 'contact',
  profile: 'profiel',
  webview: 'webview',
  'webview-service-request': 'webview-dienstaanvraag',
  'contact-sharing': 'contact-delen',
  'webview-embed-sdk': 'webview-extern',
  'unsupported-path': 'ongeldig-pad',
  pdf: 'pdf',
  'attest-overview': 'attesten-overzicht',
  'open-files-overview': 'attesten-openstaande-dossiers',
  'new-request': 'aanvraag-nieuw',
  'new-request-detail': 'aanvraag-nieuw-detail',
  'main-overview': 'hoofdoverzicht',
  'lumex-theme-overview': 'productcatalogus-themas',
  'lumex-theme-detail': 'productcatalogus-thema-detail',
  'news-overview': 'nieuws-overzicht',
  'events-overview': 'evenementen-overzicht',
  'events-detail': 'evenementen-detail',
  'news-detail': 'nieuws-detail',
  'news-preferences': 'nieuws-voorkeuren',
  'local-news-detail': 'lokaal-nieuws-detail',
  'admissions-overview': 'toelatingen-overzicht',
  recycling: 'afvalkalender',
  address: 'adres',
  offline: 'offline',
  'overview-address': 'adres-overzicht',
  'change-address': 'adres-aanpassing',
  library: 'bibliotheek',
  'events-preferences': 'evenementen-voorkeuren',
  'recycling-notifications': 'afvalkalender-notificaties',
  'slim-map': 'slimme-kaart',
  'job-vacancies-overview': 'vacature-overzicht',
  'job-preferences': 'vacature-voorkeuren',
  sport: 'sport',
  'step-one': 'afspraak-stap-een',
  'step-two': 'afspraak-stap-twee',
  'step-three': 'afspraak-stap-drie',
  'step-four': 'afspraak-stap-vier',
  'step-five': 'afspraak-stap-vijf',
  'step-six': 'afspraak-stap-zes',
  'inbox-overview': 'brievenbus-overzicht',
  'ebox-detail': 'brievenbus-ebox-detail',
  'inbox-detail': 'brievenbus-bericht-detail',
  'contact-overview': 'contact-overzicht',
  'contact-kestrian': 'contact-kestria',
  'contact-detail': 'contact-detail',
  'contact-form': 'contact-formulier',
  chat: 'chat',
  'first-use': 'onboarding-eerste-gebruik',
  'collect-user-data': 'onboarding-gegevens-verzamelen',
  'service-vouchers': 'onboarding-diensten-cheques',
  'kestrian-local-app-available': 'onboarding-lokale-app-beschikbaar',
  'address-check-confirm': 'adres-bevestigen',
  'address-check-entry': 'adres-invoeren',
  unauthorized: 'geen-toegang',
  'onboarding-notifications': 'onboarding-introductie-notificaties',
  'wallet-overview': 'wallet-overzicht',
  'wallet-attests-overview': 'wallet-attesten-overzicht',
  'wallet-digital-wallet-overview': 'wallet-digitaal-overzicht',
  'wallet-digital-wallet-card-editor': 'wallet-kaart-editor',
  'wallet-documents-overview': 'wallet-documenten-overzicht',
  'wallet-pdf-viewer': 'wallet-pdf-viewer',
  'wallet-digital-wallet-camera': 'wallet-camera',
  'wallet-media': 'wallet-media',
  'wallet-documents-camera': 'wallet-documenten-camera',
  'wallet-documents-detail': 'wallet-documenten-detail',
  'wallet-digital-wallet-card-detail': 'wallet-kaart-detail',
  'uitpas-detail': 'wallet-uitpas-detail',
  'report-main-category': 'melding-categorie',
  'report-sub-category': 'melding-subcategorie',
  'report-detail': 'melding-detail',
  'report-personal-details': 'melding-persoonsgegevens',
  'report-overview': 'meldingen-overzicht',
  'rdx-location': 'rdx-locatie',
  'rdx-details': 'rdx-details',
  'rdx-personal-details': 'rdx-persoonsgegevens',
  'rdx-overview': 'rdx-overzicht',
  'rdx-faq': 'rdx-faq',
  'rdx-faq-overview': 'rdx-faq-overzicht',
  'rdx-faq-theme-overview': 'rdx-faq-thema-overzicht',
  'rdx-faq-article': 'rdx-faq-artikel',
  'profile-overview': 'profiel-overzicht',
  'profile-address': 'profiel-adres',
  'profile-biometrics': 'profiel-biometrie',
  'profile-collect-user-data': 'profiel-gegevens',
  'profile-ebox': 'profiel-ebox',
  'profile-notifications': 'profiel-notificaties',
  'profile-connections': 'profiel-verbindingen',
  debug: 'debug',
  'recycling-overview': 'afvalkalender-overzicht',
  'recycling-detail': 'afvalkalender-detail',
  'library-not-connected': 'bibliotheek-niet-verbonden',
  'library-memberships': 'bibliotheek-lidmaatschappen',
  'library-overview': 'bibliotheek-overzicht',
  'full-library-list': 'bibliotheek-lijst',
  'sport-overview': 'sport-overzicht',
  'sports-overview': 'sport-sporten-overzicht',
  'sport-branch-view': 'sport-tak-weergave',
  'sport-detail': 'sport-detail',
  'sport-clubs-overview': 'sportclubs-overzicht',
  'sport-club-detail': 'sport-club-detail',
  'sport-locations-overview': 'sport-locaties-overzicht',
  'sport-location-detail': 'sport-locatie-detail',
  'sport-location-clubs': 'sport-locatie-clubs',
  'sport-domain-detail': 'sport-domein-detail',
} as const;

/**
 * The union of the keys above. Code that takes a `RouteName` rejects a misspelled route at compile
 * time, and each member is sure to have an analytics name.
 */
export type RouteName = keyof typeof screenNames;

/**
 * Returns its argument unchanged; the work is done by the type parameter. Its constraint rejects a
 * value that isn't a route, and also keeps each value's literal type, so `BaseRoutes.user` has the
 * type 'user' and not string. A plain annotation with `Record<string, RouteName>` would lose both
 * the keys and the exact values.
 */
const group = <Group extends Record<string, RouteName>>(routes: Group) => routes;

/**
 * The value of `user` is also the outermost key in `linkPaths` and the initial route in
 * `DeepLinkPaths`. The other three have no link path, so a link can't open them.
 */
export const BaseRoutes = group({
  user: 'user',
  onboarding: 'onboarding',
  appointments: 'appointments',
  reports: 'reports',
});

/**
 * These five values are the keys directly below `user` in `linkPaths`. Four of them put a prefix
 * before the paths of their screens, such as 'brievenbus' for `inbox`. The screens of
 * 'overview-navigation' have no prefix, so 'home' is a complete path.
 */
export const BottomTabRoutes = group({
  overviewNavigation: 'overview-navigation',
  inbox: 'inbox',
  wallet: 'wallet',
  contact: 'contact',
  profile: 'profile',
});

/**
 * Routes that aren't tied to one place: `linkPaths` has 'webview' below the overview,
 * 'contact-sharing' below the profile and 'unsupported-path' at the root. Property names can
 * differ from the route by more than their case, as `attestsOverview` does from 'attest-overview',
 * so one can't be computed from the other.
 */
export const CommonRoutes = group({
  webview: 'webview',
  webviewServiceRequest: 'webview-service-request',
  contactSharing: 'contact-sharing',
  webviewEmbedSdk: 'webview-embed-sdk',
  unsupportedPath: 'unsupported-path',
  pdf: 'pdf',
  attestsOverview: 'attest-overview',
  openFilesOverview: 'open-files-overview',
  newRequest: 'new-request',
  newRequestDetail: 'new-request-detail',
});

/**
 * The value 'contact' is also a tab in `BottomTabRoutes`. React Navigation looks for a name in the
 * current navigator before its parents, so where such a shared name leads depends on where the
 * navigation starts. Both uses also share one analytics name.
 */
export const OverviewRoutes = group({
  mainOverview: 'main-overview',
  lumexThemeOverview: 'lumex-theme-overview',
  lumexThemeDetail: 'lumex-theme-detail',
  newsOverview: 'news-overview',
  eventsOverview: 'events-overview',
  eventsDetail: 'events-detail',
  newsDetail: 'news-detail',
  newsPreferences: 'news-preferences',
  localNewsDetail: 'local-news-detail',
  admissionsOverview: 'admissions-overview',
  contact: 'contact',
  recycling: 'recycling',
  address: 'address',
  offline: 'offline',
  overviewAddress: 'overview-address',
  changeAddress: 'change-address',
  library: 'library',
  eventsPreferences: 'events-preferences',
  recyclingNotifications: 'recycling-notifications',
  slimMap: 'slim-map',
  jobVacanciesOverview: 'job-vacancies-overview',
  jobPreferences: 'job-preferences',
  sport: 'sport',
});

/**
 * The names are short but must be unique in the whole app, because `screenNames` holds one
 * analytics name per key. Another flow that reused 'step-one' would be counted as
 * 'afspraak-stap-een'.
 */
export const AppointmentRoutes = group({
  stepOne: 'step-one',
  stepTwo: 'step-two',
  stepThree: 'step-three',
  stepFour: 'step-four',
  stepFive: 'step-five',
  stepSix: 'step-six',
});

/**
 * Only the overview has a link path. 'brievenbus/ebox' opens it at the second page, whereas the
 * two detail screens can be reached only from within the app.
 */
export const InboxRoutes = group({
  inboxOverview: 'inbox-overview',
  eBoxDetail: 'ebox-detail',
  inboxDetail: 'inbox-detail',
});

/**
 * Links open only the overview. It takes unmatched paths below 'contact' too, so 'contact/chat'
 * shows the overview and not the `chat` route.
 */
export const ContactRoutes = group({
  contactOverview: 'contact-overview',
  contactKestrianOverview: 'contact-kestrian',
  contactDetail: 'contact-detail',
  contactForm: 'contact-form',
  chat: 'chat',
});

/**
 * 'change-address' also occurs in `OverviewRoutes` and `ProfileRoutes`. The link path
 * 'profiel/adres' opens the one below the profile, not the one in this group.
 */
export const OnboardingRoutes = group({
  firstUse: 'first-use',
  collectUserData: 'collect-user-data',
  serviceVouchers: 'service-vouchers',
  localAppAvailable: 'kestrian-local-app-available',
  addressCheckConfirm: 'address-check-confirm',
  addressCheckEntry: 'address-check-entry',
  changeAddress: 'change-address',
  unauthorized: 'unauthorized',
  onboardingNotifications: 'onboarding-notifications',
});

/**
 * The route 'uitpas-detail' lacks the prefix that the others have, though its analytics name does
 * start with 'wallet-'. Code that recognises wallet screens by the prefix of their route would
 * miss it.
 */
export const WalletRoutes = group({
  walletOverview: 'wallet-overview',
  walletAttestsOverview: 'wallet-attests-overview',
  walletDigitalWalletOverview: 'wallet-digital-wallet-overview',
  walletDigitalWalletCardEditor: 'wallet-digital-wallet-card-editor',
  walletDocumentsOverview: 'wallet-documents-overview',
  walletPdfViewer: 'wallet-pdf-viewer',
  walletDigitalWalletCamera: 'wallet-digital-wallet-camera',
  walletMedia: 'wallet-media',
  walletDocumentsCamera: 'wallet-documents-camera',
  walletDocumentsDetail: 'wallet-documents-detail',
  walletDigitalWalletCardDetail: 'wallet-digital-wallet-card-detail',
  uitpasDetail: 'uitpas-detail',
});

/**
 * Two series of steps, 'report-' and 'rdx-', with separate routes for similar steps, so that
 * analytics can tell them apart: 'melding-persoonsgegevens' and 'rdx-persoonsgegevens'. Neither
 * series has a link path.
 */
export const ReportRoutes = group({
  reportMainCategory: 'report-main-category',
  reportSubCategory: 'report-sub-category',
  reportDetail: 'report-detail',
  reportPersonalDetails: 'report-personal-details',
  reportOverview: 'report-overview',
  rdxLocation: 'rdx-location',
  rdxDetails: 'rdx-details',
  rdxPersonalDetails: 'rdx-personal-details',
  rdxOverview: 'rdx-overview',
  rdxFaq: 'rdx-faq',
  rdxFaqOverview: 'rdx-faq-overview',
  rdxFaqThemeOverview: 'rdx-faq-theme-overview',
  rdxFaqArticle: 'rdx-faq-article',
});

/**
 * Some property names recur in other groups with another value. `profile` is 'profile-overview'
 * here but the tab 'profile' in `BottomTabRoutes`, and `collectUserData` is 'collect-user-data' in
 * `OnboardingRoutes`. Spreading such groups into one object would silently drop one of the two
 * routes.
 */
export const ProfileRoutes = group({
  profile: 'profile-overview',
  profileAddress: 'profile-address',
  changeAddress: 'change-address',
  profileBiometrics: 'profile-biometrics',
  collectUserData: 'profile-collect-user-data',
  ebox: 'profile-ebox',
  notifications: 'profile-notifications',
  connections: 'profile-connections',
  library: 'library',
  debug: 'debug',
});

/**
 * A link opens the overview either as 'recycling-overview/2025-05-05', with `overviewDate` in the
 * params, or as plain 'recycling', without it. The screen must therefore cope with a missing date.
 */
export const RecyclingRoutes = group({
  recyclingOverview: 'recycling-overview',
  recyclingDetail: 'recycling-detail',
});

/**
 * 'library-not-connected' has two link paths. 'library/redirect' opens it below the overview tab,
 * with 'library-overview' underneath for the back button. 'profile/connections/library/redirect'
 * opens it below the profile tab, where `exact` keeps the prefix 'profiel' out of the path.
 */
export const LibraryRoutes = group({
  libraryNotConnected: 'library-not-connected',
  libraryMemberships: 'library-memberships',
  libraryOverview: 'library-overview',
  fullLibraryList: 'full-library-list',
});

/**
 * 'sport-overview' and 'sports-overview' differ by one letter and are both valid routes, so the
 * compiler won't notice a mix-up. Their analytics names are 'sport-overzicht' and
 * 'sport-sporten-overzicht'.
 */
export const SportRoutes = group({
  sportOverview: 'sport-overview',
  sportsOverview: 'sports-overview',
  sportBranchView: 'sport-branch-view',
  sportDetail: 'sport-detail',
  sportClubsOverview: 'sport-clubs-overview',
  sportClubDetail: 'sport-club-detail',
  sportLocationsOverview: 'sport-locations-overview',
  sportLocationDetail: 'sport-location-detail',
  sportLocationClubs: 'sport-location-clubs',
  sportDomainDetail: 'sport-domain-detail',
});

/** The pages of the inbox, in their order. */
export const InboxTabs = { notifications: 0, eBox: 1 } as const;
/**
 * The type 0 | 1, under the same name as the object, so that one import serves both as value and
 * as type.
 */
export type InboxTabs = (typeof InboxTabs)[keyof typeof InboxTabs];

/** Matches the tab's own path and every path below it that no other route matches. */
const anyPath = { path: '', alias: ['*'] };

/**
 * The path of each route that links can open, nested like the navigators. A link's query becomes the route's params.
 * A navigator's initial route is put below the linked screen, so that the back button leads there.
 */
const linkPaths = {
  user: {
    screens: {
      'overview-navigation': {
        initialRouteName: 'main-overview',
        screens: {
          'main-overview': 'home',
          'open-files-overview': 'aanvragen',
          'new-request': 'aanvragen/:productId',
          'attest-overview': 'attesten',
          'lumex-theme-overview': 'themas',
          'lumex-theme-detail': 'themas/:lumexCode',
          'local-news-detail': 'in-uw-buurt',
          webview: 'webview',
          'webview-embed-sdk': 'embed',
          recycling: {
            screens: {
              'recycling-overview': { path: 'recycling-overview/:overviewDate', alias: ['recycling'] },
            },
          },
          library: {
            initialRouteName: 'library-overview',
            screens: { 'library-not-connected': 'library/redirect' },
          },
        },
      },
      inbox: {
        path: 'brievenbus',
        initialRouteName: 'inbox-overview',
        screens: {
          'inbox-overview': {
            path: ':activeTab?',
            parse: {
              // A path segment is text, while the screen's param is a page number.
              // 'brievenbus/ebox' gives 1; another word, or 'eBox' with a capital, gives 0, so an
              // outdated link still opens the first page.
              activeTab: (page: string) => (page === 'ebox' ? InboxTabs.eBox : InboxTabs.notifications),
            },
          },
        },
      },
      wallet: {
        path: 'wallet',
        screens: { 'wallet-overview': anyPath },
      },
      contact: {
        path: 'contact',
        screens: { 'contact-overview': anyPath },
      },
      profile: {
        path: 'profiel',
        initialRouteName: 'profile-overview',
        screens: {
          'profile-overview': anyPath,
          'change-address': 'adres',
          'profile-notifications': 'notificaties',
          'profile-connections': 'koppelingen',
          'contact-sharing': 'gegevens',
          library: {
            screens: {
              'library-not-connected': { path: 'profile/connections/library/redirect', exact: true },
            },
          },
        },
      },
    },
  },
  'unsupported-path': '*',
};

/**
 * With `user` as the initial route, the back button leads into the app even from
 * 'unsupported-path', which catches links that match nothing else. `as const` keeps the literal
 * type, which would otherwise widen to string. The cast hides the exact keys from users of this
 * object, which is why `LinkedRoute` is derived from `linkPaths` itself.
 */
export const DeepLinkPaths = {
  initialRouteName: 'user' as const,
  screens: linkPaths as PathConfigMap<object>,
};

/**
 * Walks the nested paths and collects the names of the innermost routes. Navigators such as `user`
 * and `inbox` drop out, because a link ends at a screen inside them.
 */
type Leaves<Paths> = {
  /**
   * An entry with `screens` is replaced by the leaves below it, any other by its own name; the
   * index after the braces turns the results into a union. So `recycling` yields
   * 'recycling-overview', which counts as a leaf although it is an object, since it has a path but
   * no `screens`.
   */
  [Name in keyof Paths]: Paths[Name] extends { screens: infer Inner } ? Leaves<Inner> : Name;
}[keyof Paths];

/** The screens that a link can open. */
export type LinkedRoute = Leaves<typeof linkPaths>;
