import type { AnalyticsEvent } from '../analytics/types';
import type { AppState } from '../appState/types';
import type { StoreVersion } from '../appStore/types';
import type { Biometry } from '../biometrics/types';
import type { CalendarEntry } from '../calendar/types';
import type { Scan } from '../camera/types';
import type { Device } from '../device/types';
import type { SharedFile } from '../incomingShare/types';
import type { Position } from '../location/types';
import type { NetworkState } from '../network/types';
import type { NotificationContent, Permission } from '../notifications/types';
import { createSignal, createValue, type Value } from '../observable';
import type { PickedFile } from '../pickers/types';
import type { PushMessage } from '../push/types';
import type { ChosenQuickAction, QuickAction } from '../quickActions/types';
import { remember } from './remember';

// The phone's settings and state.
/** Null follows the browser's own value. */
export const network = remember<NetworkState | null>('network', null);
export const fontScale = remember('fontScale', 1);
/** Null follows the browser's own value. */
export const reducedMotion = remember<boolean | null>('reducedMotion', null);
export const screenReader = remember('screenReader', false);
export const system = remember<Device['system']>('system', 'ios');
export const bundleId = remember('bundleId', 'org.example.mijncivalto');
export const appState = createValue<AppState>('active');
export const isFullBrightness = createValue(false);

// Incoming events.
export const scans = createSignal<Scan>();
export const links = createSignal<string>();
export const tappedMessages = createSignal<PushMessage>();
export const tappedNotifications = createSignal<NotificationContent>();
export const chosenQuickActions = createSignal<ChosenQuickAction>();
export const shares = createSignal<SharedFile>();

// Records of the app's calls, for tests to check.
export type PlannedNotification = { id: string; content: NotificationContent; date: string };
export type CrashReport = { message: string; name?: string; lines: string[] };
export const notifications = remember<PlannedNotification[]>('notifications', []);
export const alerts = remember<{ title: string; message?: string; buttons: string[] }[]>('alerts', []);
export const unlockPrompts = remember<string[]>('unlockPrompts', []);
export const badge = remember('badge', 0);
export const quickActions = remember<QuickAction[]>('quickActions', []);
export const opened = remember<string[]>('opened', []);
export type Shared = {
  message?: string;
  url?: string;
  files: { name: string; type: string; bytes: Uint8Array }[];
};
/** Too large for the tab's storage, so a page load empties it. */
export const shared = createValue<Shared[]>([]);
export const calendar = remember<CalendarEntry[]>('calendar', []);
export const crashes = remember<CrashReport[]>('crashes', []);
export const events = remember<AnalyticsEvent[]>('events', []);

export type PermissionKind = 'calendar' | 'camera' | 'location' | 'notification';
export const permissions = remember<Partial<Record<PermissionKind, Permission>>>('permissions', {});

export type Operation = 'capture' | 'copy' | 'delete' | 'list' | 'move' | 'share' | 'store' | 'write';

/** Preset answers to prompts. A prompt without one is shown as a dialog. */
export type Answers = Partial<Record<`${PermissionKind}Permission`, Permission>> & {
  /** The text of the button to press; null dismisses the alert. */
  alert?: string | null;
  unlock?: 'passed' | 'cancelled' | 'failed';
  /** Face ID on iOS and "Biometrics" on Android unless set. */
  biometry?: Biometry;
  /** URL schemes that no app on the phone opens, such as "tel". */
  unsupportedSchemes?: string[];
  /** The phone has no writable calendar, or writing to it fails. */
  calendar?: 'none' | 'failing';
  /** Null when the position is unavailable. */
  position: Position | null;
  /** Null when the push service gives none. */
  deviceToken: string | null;
  /** Null when the store can't be reached. */
  storeVersion: StoreVersion | null;
  /** What is picked or photographed, as base64 data URLs or files on the phone; null or none cancels. */
  file?: PickedFile | null;
  pictures?: { uri: string; name?: string }[];
  shareText?: 'shared' | 'copied' | 'cancelled';
  /** Operations that fail: always (true), or when the destination or name contains this text. */
  failures?: Partial<Record<Operation, true | string>>;
};
const defaultAnswers: Answers = {
  position: { coords: { latitude: 50.85, longitude: 4.35, accuracy: 5 } },
  deviceToken: 'simulated-phone',
  storeVersion: { needsUpdate: false, url: 'https://store.example.org', latestVersion: '' },
};
const presets = remember<Partial<Answers>>('answers', {});
/** An assigned answer survives page loads, and holds until it is set to undefined. */
export const answers = new Proxy(
  { ...defaultAnswers, ...presets.get() },
  {
    set(target, name, answer) {
      presets.set({ ...presets.get(), [name]: answer });
      return Reflect.set(target, name, answer);
    },
  },
);

export function failIfAsked(operation: Operation, subject: string) {
  const failure = answers.failures?.[operation];
  if (failure === true || (failure && subject.includes(failure)))
    throw new Error(`Simulated ${operation} failure`);
}

export const add = <Item>(list: Value<Item[]>, item: Item) => list.set([...list.get(), item]);
