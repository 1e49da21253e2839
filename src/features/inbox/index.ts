export { useUnreadNotifications } from './useUnreadNotifications';
