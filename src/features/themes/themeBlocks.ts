import type { TenantRecord } from '@/config';
import { AppLinkType, FeatureFlags, Themes } from '@/shared/enums';
import type { LumexTheme } from '@/store';

type Tenant = Pick<TenantRecord, 'features' | 'links' | 'themeLinks'>;

/** Which of the optional blocks a theme's page has, and the tenant's own links on it. */
export function themeBlocks({ theme, connectedServices = [] }: LumexTheme, tenant: Tenant) {
  const isCulture = theme === Themes.CULTURE;
  return {
    hasJobs: theme === Themes.WORK,
    hasSport: isCulture,
    hasConnectedServices: connectedServices.length > 0,
    hasRoadReports: theme === Themes.MOBILITY && tenant.features.includes(FeatureFlags.REPORT_ROADS_TRAFFIC),
    appLinks: [
      ...(tenant.themeLinks ?? []).filter(({ type }) => !!theme && type === theme),
      ...tenant.links.filter(({ type }) => isCulture && type === AppLinkType.TOURISM),
    ],
  };
}
