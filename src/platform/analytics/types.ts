export type AnalyticsEvent = { name: string; properties?: Record<string, string> };

/** What citizens use, sent only while they allow it. */
export interface Analytics {
  trackEvent(event: AnalyticsEvent): void;
  trackScreen(screenName: string): void;
  setCollecting(on: boolean): void;
}
