import { routes } from '../routing.ts';
import { signedIn } from '../world/citizens.ts';

export const inbox = routes({
  'GET /notifications/count': (call) => {
    signedIn(call);
    return { count: 3 };
  },
});
