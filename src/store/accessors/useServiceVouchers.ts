import { useFeatures } from '@/config';

import { useUser } from './useUser';

/** Whether to offer service vouchers: only to adults, once the person record has loaded. */
export function useServiceVouchers() {
  const { person } = useUser();
  const isOffered = useFeatures()['cvt-dienstencheques'] === true;
  if (!person) return { enabled: isOffered };
  return { enabled: !!person.is18Plus && (isOffered || !!person.serviceVouchersClosedUserGroupActive) };
}
