import { useFeatures } from '@/config';

import { useUser } from './useUser';

/** Whether the citizen is offered service vouchers: adults only, once we know who they are. */
export function useServiceVouchers() {
  const { person } = useUser();
  const isOffered = useFeatures()['cvt-dienstencheques'] === true;
  if (!person) return { enabled: isOffered };
  return { enabled: !!person.is18Plus && (isOffered || !!person.serviceVouchersClosedUserGroupActive) };
}
