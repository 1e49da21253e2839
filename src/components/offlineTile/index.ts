export { OfflineTile as KsUiOffline } from './OfflineTile';
