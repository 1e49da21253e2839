/**
 * Every screen by name, for the stacks and the gates. A feature puts its own in place of a stand-in by one line:
 * `export { NewsOverview } from '@/features/news';`
 */
import {
  DocumentStandIn,
  InboxStandIn,
  ProfileStandIn,
  standIn,
  standInStep,
  UnsupportedPathStandIn,
} from './StandIn';

// Home
export { Overview } from '@/features/home';
export const LumexThemeOverview = standIn('Thema’s');
export const LumexThemeDetail = standIn('Thema');
export const Address = standIn('Adres');
export const OverviewAddress = standIn('Uw adres');
export const ChangeAddress = standIn('Adres aanpassen');
export const Offline = standIn('Er is geen internetverbinding');
export const SlimMapOverview = standIn('Kaart');
export const RecyclingOverview = standIn('Afvalkalender');
export const RecyclingDetail = standIn('Ophaling');

// Web pages and documents
export const WebViewComponent = standIn('Webpagina');
export const WebViewServiceRequestComponent = standIn('Formulier');
export const WebViewEmbedSdkComponent = standIn('Online dienst');
export const PdfComponent = DocumentStandIn;
export const UnsupportedPath = UnsupportedPathStandIn;

// Inbox, dossiers and certificates
export const Inbox = InboxStandIn;
export const EBoxDetail = standIn('eBox-document');
export const NotificationDetail = standIn('Bericht');
export const OpenFilesOverview = standIn('Lopende zaken');
export const NewRequest = standIn('Aanvraag of aangifte doen');
export const NewRequestDetail = standIn('Aanvraag of aangifte');
export const AttestsOverview = standIn('Attest opvragen');
export const AdmissionsOverview = standIn('Toelatingen');

// Wallet
export const WalletOverview = standIn('Wallet');
export const WalletAttestsOverview = standIn('Attesten in uw wallet');
export const WalletDigitalWalletOverview = standIn('Kaarten');
export const WalletDigitalWalletCamera = standIn('Kaart scannen');
export const WalletDigitalWalletCardEditor = standIn('Kaart bewerken');
export const WalletDigitalWalletCardDetail = standIn('Kaart');
export const WalletDocumentsOverview = standIn('Documenten');
export const WalletDocumentsCamera = standIn('Foto van een document');
export const WalletDocumentsDetail = standIn('Document toevoegen');
export const WalletMedia = standIn('Foto');
export const UitPasDetail = standIn('UiTPAS');

// Events and news
export const EventsOverview = standIn('UiT in uw buurt');
export const EventsDetail = standIn('Evenement');
export const ShowAllEventsPreferences = standIn('Voorkeuren voor evenementen');
export const NewsOverview = standIn('Nieuws');
export const NewsDetail = standIn('Nieuwsbericht');
export const LocalNewsDetail = standIn('Nieuws uit uw buurt');
export const ShowAllNewsPreferences = standIn('Voorkeuren voor nieuws');

// Library, jobs and sport
export const LibraryOverview = standIn('Mijn bibliotheek');
export const LibraryMemberships = standIn('Lidmaatschappen');
export const LibraryNotConnected = standIn('Bibliotheekprofiel koppelen');
export const FullLibraryList = standIn('Alle boeken');
export const JobVacanciesOverview = standIn('Vacatures');
export const JobPreferences = standIn('Voorkeuren voor vacatures');
export const SportOverview = standIn('Sport in uw buurt');
export const SportsOverview = standIn('Sporten');
export const SportBranchView = standIn('Sporttak');
export const SportDetail = standIn('Sport');
export const SportClubsOverview = standIn('Sportclubs');
export const SportClubDetail = standIn('Sportclub');
export const SportLocationsOverview = standIn('Sportplaatsen');
export const SportLocationDetail = standIn('Sportplaats');
export const SportLocationClubOverview = standIn('Clubs op deze sportplaats');
export const SportDomainDetail = standIn('Sportdomein');

// Appointments and reports
export const AppointmentsOverview = standIn('Afspraak maken: onderwerp');
export const AppointmentStepTwo = standIn('Afspraak maken: locatie');
export const AppointmentStepThree = standIn('Afspraak maken: datum');
export const AppointmentStepFour = standIn('Afspraak maken: tijdstip');
export const AppointmentStepFive = standIn('Afspraak maken: uw gegevens');
export const AppointmentStepSix = standIn('Afspraak maken: overzicht');
export const MainCategoryView = standIn('Melding doen');
export const SubCategoryView = standIn('Melding: soort');
export const ReportDetail = standIn('Melding: beschrijving');
export const ReportPersonalDetails = standIn('Melding: uw gegevens');
export const ReportOverview = standIn('Melding: overzicht');
export const RdxLocationView = standIn('Melding over een weg: plaats');
export const RdxDetails = standIn('Melding over een weg: beschrijving');
export const RdxPersonalDetails = standIn('Melding over een weg: uw gegevens');
export const RdxOverview = standIn('Melding over een weg: overzicht');
export const RdxFaqOverview = standIn('Veelgestelde vragen');
export const RdxFaqThemeOverview = standIn('Veelgestelde vragen over een thema');
export const RdxFaqArticle = standIn('Veelgestelde vraag');

// Contact
export const ContactLocalOverview = standIn('Contact');
export const ContactKestrianOverview = standIn('Contact met de overheid');
export const ContactDetail = standIn('Contactgegevens');
export const ContactForm = standIn('Stel uw vraag');
export const Chat = standIn('Chat');
export const ContactSharingScreen = standIn('Contactgegevens delen');

// Profile and settings
export const Profile = ProfileStandIn;
export const ProfileAddress = standIn('Uw adres');
export const ProfileBiometrics = standIn('Wallet vergrendelen');
export const ProfileCollectUserData = standIn('Gebruiksgegevens');
export const ProfileEbox = standIn('eBox');
export const ProfileNotifications = standIn('Notificaties');
export const ProfileConnections = standIn('Koppelingen');
export const DebugScreen = standIn('Debug');

// First use
export const FirstUse = standInStep('Welkom bij Mijn Civalto');
export const Unauthorized = standInStep('Aanmelden mislukt');
export const OnboardingNotifications = standInStep('Notificaties');
export const OnboardingLocalAppAvailable = standInStep('Uw gemeente heeft een eigen app');
export const OnboardingLoggedOutAddressEntry = standInStep('Uw adres');
export const CollectUserData = standInStep('Mogen we gebruiksgegevens verzamelen?');
export const ServiceVouchers = standInStep('Ontdek dienstencheques');
