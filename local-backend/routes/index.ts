// One line per feature, in alphabetical order.
export { address } from './address.ts';
export { ebox } from './ebox.ts';
export { flags } from './flags.ts';
export { inbox } from './inbox.ts';
export { jobs } from './jobs.ts';
export { cultureConnect } from './library.ts';
export { control } from './local.ts';
export { pushNotifications } from './push.ts';
export { recycling } from './recycling.ts';
export { samples } from './samples.ts';
export { outsideServices } from './services.ts';
export { session } from './session.ts';
export { sport } from './sport.ts';
export { tenantConfiguration } from './tenants.ts';
export { lumexThemes } from './themes.ts';
export { webApplication } from './web.ts';
export { webviews } from './webviews.ts';
