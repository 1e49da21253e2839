type Circumstances = {
  mustUpdate: boolean;
  hasEnded: boolean;
  isInMaintenance: boolean;
  /** The first use was over before this start. */
  isOnboarded: boolean;
  seenModals: string[];
  collectsUserData: boolean;
  offersServiceVouchers: boolean;
};

/** What stands between the citizen and the app, most pressing first; as a rule nothing. */
export function chooseGate(now: Circumstances) {
  if (now.mustUpdate) return 'update';
  if (now.hasEnded) return 'endOfLife';
  if (now.isInMaintenance) return 'maintenance';
  if (!now.isOnboarded) return undefined;
  if (now.collectsUserData && !now.seenModals.includes('userData')) return 'userData';
  if (now.offersServiceVouchers && !now.seenModals.includes('serviceVouchers')) return 'serviceVouchers';
  return undefined;
}
