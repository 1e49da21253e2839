export { TenantChangeModal } from './TenantChangeModal';
