import { useNavigation, usePreventRemove } from '@react-navigation/native';

import { askToCancel } from '@/components';

import { useCancel } from '../flow';
import { useRdxContext } from '../RdxContext';
import { useReportContext } from '../ReportContext';
import { hasInput } from '../state';

/** Going back out of the reports discards them, so once something was entered it asks what "Annuleren" asks. */
export function LeaveQuestion() {
  // Not the app's own: another page can cover the reports, and what closes both must go on.
  const { dispatch } = useNavigation();
  const { state } = useReportContext();
  const { state: rdxState } = useRdxContext();
  const { cancelQuestion, onCancel } = useCancel();
  const wouldLoseWork = hasInput(state) || hasInput(rdxState);

  usePreventRemove(wouldLoseWork && !!onCancel, ({ data: { action } }) => {
    // A native back gesture pops.
    const isGoingBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (isGoingBack && onCancel) askToCancel(cancelQuestion, onCancel);
    else dispatch(action);
  });
  return null;
}
