export type AnalyticsEvent = { name: string; properties?: Record<string, string> };

/** Usage analytics, sent only with the citizen's consent. */
export interface Analytics {
  trackEvent(event: AnalyticsEvent): void;
  /** Reports a screen view. Analytics services group these by class, which is the name here too. */
  trackScreen(screenName: string): void;
  setCollecting(on: boolean): void;
}
