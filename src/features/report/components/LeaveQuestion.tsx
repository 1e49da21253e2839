import { usePreventRemove } from '@react-navigation/native';

import { askToCancel } from '@/components';
import { navigationRef } from '@/routes/openRoute';

import { useCancel } from '../flow';
import { useRdxContext } from '../RdxContext';
import { useReportContext } from '../ReportContext';
import { hasInput } from '../state';

/** `leaveFlow`; and a report that has been sent, or the end of a session. */
const asksNothing = ['POP_TO', 'RESET'];

/**
 * Whatever closes the reports discards them: going back, or a tapped link or notification. So once something was
 * entered, it asks what "Annuleren" asks.
 */
export function LeaveQuestion() {
  const { state } = useReportContext();
  const { state: rdxState } = useRdxContext();
  const { cancelQuestion, onCancel } = useCancel();
  const wouldLoseWork = hasInput(state) || hasInput(rdxState);

  usePreventRemove(wouldLoseWork && !!onCancel, ({ data: { action } }) => {
    const leave = () => navigationRef.dispatch(action);
    if (asksNothing.includes(action.type)) leave();
    else askToCancel(cancelQuestion, leave);
  });
  return null;
}
