import type { AppState } from '../appState/types';
import type { Scan } from '../camera/types';
import type { Device } from '../device/types';
import type { SharedFile } from '../incomingShare/types';
import type { NetworkState } from '../network/types';
import type { Permission } from '../notifications/types';
import type { PushMessage } from '../push/types';
import * as disk from './disk';
import { storePermission } from './prompts';
import * as samples from './samples';
import { startWith } from './start';
import * as world from './world';

// The original `fetch`, captured before `platform/network` wraps it, so that files can be added while offline.
const browserFetch = window.fetch.bind(window);

/** Controls the simulated phone, from the browser's console or from a test. */
const phone = {
  /** Sets what launches the app at the next page load. On a new install, call it after the first restart. */
  startWith,
  openLink: (url: string) => world.links.send(url),
  /** Simulates a tap on a push message. */
  push: (message: PushMessage) => world.tappedMessages.send(message),
  share: (file: SharedFile) => world.shares.send(file),
  /** Simulates one scan of a code by the camera. */
  scan: (code: Scan) => world.scans.send(code),
  tapNotification(id: string) {
    const planned = world.notifications.get();
    const tapped = planned.find((notification) => notification.id === id);
    if (!tapped) throw new Error(`No notification ${id}`);
    world.notifications.set(planned.filter((notification) => notification !== tapped));
    world.tappedNotifications.send(tapped.content);
  },
  chooseQuickAction(id: string) {
    const chosen = world.quickActions.get().find((action) => action.id === id);
    if (!chosen) throw new Error(`No quick action ${id}`);
    world.chosenQuickActions.send(chosen);
  },

  /** The menu of the app's icon. */
  get quickActions() {
    return world.quickActions.get();
  },
  get notifications() {
    return world.notifications.get().map((notification) => ({
      ...notification,
      isShown: new Date(notification.date).getTime() <= Date.now(),
    }));
  },
  get alerts() {
    return world.alerts.get();
  },
  /** The titles of the unlock prompts so far. */
  get unlockPrompts() {
    return world.unlockPrompts.get();
  },
  get isFullBrightness() {
    return world.isFullBrightness.get();
  },
  get badge() {
    return world.badge.get();
  },
  get opened() {
    return world.opened.get();
  },
  get shared() {
    return world.shared.get();
  },
  get calendar() {
    return world.calendar.get();
  },
  get crashes() {
    return world.crashes.get();
  },
  get events() {
    return world.events.get();
  },

  answers: world.answers,
  samples,

  /** The paths of the files below a folder. */
  listFiles: async (folder = `${disk.ROOT}/documents/`) =>
    (await disk.filesBelow(folder)).map(({ path }) => path),
  async readFile(path: string) {
    const file = await disk.get(path);
    return file && new Uint8Array(await file.content.arrayBuffer());
  },
  /** Puts the content of a URL, such as a sample's `uri`, on the phone. */
  async putFile(path: string, url: string, lastModified = Date.now()) {
    await disk.put({ path, content: await (await browserFetch(url)).blob(), lastModified }, true);
  },

  /** Null follows the browser's own value. */
  setNetwork: (state: NetworkState | null) => world.network.set(state),
  /** Changes a permission as the system's settings do, without a prompt. */
  setPermission(kind: world.PermissionKind, status: Permission) {
    world.answers[`${kind}Permission`] = undefined;
    storePermission(kind, status);
  },
  setAppState: (state: AppState) => world.appState.set(state),
  setFontScale: (scale: number) => world.fontScale.set(scale),
  /** Null follows the browser's own value. */
  setReducedMotion: (on: boolean | null) => world.reducedMotion.set(on),
  setScreenReader: (on: boolean) => world.screenReader.set(on),
  /** These apply from the next start. The bundle id selects the edition. */
  setPlatform: (system: Device['system']) => world.system.set(system),
  setBundleId: (id: string) => world.bundleId.set(id),
};

type SimulatedPhone = typeof phone;

declare global {
  interface Window {
    phone: SimulatedPhone;
  }
}

window.phone = phone;

// A popup without `window.opener` sends its deep link through this channel.
new BroadcastChannel('mijn-civalto-links').onmessage = ({ data }: MessageEvent<string>) =>
  phone.openLink(data);
