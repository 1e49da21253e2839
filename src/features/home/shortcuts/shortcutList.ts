import type { Translate } from '@/i18n';
import { device } from '@/platform/device';
import type { QuickAction } from '@/platform/quickActions';

export type Redirect = { isActive: boolean; url?: string };
export type Redirects = { appointments: Redirect; reports: Redirect };
export type Shortcut = QuickAction & { params: { rank: number } };

export const ShortcutIds = {
  appointment: 'open.makeAppointment',
  report: 'open.makeReport',
  wallet: 'open.wallet',
} as const;

const shortcut = (id: string, title: string, icon: string, rank: number, url?: string): Shortcut => ({
  id,
  title,
  icon: device.system === 'android' ? `@mipmap/${icon}_round` : icon,
  params: { rank, ...(url && { url }) },
});

/** The quick actions that can be offered now. */
export const availableShortcuts = ({ appointments, reports }: Redirects, t: Translate) =>
  [
    appointments.isActive &&
      shortcut(
        ShortcutIds.appointment,
        t('shortcuts.makeAppointment'),
        'make_appointment',
        1,
        appointments.url,
      ),
    reports.isActive &&
      shortcut(ShortcutIds.report, t('shortcuts.makeReport'), 'make_report', 2, reports.url),
    shortcut(ShortcutIds.wallet, t('shortcuts.wallet'), 'open_wallet', 3),
  ].filter((entry) => !!entry);

/** Only adds, so that a failed refetch never removes an action. Returns `held` itself when nothing is new. */
export function addShortcuts(held: Shortcut[], available: Shortcut[]) {
  const added = available.filter(({ id }) => !held.some((entry) => entry.id === id));
  if (added.length === 0) return held;
  return [...held, ...added].sort((one, other) => one.params.rank - other.params.rank);
}
