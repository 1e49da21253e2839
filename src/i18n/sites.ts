/** Outside web sites as the texts name them. A screen opens one with "https://" in front. */
export const sites = {
  government: process.env.EXPO_PUBLIC_GOVERNMENT_SITE ?? 'kestria.example.org',
  news: process.env.EXPO_PUBLIC_NEWS_SITE ?? 'kestria.example.org/nieuws',
  events: process.env.EXPO_PUBLIC_EVENTS_SITE ?? 'uitinkestria.example.org',
  jobs: process.env.EXPO_PUBLIC_JOBRA_DOMAIN ?? 'jobra.example.org',
};
