import type { Permission } from '../notifications/types';
import { type Question, showDialog } from './dialog';
import { type Answers, answers, type PermissionKind, permissions } from './world';

type Preset<Name extends keyof Answers> = Exclude<Answers[Name], undefined>;

/** Returns the answer preset in `phone.answers`; without one, a person answers in a dialog. */
export async function ask<Name extends keyof Answers, Extra = never>(
  name: Name,
  question: Question<Preset<Name> | Extra>,
): Promise<Preset<Name> | Extra> {
  const preset = answers[name];
  return preset === undefined ? showDialog(question) : (preset as Preset<Name>);
}

export const permissionNames: Record<PermissionKind, string> = {
  calendar: 'agenda',
  camera: 'camera',
  location: 'locatie',
  notification: 'meldingen',
};

export const storePermission = (kind: PermissionKind, status: Permission) =>
  permissions.set({ ...permissions.get(), [kind]: status });

/** "undetermined" until the app has asked. After that, a preset answer overrides the stored one. */
export function permissionStatus(kind: PermissionKind): Permission {
  const stored = permissions.get()[kind] ?? 'undetermined';
  return stored === 'undetermined' ? stored : (answers[`${kind}Permission`] ?? stored);
}

/** Like a real phone, it asks only once. */
export async function requestPermission(kind: PermissionKind): Promise<Permission> {
  if (permissionStatus(kind) === 'undetermined') {
    const answer = await ask(`${kind}Permission`, {
      title: `Deze app toegang geven tot uw ${permissionNames[kind]}?`,
      choices: [
        { label: 'Sta toe', answer: 'granted' },
        { label: 'Sta niet toe', answer: 'denied' },
      ],
    });
    storePermission(kind, answer);
  }
  return permissionStatus(kind);
}
