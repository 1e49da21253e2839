export { NotificationsIncentiveToast } from './NotificationsIncentiveToast';
