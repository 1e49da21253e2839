// Mistakes that the route types must refuse. Nothing runs this file: the type check fails if one of them compiles.
import type { AppNavigation, ScreenProps } from '@/routes/navigation';
import type { NavigatorName, RoutesOf } from '@/routes/navigators';
import type { ScreenName } from '@/routes/params';

import type { Screens } from './Stack';

export function navigating({ navigate }: AppNavigation) {
  // @ts-expect-error a route name that no navigator has
  navigate('address-check-confirm');
  // @ts-expect-error a required param is missing
  navigate('contact-detail');
  // @ts-expect-error the nested screen belongs to another stack
  navigate('inbox', { screen: 'step-one' });
  // @ts-expect-error the nested screen's required params are missing
  navigate('inbox', { screen: 'pdf' });
}

// @ts-expect-error the screen can be opened without params
export const absent = ({ route }: ScreenProps<'step-one'>) => route.params.backLabel;

// @ts-expect-error a tenant's message can leave out a required param
export const opened = ({ route }: ScreenProps<'news-detail'>): string => route.params!.newsId;

// @ts-expect-error a link can leave out a required param
export const linked = ({ route }: ScreenProps<'webview'>): string => route.params!.url;

// @ts-expect-error a link gives its params as strings
export const text = ({ route }: ScreenProps<'inbox-overview'>): number => route.params!.activeTab!;

// @ts-expect-error the screen belongs to another route
export const misplaced: Screens<'step-two'> = { 'step-two': { getComponent: () => absent } };

type Placed = RoutesOf<NavigatorName> | 'unsupported-path';
/** An error here names a screen that nothing can open, because no navigator has it: see `routes/navigators.ts`. */
export const unplaced: Record<Exclude<ScreenName, Placed>, never> = {};
