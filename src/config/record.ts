/** A service of the tenant's that opens as a page inside the app. */
export type TenantEmbed = {
  label: string;
  icon: string;
  url: string;
  /** The name under which the page gets its single-sign-on token. */
  client: string;
  services: string[];
};

export type TenantLink = { url: string; type: string; label: string };

/** What the backend knows of a tenant; each build carries a copy. */
export type TenantRecord = {
  id: string;
  name: string;
  colors: {
    action: string;
    primary: string;
    statusBar: string;
    actionText: string;
    primaryText: string;
  };
  contactIds: string[];
  fontFamily: string;
  dashboardLogo: string;
  functionalServices: string[];
  features: string[];
  widgetId: string;
  app: { ios: string; icon: string; name: string; isLive: boolean; android: string; iosAppId: string };
  rssFeed: { url: string; label: string; category: string }[];
  privacyPolicy: string;
  localJobs: { url: string; label: string };
  postalCodes: number[];
  nisCodes: number[];
  links: TenantLink[];
  forceUpgrade: string;
  functionalCarouselTileSequence: string[];
  configCategory: string;
  active: boolean;
  createdAt: string;
  lastModifiedAt: string;
  organisationCode: string;
  recycling: { intercommunalKboCode: string };
  kboCode: string;
  // Only the backend's record has these.
  embeds?: TenantEmbed[];
  /** Texts that replace the catalogue's, by namespace. */
  translations?: Record<string, Record<string, unknown>>;
  slimMapUrl?: string;
  themeLinks?: TenantLink[];
  faqUrl?: string;
};
