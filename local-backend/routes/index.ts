import type { Routes } from '../routing.ts';
import { flags } from './flags.ts';
import { inbox } from './inbox.ts';
import { cultureConnect } from './library.ts';
import { control } from './local.ts';
import { pushNotifications } from './push.ts';
import { outsideServices } from './services.ts';
import { session } from './session.ts';
import { tenantConfiguration } from './tenants.ts';
import { lumexThemes } from './themes.ts';
import { webApplication } from './web.ts';

/** Everything the backend answers: each feature adds its routes here. */
export const allRoutes: Routes = {
  ...session,
  ...tenantConfiguration,
  ...lumexThemes,
  ...cultureConnect,
  ...outsideServices,
  ...pushNotifications,
  ...inbox,
  ...flags,
  ...webApplication,
  ...control,
};
