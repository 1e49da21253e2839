import { tourOutage } from './checks.ts';

tourOutage({
  title: 'a lost network',
  begin: (page) =>
    page.evaluate(() => window.phone.setNetwork({ isConnected: false, isInternetReachable: false })),
  end: (page) => page.evaluate(() => window.phone.setNetwork(null)),
  errors: /Failed to fetch|FETCH_ERROR|Could not load a PDF/,
  recoversByItself: true,
});
