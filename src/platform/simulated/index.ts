import './phone';

export { showDialog } from './dialog';
export * as disk from './disk';
export { ask, permissionNames, permissionStatus, requestPermission, storePermission } from './prompts';
export * as samples from './samples';
export { keepStartOverRestart, startedWith } from './start';
export {
  add,
  alerts,
  answers,
  appState,
  badge,
  bundleId,
  calendar,
  chosenQuickActions,
  crashes,
  events,
  failIfAsked,
  fontScale,
  isFullBrightness,
  links,
  network,
  notifications,
  opened,
  type PermissionKind,
  quickActions,
  reducedMotion,
  scans,
  screenReader,
  shared,
  shares,
  system,
  tappedMessages,
  tappedNotifications,
  unlockPrompts,
} from './world';
