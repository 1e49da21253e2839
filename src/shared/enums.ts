// Values that the backend, the tenant record and the stored state use: compared and sent exactly as written.
// Plain objects, not TypeScript enums: the local backend runs this file without a compiler.

export const Sex = {
  M: 'M',
  F: 'F',
} as const;
export type Sex = (typeof Sex)[keyof typeof Sex];

export const AppointmentUpdateStatus = {
  SUCCESS: 'SUCCESS',
  ERROR_UNKNOWN: 'ERROR_UNKNOWN',
  ERROR_START_TIME_IS_IN_PAST: 'ERROR_START_TIME_IS_IN_PAST',
  ERROR_LOCATION_NOT_FOUND: 'ERROR_LOCATION_NOT_FOUND',
  ERROR_CLIENT_NAME_MISSING: 'ERROR_CLIENT_NAME_MISSING',
  ERROR_PLANNER_OBJECT_UNAVAILABLE: 'ERROR_PLANNER_OBJECT_UNAVAILABLE',
  ERROR_PLANNER_OBJECT_OVERLAPS: 'ERROR_PLANNER_OBJECT_OVERLAPS',
  ERROR_INVALID_PRODUCT_ID: 'ERROR_INVALID_PRODUCT_ID',
  ERROR_REQUIRED_FIELDS_MISSING: 'ERROR_REQUIRED_FIELDS_MISSING',
  ERROR_CLIENT_DIGID_NOT_FOUND: 'ERROR_CLIENT_DIGID_NOT_FOUND',
  ERROR_FIELD_NOT_FOUND: 'ERROR_FIELD_NOT_FOUND',
} as const;
export type AppointmentUpdateStatus = (typeof AppointmentUpdateStatus)[keyof typeof AppointmentUpdateStatus];

export const Themes = {
  MOBILITY: 'mobility',
  WORK: 'work',
  EDUCATION: 'education',
  REAL_ESTATE: 'real-estate',
  FAMILY: 'family',
  COVID: 'covid',
  CULTURE: 'culture',
  DOSSIERS: 'dossiers',
  JUSTICE: 'justice',
} as const;
export type Themes = (typeof Themes)[keyof typeof Themes];

export const name = {
  U___UW_GEZIN: 'U & uw gezin',
  STRAFREGISTER: 'Strafregister',
  CULTUUR__SPORT___VRIJE_TIJD: 'Cultuur, sport & vrije tijd',
  WONEN___ENERGIE: 'Wonen & Energie',
  VOORDELEN___BELASTINGEN: 'Voordelen & Belastingen',
  DEMO_ATTESTEN: 'Demo attesten',
} as const;
export type name = (typeof name)[keyof typeof name];

export const parentName = {
  ATTESTEN_BURGERLIJKE_STAND: 'Attesten burgerlijke stand',
  VERGUNNINGEN: 'Vergunningen',
  FISCALE_ATTESTEN: 'Fiscale attesten',
  DEMO: 'Demo',
  VORMING_EN_KWALIFICATIES: 'Vorming en kwalificaties',
} as const;
export type parentName = (typeof parentName)[keyof typeof parentName];

export const ConnectedServices = {
  LIBRARY: 'library',
} as const;
export type ConnectedServices = (typeof ConnectedServices)[keyof typeof ConnectedServices];

export const ChannelType = {
  CHAT: 'chat',
  LINK: 'link',
  FORM: 'form',
  LINK_MOBILE: 'link-mobile',
  LOCATION: 'location',
} as const;
export type ChannelType = (typeof ChannelType)[keyof typeof ChannelType];

export const LibraryAccountState = {
  ACTIVE: 'active',
  PENDING: 'pending',
  BLOCKED: 'blocked',
  ERROR: 'error',
  EXPIRED: 'expired',
} as const;
export type LibraryAccountState = (typeof LibraryAccountState)[keyof typeof LibraryAccountState];

export const DossierPhase = {
  SAMENSTELLING: 'Samenstelling',
  BEHANDELING: 'Behandeling',
  BESLISSING: 'Beslissing',
  BEROEP: 'Beroep',
  UITVOERING: 'Uitvoering',
  AFGEROND: 'Afgerond',
} as const;
export type DossierPhase = (typeof DossierPhase)[keyof typeof DossierPhase];

export const DossierActionStatus = {
  AANGEVRAAGD: 'Aangevraagd',
  ACTION_REQUIRED: 'ActionRequired',
  GEINITIEERD: 'Geinitieerd',
  GOEDGEKEURD: 'Goedgekeurd',
  IN_BEHANDELING: 'InBehandeling',
  INGEDIEND: 'Ingediend',
  DOSSIER_ONVOLLEDIG: 'DossierOnvolledig',
  DOSSIER_VOLLEDIG: 'DossierVolledig',
  GEWEIGERD: 'Geweigerd',
  KLAAR_VOOR_BESLISSING: 'KlaarVoorBeslissing',
  UITGEVOERD: 'Uitgevoerd',
  DEFINITIEF_VASTGESTELD: 'DefinitiefVastgesteld',
  ONTVANKELIJK: 'Ontvankelijk',
  ON_ONTVANKELIJK: 'OnOntvankelijk',
  IN_WACHT: 'InWacht',
  BESLIST: 'Beslist',
  DEELS_GOEDGEKEURD: 'DeelsGoedgekeurd',
  STOPGEZET: 'Stopgezet',
  STOPZETTING: 'Stopzetting',
  KLAAR_VOOR_BETALING: 'KlaarVoorBetaling',
  BETAALD: 'Betaald',
  DEELS_UITBETAALD: 'DeelsUitbetaald',
  ERKEND_VERGUND: 'ErkendVergund',
  GEPLAND: 'Gepland',
  VOORLOPIG_VASTGESTELD: 'VoorlopigVastgesteld',
  IN_OPENBAAR_ONDERZOEK: 'InOpenbaarOnderzoek',
  GERECHTELIJK_INGELEID: 'GerechtelijkIngeleid',
  AKTENAME: 'Aktename',
} as const;
export type DossierActionStatus = (typeof DossierActionStatus)[keyof typeof DossierActionStatus];

export const StoryType = {
  QUOTE: 'quote',
  REFERENCE_LIST: 'referenceList',
  TEASER: 'teaser',
  TEXT: 'text',
  VIDEO: 'video',
  IMAGE: 'image',
  COMMUNICATION: 'communication',
  PRIMARY_ACTION_BUTTON: 'primaryActionButton',
  COLLAPSIBLE_CONTENT: 'collapsibleContent',
  ROADMAP: 'roadmap',
  GALLERY: 'gallery',
  LINK_LIST: 'linkList',
} as const;
export type StoryType = (typeof StoryType)[keyof typeof StoryType];

export const NotificationType = {
  FYLER: 'fyler',
  VERVALDAG_BERICHT: 'vervaldagBericht',
  E_BOX: 'eBox',
  NOTIFICATION: 'notification',
  MELDING: 'melding',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

export const AppPlatform = {
  ANDROID: 'android',
  IOS: 'ios',
} as const;
export type AppPlatform = (typeof AppPlatform)[keyof typeof AppPlatform];

export const Platform = {
  IOS: 'ios',
  ANDROID: 'android',
  ALL: 'all',
} as const;
export type Platform = (typeof Platform)[keyof typeof Platform];

export const MessageType = {
  END_OF_LIFE: 'end_of_life',
  INFO: 'info',
  MAINTENANCE: 'maintenance',
  THEME_INFO: 'theme_info',
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export const MessageActionType = {
  EXTERNAL: 'external',
  INTERNAL: 'internal',
  WEBVIEW: 'webview',
} as const;
export type MessageActionType = (typeof MessageActionType)[keyof typeof MessageActionType];

export const StatusBar = {
  LIGHT: 'light',
  DARK: 'dark',
} as const;
export type StatusBar = (typeof StatusBar)[keyof typeof StatusBar];

export const FunctionalServices = {
  RECYCLING_CALENDAR: 'recycling-calendar',
  SLIM_MAP: 'slim-map',
  LIBRARY: 'library',
  ELECTIONS: 'elections',
} as const;
export type FunctionalServices = (typeof FunctionalServices)[keyof typeof FunctionalServices];

export const FeatureFlags = {
  APPOINTMENT: 'appointment',
  RECYCLE: 'recycle',
  REPORT: 'report',
  COLLECT_USER_DATA: 'collect-user-data',
  REPORT_ROADS_TRAFFIC: 'report-roads-traffic',
} as const;
export type FeatureFlags = (typeof FeatureFlags)[keyof typeof FeatureFlags];

export const AppLinkType = {
  WEBSHOP: 'WEBSHOP',
  RESERVATION: 'RESERVATION',
  TOURISM: 'TOURISM',
  RECYCLING: 'RECYCLING',
  THE_CLICK: 'THE_CLICK',
} as const;
export type AppLinkType = (typeof AppLinkType)[keyof typeof AppLinkType];

export const EmbedServices = {
  TILES: 'tiles',
  WALLET: 'wallet',
  CONTACT: 'contact',
  APPOINTMENT: 'appointment',
} as const;
export type EmbedServices = (typeof EmbedServices)[keyof typeof EmbedServices];

export const educationLevel = {
  LOW: 'low',
  MEDIUM: 'medium',
  HIGH: 'high',
} as const;
export type educationLevel = (typeof educationLevel)[keyof typeof educationLevel];

export const Fractions = {
  DEFAULT: 'default',
  BANDEN: 'Banden',
  BATTERIJEN: 'Batterijen',
  GLAS: 'Glas',
  GROFVUIL: 'Grofvuil',
  HUISVUIL: 'Huisvuil',
  METAAL: 'Metaal',
  METAAL_EN_GLAS: 'Metaal en glas',
  GFT: 'GFT',
  KERSTBOMEN: 'Kerstbomen',
  KGA: 'KGA',
  PAPIER_EN_KARTON: 'Papier en karton',
  PMD: 'PMD',
  LANDBOUWPLASTIEK: 'Landbouwplastiek',
  ZACHTE_PLASTIEK: 'Zachte plastiek',
  RESTAFVAL: 'Restafval',
  KEUKENAFVAL: 'Keukenafval',
  SNOEIAFVAL: 'Snoeiafval',
  TEXTIEL: 'Textiel',
  TUINAFVAL: 'Tuinafval',
} as const;
export type Fractions = (typeof Fractions)[keyof typeof Fractions];

export const FractionIcons = {
  DEFAULT: 'default',
  TIRES: 'tires',
  BATTERIES: 'batteries',
  GLASS: 'glass',
  BULK: 'bulk',
  METAL: 'metal',
  GREENS: 'greens',
  CHRISTMAS: 'christmas',
  SMALL: 'small',
  PAPER: 'paper',
  PLASTIC: 'plastic',
  RESIDUAL: 'residual',
  PRUNINGS: 'prunings',
  TEXTILE: 'textile',
  GARDEN: 'garden',
} as const;
export type FractionIcons = (typeof FractionIcons)[keyof typeof FractionIcons];

export const ContactType = {
  BURGER: 'Burger',
  ANONIEM: 'Anoniem',
} as const;
export type ContactType = (typeof ContactType)[keyof typeof ContactType];

export const ContactProperties = {
  RRN: 'rrn',
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  EMAIL: 'email',
  PHONE: 'phone',
  STREET: 'street',
  HOUSE_NUMBER: 'houseNumber',
  INDEX: 'index',
  POSTAL_CODE: 'postalCode',
  MUNICIPALITY: 'municipality',
  UPDATE: 'update',
} as const;
export type ContactProperties = (typeof ContactProperties)[keyof typeof ContactProperties];

export const CategoryType = {
  MAIL: 'mail',
  EXTERNAL: 'external',
} as const;
export type CategoryType = (typeof CategoryType)[keyof typeof CategoryType];

export const RootProperties = {
  MUNICIPALITY: 'municipality',
  TYPE: 'type',
  MAIN_CATEGORY: 'mainCategory',
  SUB_CATEGORY: 'subCategory',
  DESCRIPTION: 'description',
  CREATED_AT: 'createdAt',
  LOCATION: 'location',
  CONTACT_TYPE: 'contactType',
  CONTACT: 'contact',
  ORIGIN: 'origin',
  RECIPIENT: 'recipient',
} as const;
export type RootProperties = (typeof RootProperties)[keyof typeof RootProperties];

export const GenericContactType = {
  AUTHENTICATED: 'authenticated',
  ANONYMOUS: 'anonymous',
  USER_INPUT: 'userInput',
} as const;
export type GenericContactType = (typeof GenericContactType)[keyof typeof GenericContactType];

export const PushNotificationsPlatform = {
  IOS: 'IOS',
  ANDROID: 'ANDROID',
} as const;
export type PushNotificationsPlatform =
  (typeof PushNotificationsPlatform)[keyof typeof PushNotificationsPlatform];

export const RoadUser = {
  GEMOTORISEERD: 'GEMOTORISEERD',
  VOETGANGER: 'VOETGANGER',
  FIETSER: 'FIETSER',
  ANDERE: 'ANDERE',
} as const;
export type RoadUser = (typeof RoadUser)[keyof typeof RoadUser];

export const OrganisatieType = {
  TOPSPORT_FEDERATIE: 'TopsportFederatie',
  ERKENDE_NIET_GESUBSIDIEERDE_FEDERATIE: 'ErkendeNietGesubsidieerdeFederatie',
  ERKENDE_GESUBSIDIEERDE_FEDERATIE: 'ErkendeGesubsidieerdeFederatie',
  ERKENDE_FEDERATIE: 'ErkendeFederatie',
  NIET_ERKENDE_SPORTCLUB: 'NietErkendeSportclub',
  ERKENDE_SPORTCLUB: 'ErkendeSportclub',
  SPORTFEDERATIE: 'Sportfederatie',
  SPORTCLUB: 'Sportclub',
  OVERHEIDSINSTANTIE: 'Overheidsinstantie',
  SPORTDIENST: 'Sportdienst',
  SPORTRAAD: 'Sportraad',
  SAMENWERKINGSVERBAND: 'Samenwerkingsverband',
  SPORTONDERWIJS: 'Sportonderwijs',
  SPORTGERELATEERDE_ORGANISATIE: 'SportgerelateerdeOrganisatie',
  OVERHEIDSGERELATEERDE_ORGANISATIE: 'OverheidsgerelateerdeOrganisatie',
  UNIVERSITEIT: 'Universiteit',
  HOGESCHOOL: 'Hogeschool',
  ANDERE_OPLEIDINGSVERSTREKKER: 'AndereOpleidingsverstrekker',
  ANDERE_KLDPARTNER: 'AndereKLDPartner',
  SPORTIEVE_KINDEROPVANG: 'SportieveKinderopvang',
  SPRINDEL_ANDERE: 'SprindelAndere',
  ORGANISATIE_VOOR_SPORTIEVE_VRIJETIJDSBESTEDING: 'OrganisatieVoorSportieveVrijetijdsbesteding',
} as const;
export type OrganisatieType = (typeof OrganisatieType)[keyof typeof OrganisatieType];

export const Sort = {
  PUBLICATION_DATE: 'PUBLICATION_DATE',
  CHANGE_DATE: 'CHANGE_DATE',
  RELEVANCE: 'RELEVANCE',
} as const;
export type Sort = (typeof Sort)[keyof typeof Sort];

export const ProductType = {
  STANDAARD: 'standaard',
  MOEDERSCHAPSHULP: 'moederschapshulp',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

export const CustomerStatus = {
  ACTIEF: 'actief',
  GEBLOKKEERD: 'geblokkeerd',
  OPGESCHORT: 'opgeschort',
} as const;
export type CustomerStatus = (typeof CustomerStatus)[keyof typeof CustomerStatus];

export const GebruikerProductStatus = {
  ENKEL_STANDAARD: 'enkelStandaard',
  ENKEL_MOEDERSCHAPSHULP: 'enkelMoederschapshulp',
  BEIDEN: 'beiden',
  ONBEKEND: 'onbekend',
} as const;
export type GebruikerProductStatus = (typeof GebruikerProductStatus)[keyof typeof GebruikerProductStatus];
