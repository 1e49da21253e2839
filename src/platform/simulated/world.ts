import type { AnalyticsEvent } from '../analytics/types';
import type { AppState } from '../appState/types';
import type { StoreVersion } from '../appStore/types';
import type { Biometry } from '../biometrics/types';
import type { Device } from '../device/types';
import type { SharedFile } from '../incomingShare/types';
import type { Position } from '../location/types';
import type { NetworkState } from '../network/types';
import type { NotificationContent, Permission } from '../notifications/types';
import type { PickedFile, PickedPicture } from '../pickers/types';
import type { PushMessage } from '../push/types';
import { createSignal, createValue, type Value } from '../observable';
import { remember } from './remember';
import * as samples from './samples';

// The world around the app.
/** Null leaves it to the browser. */
export const network = remember<NetworkState | null>('network', null);
export const fontScale = remember('fontScale', 1);
/** Null leaves it to the browser. */
export const reducedMotion = remember<boolean | null>('reducedMotion', null);
export const screenReader = remember('screenReader', false);
export const system = remember<Device['system']>('system', 'ios');
export const bundleId = remember('bundleId', 'org.example.mijncivalto');
export const appState = createValue<AppState>('active');

// What reaches the app.
export const links = createSignal<string>();
export const tappedMessages = createSignal<PushMessage>();
export const tappedNotifications = createSignal<NotificationContent>();
export const shares = createSignal<SharedFile>();

// What the app did with the phone.
export type PlannedNotification = { id: string; content: NotificationContent; date: string };
export type CrashReport = { message: string; name?: string; lines: string[] };
export const notifications = remember<PlannedNotification[]>('notifications', []);
export const alerts = remember<{ title: string; message?: string; buttons: string[] }[]>('alerts', []);
export const unlockPrompts = remember<string[]>('unlockPrompts', []);
export const badge = remember('badge', 0);
export const opened = remember<string[]>('opened', []);
export const shared = remember<unknown[]>('shared', []);
export const calendar = remember<unknown[]>('calendar', []);
export const crashes = remember<CrashReport[]>('crashes', []);
export const events = remember<AnalyticsEvent[]>('events', []);

export type PermissionKind = 'calendar' | 'camera' | 'location' | 'notification';
export const permissions = remember<Partial<Record<PermissionKind, Permission>>>('permissions', {});

/** Preset answers. A prompt whose answer is undefined is shown to the person at the desk. */
export type Answers = Partial<Record<`${PermissionKind}Permission`, Permission>> & {
  /** The text of the button to press; null dismisses the alert. */
  alert?: string | null;
  unlock?: 'passed' | 'cancelled' | 'failed';
  /** Face ID on iOS and "Biometrics" on Android unless set. */
  biometry?: Biometry;
  /** URL schemes that no app on the phone opens, such as "tel". */
  unsupportedSchemes?: string[];
  /** Null when the phone can't tell. */
  position: Position | null;
  /** Null when the push service gives none. */
  deviceToken: string | null;
  /** Null when the store can't be reached. */
  storeVersion: StoreVersion | null;
  /** The file and the pictures that the citizen picks; null or none when they cancel. */
  file: PickedFile | null;
  pictures: PickedPicture[];
};
const defaultAnswers: Answers = {
  position: { coords: { latitude: 50.85, longitude: 4.35, accuracy: 5 } },
  deviceToken: 'simulated-phone',
  storeVersion: { needsUpdate: false, url: 'https://store.example.org', latestVersion: '' },
  file: samples.file,
  pictures: [samples.picture],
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

export const add = <Item>(list: Value<Item[]>, item: Item) => list.set([...list.get(), item]);
