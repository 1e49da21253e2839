import { useEffect, useEffectEvent } from 'react';

/** Saves a step's latest values, valid or not, when its screen is removed, so that a later visit starts from them. */
export function useSaveOnLeave<Values>(getValues: () => Values, save: (values: Values) => void) {
  const saveLatest = useEffectEvent(() => save(getValues()));
  useEffect(() => () => saveLatest(), []);
}
