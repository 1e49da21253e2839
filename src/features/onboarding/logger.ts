import { createLogger } from '@/platform/log';

export const OnboardingLogger = createLogger('ONBOARDING');
