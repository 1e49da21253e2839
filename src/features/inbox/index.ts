export { eboxApi, parseEboxError, useEboxListQuery, useRevokeConsentMutation } from './eboxApi';
export { useEboxConnection } from './useEboxConnection';
export { useUnreadNotifications } from './useUnreadNotifications';
