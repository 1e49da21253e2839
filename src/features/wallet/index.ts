export { useBiometrics } from './lock/useBiometrics';
export { useWalletMigrations } from './storage/migrations';
