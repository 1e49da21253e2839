export { useBiometrics } from './lock/useBiometrics';
