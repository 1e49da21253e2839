import { StackActions } from '@react-navigation/native';

import { useLoginContext, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useFlow } from '@/routes/flow';
import { useRdxFaqNavigation, useReportNavigation } from '@/routes/navigation';
import { navigationRef, openRoute } from '@/routes/openRoute';
import { useUser } from '@/store';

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

/** Waits for an upload and shows its outcome. Success ends the flow. */
export function useUploadOutcome(successText: string) {
  const { t } = useTranslation('report');
  const toast = useToast();
  const flow = useFlow();

  return async (upload: Promise<{ error?: unknown }>) => {
    if ((await upload).error) {
      toast.show(t('overview.error'), { type: 'error' });
      return;
    }
    flow.close();
    toast.show(successText, { type: 'success' });
  };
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
