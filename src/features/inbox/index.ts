export { EboxConnectButton, EboxSendersLink } from './components/linking';
export { eboxApi, parseEboxError, useEboxListQuery, useRevokeConsentMutation } from './eboxApi';
export { useUnreadNotifications } from './useUnreadNotifications';
