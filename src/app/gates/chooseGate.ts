type Circumstances = {
  mustUpdate: boolean;
  hasEnded: boolean;
  isInMaintenance: boolean;
  /** Onboarding was completed before this launch, and no form would be covered. */
  mayOffer: boolean;
  seenModals: string[];
  collectsUserData: boolean;
  offersServiceVouchers: boolean;
};

/** The gate with the highest priority that applies; usually none. */
export function chooseGate(now: Circumstances) {
  if (now.mustUpdate) return 'update';
  if (now.hasEnded) return 'endOfLife';
  if (now.isInMaintenance) return 'maintenance';
  if (!now.mayOffer) return undefined;
  if (now.collectsUserData && !now.seenModals.includes('userData')) return 'userData';
  if (now.offersServiceVouchers && !now.seenModals.includes('serviceVouchers')) return 'serviceVouchers';
  return undefined;
}
