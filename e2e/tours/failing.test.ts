import { settings } from '../harness.ts';
import { tourOutage } from './checks.ts';

tourOutage({
  title: 'a failing backend',
  begin: () => settings({ fail: { '*': 500 } }),
  end: () => settings({ fail: null }),
  errors: /\b500\b/,
});
