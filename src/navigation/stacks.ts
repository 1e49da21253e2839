import { isKestria } from '@/config';
import { translate } from '@/i18n';
import {
  AppointmentRoutes,
  CommonRoutes,
  ContactRoutes,
  InboxRoutes,
  LibraryRoutes,
  OnboardingRoutes,
  OverviewRoutes,
  ProfileRoutes,
  RecyclingRoutes,
  ReportRoutes,
  SportRoutes,
  WalletRoutes,
} from '@/routes/routes';

import { firstPage, makeStack, noHeader } from './makeStack';
import * as Screens from './ScreensIndex';

// Pages that several tabs open above their own.
const webview = { name: CommonRoutes.webview, component: Screens.WebViewComponent };
const form = { name: CommonRoutes.webviewServiceRequest, component: Screens.WebViewServiceRequestComponent };
const embed = { name: CommonRoutes.webviewEmbedSdk, component: Screens.WebViewEmbedSdkComponent };
const pdf = { name: CommonRoutes.pdf, component: Screens.PdfComponent };
const contactSharing = { name: CommonRoutes.contactSharing, component: Screens.ContactSharingScreen };
const dossiers = [
  { name: CommonRoutes.openFilesOverview, component: Screens.OpenFilesOverview },
  { name: CommonRoutes.newRequest, component: Screens.NewRequest },
  { name: CommonRoutes.newRequestDetail, component: Screens.NewRequestDetail },
  { name: CommonRoutes.attestsOverview, component: Screens.AttestsOverview },
];

// Stacks inside a tab's stack.
const fromOverview = { headerBackTitle: translate('general.overview') };

const LibraryNavigation = makeStack(
  'library-stack',
  [
    { name: LibraryRoutes.libraryOverview, component: Screens.LibraryOverview },
    { name: LibraryRoutes.libraryMemberships, component: Screens.LibraryMemberships },
    { name: LibraryRoutes.fullLibraryList, component: Screens.FullLibraryList },
    { name: LibraryRoutes.libraryNotConnected, component: Screens.LibraryNotConnected },
  ],
  fromOverview,
);

const SportNavigation = makeStack(
  'sport-stack',
  [
    { name: SportRoutes.sportOverview, component: Screens.SportOverview },
    { name: SportRoutes.sportsOverview, component: Screens.SportsOverview },
    { name: SportRoutes.sportBranchView, component: Screens.SportBranchView },
    { name: SportRoutes.sportDetail, component: Screens.SportDetail },
    { name: SportRoutes.sportClubsOverview, component: Screens.SportClubsOverview },
    { name: SportRoutes.sportClubDetail, component: Screens.SportClubDetail },
    { name: SportRoutes.sportLocationsOverview, component: Screens.SportLocationsOverview },
    { name: SportRoutes.sportLocationDetail, component: Screens.SportLocationDetail },
    { name: SportRoutes.sportLocationClubs, component: Screens.SportLocationClubOverview },
    { name: SportRoutes.sportDomainDetail, component: Screens.SportDomainDetail },
  ],
  fromOverview,
);

const RecyclingNavigation = makeStack(
  'recycling-stack',
  [
    { name: RecyclingRoutes.recyclingOverview, component: Screens.RecyclingOverview },
    { name: RecyclingRoutes.recyclingDetail, component: Screens.RecyclingDetail },
  ],
  fromOverview,
);

// The tabs.
export const OverviewNavigation = makeStack('overview-stack', [
  { name: OverviewRoutes.mainOverview, component: Screens.Overview, options: firstPage },
  ...dossiers,
  contactSharing,
  { name: OverviewRoutes.lumexThemeOverview, component: Screens.LumexThemeOverview },
  { name: OverviewRoutes.lumexThemeDetail, component: Screens.LumexThemeDetail },
  { name: OverviewRoutes.newsOverview, component: Screens.NewsOverview },
  { name: OverviewRoutes.newsPreferences, component: Screens.ShowAllNewsPreferences },
  { name: OverviewRoutes.newsDetail, component: Screens.NewsDetail },
  { name: OverviewRoutes.localNewsDetail, component: Screens.LocalNewsDetail },
  { name: OverviewRoutes.eventsOverview, component: Screens.EventsOverview },
  { name: OverviewRoutes.eventsDetail, component: Screens.EventsDetail },
  { name: OverviewRoutes.eventsPreferences, component: Screens.ShowAllEventsPreferences },
  { name: OverviewRoutes.admissionsOverview, component: Screens.AdmissionsOverview },
  {
    name: OverviewRoutes.contact,
    component: Screens.ContactKestrianOverview,
    initialParams: { title: translate('contact:title.a11yLabel') },
  },
  { name: OverviewRoutes.address, component: Screens.Address },
  { name: OverviewRoutes.offline, component: Screens.Offline },
  { name: OverviewRoutes.overviewAddress, component: Screens.OverviewAddress },
  { name: OverviewRoutes.changeAddress, component: Screens.ChangeAddress },
  { name: OverviewRoutes.slimMap, component: Screens.SlimMapOverview },
  { name: OverviewRoutes.jobVacanciesOverview, component: Screens.JobVacanciesOverview },
  { name: OverviewRoutes.jobPreferences, component: Screens.JobPreferences },
  webview,
  form,
  embed,
  pdf,
  { name: OverviewRoutes.library, component: LibraryNavigation, options: noHeader },
  { name: OverviewRoutes.sport, component: SportNavigation, options: noHeader },
  { name: OverviewRoutes.recycling, component: RecyclingNavigation, options: noHeader },
]);

export const InboxNavigation = makeStack('contact-stack', [
  { name: InboxRoutes.inboxOverview, component: Screens.Inbox, options: firstPage },
  { name: InboxRoutes.eBoxDetail, component: Screens.EBoxDetail },
  { name: InboxRoutes.inboxDetail, component: Screens.NotificationDetail },
  webview,
  pdf,
]);

export const WalletNavigation = makeStack(
  'contact-stack',
  [
    { name: WalletRoutes.walletOverview, component: Screens.WalletOverview, options: firstPage },
    { name: WalletRoutes.walletAttestsOverview, component: Screens.WalletAttestsOverview },
    { name: WalletRoutes.walletDigitalWalletOverview, component: Screens.WalletDigitalWalletOverview },
    { name: WalletRoutes.walletDocumentsOverview, component: Screens.WalletDocumentsOverview },
    { name: WalletRoutes.walletPdfViewer, component: Screens.PdfComponent },
    { name: WalletRoutes.walletDigitalWalletCamera, component: Screens.WalletDigitalWalletCamera },
    { name: WalletRoutes.walletMedia, component: Screens.WalletMedia },
    { name: WalletRoutes.walletDigitalWalletCardEditor, component: Screens.WalletDigitalWalletCardEditor },
    { name: WalletRoutes.walletDigitalWalletCardDetail, component: Screens.WalletDigitalWalletCardDetail },
    { name: WalletRoutes.uitpasDetail, component: Screens.UitPasDetail },
    { name: WalletRoutes.walletDocumentsCamera, component: Screens.WalletDocumentsCamera },
    { name: WalletRoutes.walletDocumentsDetail, component: Screens.WalletDocumentsDetail },
    embed,
    contactSharing,
  ],
  // Its pages go on working while others cover them.
  { freezeOnBlur: false },
);

export const ContactNavigation = makeStack('contact-stack', [
  ...(isKestria()
    ? [
        {
          name: ContactRoutes.contactOverview,
          component: Screens.ContactKestrianOverview,
          options: firstPage,
        },
      ]
    : [
        { name: ContactRoutes.contactOverview, component: Screens.ContactLocalOverview, options: firstPage },
        { name: ContactRoutes.contactKestrianOverview, component: Screens.ContactKestrianOverview },
      ]),
  { name: ContactRoutes.contactDetail, component: Screens.ContactDetail },
  { name: ContactRoutes.contactForm, component: Screens.ContactForm },
  { name: ContactRoutes.chat, component: Screens.Chat },
  embed,
  pdf,
]);

export const ProfileNavigation = makeStack('profile-stack', [
  { name: ProfileRoutes.profile, component: Screens.Profile, options: firstPage },
  { name: ProfileRoutes.profileAddress, component: Screens.ProfileAddress },
  { name: ProfileRoutes.changeAddress, component: Screens.ChangeAddress },
  { name: ProfileRoutes.collectUserData, component: Screens.ProfileCollectUserData },
  { name: ProfileRoutes.ebox, component: Screens.ProfileEbox },
  { name: ProfileRoutes.notifications, component: Screens.ProfileNotifications },
  { name: ProfileRoutes.profileBiometrics, component: Screens.ProfileBiometrics },
  { name: ProfileRoutes.connections, component: Screens.ProfileConnections },
  { name: ProfileRoutes.debug, component: Screens.DebugScreen },
  { name: ProfileRoutes.library, component: LibraryNavigation, options: noHeader },
  ...dossiers,
  webview,
  form,
  embed,
  pdf,
  contactSharing,
]);

// Above the tabs.
export const OnboardingNavigation = makeStack(
  'onboarding-stack',
  [
    { name: OnboardingRoutes.firstUse, component: Screens.FirstUse },
    { name: OnboardingRoutes.unauthorized, component: Screens.Unauthorized },
    { name: OnboardingRoutes.onboardingNotifications, component: Screens.OnboardingNotifications },
    { name: OnboardingRoutes.collectUserData, component: Screens.CollectUserData },
    { name: OnboardingRoutes.serviceVouchers, component: Screens.ServiceVouchers },
    {
      name: OnboardingRoutes.localAppAvailable,
      component: Screens.OnboardingLocalAppAvailable,
      options: { gestureEnabled: false },
    },
    { name: OnboardingRoutes.addressCheckEntry, component: Screens.OnboardingLoggedOutAddressEntry },
    { name: OnboardingRoutes.changeAddress, component: Screens.ChangeAddress },
  ],
  noHeader,
);

export const AppointmentNavigation = makeStack('appointment-stack', [
  { name: AppointmentRoutes.stepOne, component: Screens.AppointmentsOverview },
  { name: AppointmentRoutes.stepTwo, component: Screens.AppointmentStepTwo },
  { name: AppointmentRoutes.stepThree, component: Screens.AppointmentStepThree },
  { name: AppointmentRoutes.stepFour, component: Screens.AppointmentStepFour },
  { name: AppointmentRoutes.stepFive, component: Screens.AppointmentStepFive },
  { name: AppointmentRoutes.stepSix, component: Screens.AppointmentStepSix },
]);

const RdxStackNavigation = makeStack(
  'rdx-faq-stack',
  [
    { name: ReportRoutes.rdxFaqOverview, component: Screens.RdxFaqOverview },
    { name: ReportRoutes.rdxFaqThemeOverview, component: Screens.RdxFaqThemeOverview },
    { name: ReportRoutes.rdxFaqArticle, component: Screens.RdxFaqArticle },
  ],
  noHeader,
);

export const ReportNavigation = makeStack('overview-stack', [
  { name: ReportRoutes.reportMainCategory, component: Screens.MainCategoryView, options: fromOverview },
  { name: ReportRoutes.reportSubCategory, component: Screens.SubCategoryView },
  { name: ReportRoutes.reportDetail, component: Screens.ReportDetail },
  { name: ReportRoutes.reportPersonalDetails, component: Screens.ReportPersonalDetails },
  { name: ReportRoutes.reportOverview, component: Screens.ReportOverview },
  { name: ReportRoutes.rdxLocation, component: Screens.RdxLocationView },
  { name: ReportRoutes.rdxDetails, component: Screens.RdxDetails },
  { name: ReportRoutes.rdxPersonalDetails, component: Screens.RdxPersonalDetails },
  { name: ReportRoutes.rdxOverview, component: Screens.RdxOverview },
  {
    name: ReportRoutes.rdxFaq,
    component: RdxStackNavigation,
    options: { ...noHeader, presentation: 'formSheet' },
  },
]);
