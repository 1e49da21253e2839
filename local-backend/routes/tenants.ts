/*
 * Tells the app which tenants there are, how each is configured and which messages to show.
 * `settings.messages` chooses the messages and `settings.tenant` can fix the configuration to one
 * tenant; both are read on each request. The route finder tries literal paths before `{id}`, so
 * `messages` isn't taken for a tenant's id.
 */
import type { TenantRecord } from '@/config/record';
import type { MessageType } from '@/shared/enums';
import type { TenantMessage } from '@/store/endpoints/messages';
import type { TenantAppInfo } from '@/store/endpoints/tenantConfig';

import { now } from '../clock.ts';
import { Refusal, routes } from '../routing.ts';
import { settings } from '../settings.ts';
import { tenants } from '../world/tenants.ts';

const inTwoHours = () => new Date(now().getTime() + 2 * 60 * 60 * 1000).toISOString();

/**
 * Functions rather than values, so that the end time of `maintenance` counts from the request and
 * not from the moment this module loads.
 */
const messages: Record<MessageType, () => Pick<TenantMessage, 'message' | 'to' | 'action'>> = {
  end_of_life: () => ({
    message: 'Deze app wordt niet langer onderhouden. Gebruik voortaan Mijn Civalto.',
    action: { type: 'external', label: 'Mijn Civalto', url: 'https://www.example.org/app' },
  }),
  maintenance: () => ({ message: 'We werken aan de app. Probeer het straks opnieuw.', to: inTwoHours() }),
  info: () => ({
    message: 'Het stadhuis is maandag gesloten.',
    action: { type: 'internal', label: 'Bekijk de contactgegevens', url: 'contact' },
  }),
  theme_info: () => ({
    message: 'Op 14 juni zijn er verkiezingen. {action}',
    action: {
      type: 'webview',
      label: 'Lees waar u kunt stemmen',
      url: 'https://mijn.example.org/web/app/verkiezingen',
    },
  }),
};

export const tenantConfiguration = routes({
  'GET /tenant-config': () => Object.values(tenants).map(({ id, name }) => ({ id, name })),

  'GET /tenant-config/messages': (): TenantMessage[] =>
    settings.messages.map((type) => ({ id: type, type, ...messages[type]() })),

  'GET /tenant-config/app/{postalCode}': ({ params }): TenantAppInfo | undefined => {
    // A postal code that isn't a number becomes NaN and finds no tenant. The handler then returns
    // undefined, which gives an empty response rather than an error.
    const tenant = Object.values(tenants).find(({ postalCodes }) =>
      postalCodes.includes(Number(params.postalCode)),
    );
    return tenant && { ...tenant.app, tenantName: tenant.name };
  },

  'GET /tenant-config/{id}': ({ params }): TenantRecord & { TENANT?: string } => {
    // The app takes the tenant's id from the record when it holds one.
    if (settings.tenant) return { ...tenants[settings.tenant]!, TENANT: settings.tenant };
    // Reached only when no tenant is set. Otherwise the requested id plays no part, and the record
    // is copied to keep `TENANT` out of the shared one.
    const tenant = tenants[params.id];
    if (!tenant) throw new Refusal(404, `There is no tenant ${params.id}`);
    return tenant;
  },
});
