import { useBoolean } from '@/shared/hooks/useBoolean';
import { useDraft } from '@/shared/hooks/useDraft';

/**
 * Drives a `PreferencesModal` whose changes are stored at once: cancelling stores the record as it was at opening.
 * `store` restores the default when it gets undefined.
 */
export function useLivePreferences<Stored extends Record<string, unknown[]>>(
  stored: Stored,
  store: (preferences: Stored | undefined) => void,
) {
  const [visible, modal] = useBoolean();
  const [snapshot] = useDraft(stored, visible);
  return {
    hasPreferences: Object.values(stored).some((list) => list.length > 0),
    open: modal.on,
    modalProps: {
      visible,
      onPressSave: modal.off,
      onPressClear: () => store(undefined),
      onPressClose() {
        store(snapshot);
        modal.off();
      },
    },
  };
}
