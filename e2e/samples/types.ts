import type { ParamsOf, ScreenName, WithParams } from '@/routes/params';
import type { RootState } from '@/store/reducer';

import type { Settings } from '../../local-backend/settings.ts';

/** Some fields of some store slices. */
export type StoredState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What a screen needs besides its params: settings of the local backend, and what the store holds. */
export type Setup = { settings?: Partial<Settings>; state?: StoredState };

type Sample<Name extends ScreenName> = WithParams<Name> & Setup;

/** How the tours open the screens. A screen with required params must have an entry. */
export type Samples<Names extends ScreenName> = { [Name in Names]?: Sample<Name> } & {
  [Name in Names as object extends ParamsOf<Name> ? never : Name]: Sample<Name>;
};
