import { type ActionCreatorsMapObject, bindActionCreators } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { useAppDispatch } from '../hooks';

/** Binds a constant map of action creators. The functions keep their identity, so effects can depend on them. */
export function useActions<Actions extends ActionCreatorsMapObject>(actions: Actions) {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActionCreators(actions, dispatch), [actions, dispatch]);
}
