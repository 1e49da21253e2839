import type { ParamsOf, ScreenName, WithParams } from '@/routes/params';

import type { Settings } from '../../local-backend/settings.ts';

/** `settings` are those of the local backend without which the screen can't open. */
type Sample<Name extends ScreenName> = WithParams<Name> & { settings?: Partial<Settings> };

/** How the tours open the screens. A screen with required params must have an entry. */
export type Samples<Names extends ScreenName> = { [Name in Names]?: Sample<Name> } & {
  [Name in Names as object extends ParamsOf<Name> ? never : Name]: Sample<Name>;
};
