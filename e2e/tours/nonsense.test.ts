import { settings } from '../harness.ts';
import { tourOutage } from './checks.ts';

tourOutage({
  title: 'a backend that answers nonsense',
  begin: () => settings({ fail: { '*': 'nonsense' } }),
  end: () => settings({ fail: null }),
  errors: /not valid JSON|PARSING_ERROR|Unreadable response/,
});
