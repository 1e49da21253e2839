/**
 * Falls back to a bundled placeholder when the url is missing or empty.
 */
export const eventImage = (url?: string): string | number =>
  url || require('../../../../assets/images/event-placeholder.png');
