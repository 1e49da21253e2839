import type { NavigatorName, RoutesOf } from '../navigators';
import type { LinkedRoute } from '../routes';
import type { AddressRouteParams } from './address';
import type { AppointmentsRouteParams } from './appointments';
import type { CertificatesRouteParams } from './certificates';
import type { ChatRouteParams } from './chat';
import type { ContactRouteParams } from './contact';
import type { DebugRouteParams } from './debug';
import type { EventsRouteParams } from './events';
import type { HomeRouteParams } from './home';
import type { InboxRouteParams } from './inbox';
import type { JobsRouteParams } from './jobs';
import type { LibraryRouteParams } from './library';
import type { NewsRouteParams } from './news';
import type { OnboardingRouteParams } from './onboarding';
import type { OpenFilesRouteParams } from './open-files';
import type { ProfileRouteParams } from './profile';
import type { RecyclingRouteParams } from './recycling';
import type { ReportRouteParams } from './report';
import type { SportRouteParams } from './sport';
import type { ThemesRouteParams } from './themes';
import type { WalletRouteParams } from './wallet';
import type { WebviewRouteParams } from './webview';

/** The params of each screen, from one file per feature. `undefined` means none but `backLabel`. */
type RouteParams = AddressRouteParams &
  AppointmentsRouteParams &
  CertificatesRouteParams &
  ChatRouteParams &
  ContactRouteParams &
  DebugRouteParams &
  EventsRouteParams &
  HomeRouteParams &
  InboxRouteParams &
  JobsRouteParams &
  LibraryRouteParams &
  NewsRouteParams &
  OnboardingRouteParams &
  OpenFilesRouteParams &
  ProfileRouteParams &
  RecyclingRouteParams &
  ReportRouteParams &
  SportRouteParams &
  ThemesRouteParams &
  WalletRouteParams &
  WebviewRouteParams;

export type ScreenName = keyof RouteParams;

/** Every route that can be opened: a screen or a navigator. */
export type Openable = ScreenName | NavigatorName;

/** The top bar shows `backLabel` on its back button. */
type CommonParams = { backLabel?: string };

type ScreenParams<Name extends ScreenName> = RouteParams[Name] extends undefined
  ? CommonParams
  : CommonParams & RouteParams[Name];

/** `{ params }`, optional when the route has no required param. */
export type WithParams<Name extends Openable> =
  object extends ParamsOf<Name> ? { params?: ParamsOf<Name> } : { params: ParamsOf<Name> };

/** The screen to open inside a navigator. `initial: false` keeps the navigator's first screen below it. */
type NestedParams<Name extends NavigatorName> =
  | { screen?: undefined }
  | { [Inner in RoutesOf<Name>]: { screen: Inner; initial?: boolean } & WithParams<Inner> }[RoutesOf<Name>];

/** What a caller passes to open a route. */
export type ParamsOf<Name extends Openable> =
  | (Name extends ScreenName ? ScreenParams<Name> : never)
  | (Name extends NavigatorName ? CommonParams & NestedParams<Name> : never);

/** The arguments of `navigate` and the like. */
export type RouteArgs<Name extends Openable> = [
  name: Name,
  ...params: object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>],
];

/** A link can leave out any param, and gives the others as strings. */
type FromLink<Params> = { [Key in keyof Params]?: Params[Key] | string };

type WhenOpenedByTheApp<Params> = object extends Params ? Params | undefined : Params;

/**
 * What a screen finds in `route.params`. Any param may be missing, because a tenant's message can open any screen by its
 * name, except the wallet's: see `useMessageAction`.
 */
export type ReceivedParams<Name extends ScreenName> = Name extends LinkedRoute
  ? FromLink<ScreenParams<Name>> | undefined
  : Name extends RoutesOf<'wallet'>
    ? WhenOpenedByTheApp<ScreenParams<Name>>
    : Partial<ScreenParams<Name>> | undefined;
