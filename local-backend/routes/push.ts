/*
 * Both routes only run the sign-in check; they do nothing with the device.
 */
import { routes } from '../routing.ts';
import { signedIn } from '../world/citizens.ts';

export const pushNotifications = routes({
  'POST /push-notifications/device': (call) => void signedIn(call),
  'POST /push-notifications/delete-device': (call) => void signedIn(call),
});
