import {
  add,
  answers,
  appState,
  opened,
  type PermissionKind,
  permissionNames,
  permissionStatus,
  showDialog,
  storePermission,
  system,
} from '../simulated';
import type { Settings } from './types';

/** A person who refused a permission can grant it here. */
export const openAppSettings: Settings['openAppSettings'] = async () => {
  add(opened, 'app-settings:');
  const refused = (Object.keys(permissionNames) as PermissionKind[]).filter(
    (kind) => permissionStatus(kind) === 'denied' && !answers[`${kind}Permission`],
  );
  if (refused.length === 0) return;

  appState.set('background');
  const granted = await showDialog<PermissionKind | null>({
    title: 'Instellingen',
    choices: [
      ...refused.map((kind) => ({ label: `Sta ${permissionNames[kind]} toe`, answer: kind })),
      { label: 'Terug naar de app', answer: null, style: 'cancel' },
    ],
    dismissal: { answer: null },
  });
  if (granted) storePermission(granted, 'granted');
  appState.set('active');
};

export const openSecuritySettings: Settings['openSecuritySettings'] = async () =>
  system.get() === 'android' ? add(opened, 'security-settings:') : openAppSettings();
