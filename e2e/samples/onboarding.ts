import type { OnboardingRouteParams } from '@/routes/params/onboarding';

import type { Samples } from './types.ts';

export const onboarding: Samples<keyof OnboardingRouteParams> = {};
