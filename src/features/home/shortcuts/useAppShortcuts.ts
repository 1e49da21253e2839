import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslation } from '@/i18n';
import {
  type ChosenQuickAction,
  initialQuickAction,
  setQuickActions,
  subscribeToQuickActions,
} from '@/platform/quickActions';
import { closeWindowsThen } from '@/platform/windows';
import { navigationRef, openRoute } from '@/routes/openRoute';
import { openOutside } from '@/shared/openOutside';

import { addShortcuts, availableShortcuts, ShortcutIds } from './shortcutList';
import { useTenantConfig } from './useTenantConfig';

/** Keeps the quick actions of the app's icon up to date, and opens the one that the citizen chooses. */
export function useAppShortcuts() {
  const { t } = useTranslation();
  const available = availableShortcuts(useTenantConfig(), t);
  const [held, setHeld] = useState(available);
  const next = addShortcuts(held, available);
  if (next !== held) setHeld(next);

  useEffect(() => {
    // Without them only a shortcut is missing.
    setQuickActions(held).catch(() => undefined);
  }, [held]);

  const open = useEffectEvent(({ id, params }: ChosenQuickAction) => {
    const url = params?.url;
    if (id === ShortcutIds.wallet) {
      navigationRef.dispatch(openRoute('wallet-overview'));
    } else if (id === ShortcutIds.appointment || id === ShortcutIds.report) {
      if (url && typeof url === 'string') void openOutside(url);
      else navigationRef.dispatch(openRoute(id === ShortcutIds.appointment ? 'appointments' : 'reports'));
    }
  });
  useEffect(() => {
    void initialQuickAction().then((action) => action && open(action));
    return subscribeToQuickActions((action) => closeWindowsThen(() => open(action)));
  }, []);
}
