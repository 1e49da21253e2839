export { TenantChangeModal } from './TenantChangeModal';
export { useTenantSwitch } from './useTenantSwitch';
