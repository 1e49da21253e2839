import type { ParamsOf, ScreenName, WithParams } from '@/routes/params';
import type { RootState } from '@/store/reducer';

import type { Settings } from '../../local-backend/settings.ts';

/** Some fields of some store slices. */
export type StoredState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What the backend and the phone hold before a screen opens. */
export type Setup = {
  /** A `tenant` marks a screen that only this edition has. */
  settings?: Partial<Settings>;
  state?: StoredState;
  /** Storage entries by "<store id>/<key>". */
  storage?: Record<string, string>;
  /** Data URLs by their path in the documents folder. */
  files?: Record<string, string>;
};

/** Presses a control or fills in a field, found by a part of its name. */
export type Step = { role: 'button' | 'checkbox' | 'textbox' | 'searchbox'; name: string; text?: string };

/** How the tours treat a screen. */
export type TourOptions = {
  /** For a screen that shows what the citizen has entered: the steps that lead to it from another screen. */
  reachedBy?: { from: ScreenName; steps: Step[] };
  /** The regional edition doesn't have the screen. */
  isMunicipal?: boolean;
  /** The screen is of use without the responses that it asks for, and doesn't mention their failure. */
  worksWithoutData?: boolean;
};

type Sample<Name extends ScreenName> = WithParams<Name> & Setup & TourOptions;

/** How the tours open the screens. A screen with required params must have an entry. */
export type Samples<Names extends ScreenName> = { [Name in Names]?: Sample<Name> } & {
  [Name in Names as object extends ParamsOf<Name> ? never : Name]: Sample<Name>;
};
