export { EboxConnectButton, EboxSendersLink } from './components/linking';
export { parseEboxError, useEboxListQuery, useRevokeConsentMutation } from './eboxApi';
export { useUnreadNotifications } from './useUnreadNotifications';
