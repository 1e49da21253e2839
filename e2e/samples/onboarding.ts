import type { OnboardingRouteParams } from '@/routes/params/onboarding';

import { tenants } from '../../local-backend/world/tenants.ts';
import type { Samples } from './types.ts';

const { app, name } = tenants.lindemeer!;

export const onboarding: Samples<keyof OnboardingRouteParams> = {
  'kestrian-local-app-available': { params: { appInfo: { ...app, tenantName: name } } },
  // It leads a signed-in citizen on.
  unauthorized: { state: { user: { oidc: undefined, auth: undefined, person: undefined } } },
};
