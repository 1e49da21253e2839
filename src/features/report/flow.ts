import { StackActions } from '@react-navigation/native';

import { useLoginContext, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useFlow } from '@/routes/flow';
import { useRdxFaqNavigation, useReportNavigation } from '@/routes/navigation';
import { navigationRef, openRoute } from '@/routes/openRoute';
import { isSessionEnd, onNext, useUser } from '@/store';

import { useCreateRdxReport, useCreateReport, useGetReportConfigurationQuery } from './api';
import { requiresSignIn } from './contact';

/** Back to the tabs, which discards both reports. `LeaveQuestion` lets this action pass. */
export const leaveFlow = () => navigationRef.dispatch(StackActions.popTo('user'));

/** Cancelling promises that no report is made, so it is not offered while one is being sent. */
export function useCancel() {
  const { t } = useTranslation('report');
  const [, report] = useCreateReport();
  const [, rdxReport] = useCreateRdxReport();
  return {
    cancelQuestion: {
      title: t('cancelReport.title'),
      message: t('cancelReport.description'),
      confirm: t('cancelReport.confirm'),
      keep: t('cancelReport.cancel'),
    },
    onCancel: report.isLoading || rdxReport.isLoading ? undefined : leaveFlow,
  };
}

/** Opens the general report's first step, after a sign-in if the tenant requires one. */
export function useOpenDetail() {
  const navigation = useReportNavigation();
  const { data: configuration } = useGetReportConfigurationQuery();
  const { isLoggedIn } = useUser();
  const { ref: loginModal } = useLoginContext();

  return (method: 'navigate' | 'replace' = 'navigate') => {
    const open = () => navigation[method]('report-detail');
    if (requiresSignIn(configuration) && !isLoggedIn) loginModal.current?.showModal({ onSuccess: open });
    else open();
  };
}

/** Uploads a report and shows the outcome. Success ends the flow. */
export function useSendReport(successText: string) {
  const { t } = useTranslation('report');
  const toast = useToast();
  const flow = useFlow();

  const send = async (upload: () => Promise<{ error?: object }>) => {
    const { error } = await upload();
    if (!error) {
      flow.close();
      toast.show(successText, { type: 'success' });
      return;
    }
    // The end of a session aborts the upload. Whoever signs in next must not send this report.
    const isAborted = 'name' in error && error.name === 'AbortError';
    // Once the flow was left, only the toast still has the report.
    const isOnlyHere = !flow.isOpen() && !isAborted;
    const notice = toast.show(t('overview.error'), {
      type: 'error',
      action: isOnlyHere
        ? { type: 'text', label: t('common:general.retry'), closeOnClick: true, onPress: () => send(upload) }
        : undefined,
    });
    if (isOnlyHere) onNext(isSessionEnd, () => toast.hide(notice));
  };
  return send;
}

/** Closes the whole FAQ sheet, from any of its screens, and opens the road report's second step. */
export function useContinueRdxReport() {
  const sheet = useRdxFaqNavigation().getParent();
  return () => {
    if (!sheet?.isFocused()) return;
    sheet.goBack();
    navigationRef.dispatch(openRoute('rdx-details'));
  };
}
