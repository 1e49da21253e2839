import type { TenantEmbed } from '@/config';
import type { Translate } from '@/i18n';
import { type IconName, kitIconFont, toIconName } from '@/kit/icon';
import type { Openable, ParamsOf } from '@/routes/params';
import type { EmbedServices } from '@/shared/enums';

import type { Places, Service } from './findPlace';

type Page = { [Name in Openable]: { page: Name; params: ParamsOf<Name> } }[Openable];

/** A tile's target: a service, a screen or an external URL. */
export type Target = Service | Page | { url: string };

export type ServiceTile<To = Target> = {
  title: string;
  accessibilityLabel: string;
  iconName?: IconName;
  target: To;
};

/** Reports and appointments, as far as the tenant offers them. Both need the network. */
export function serviceTiles(places: Places, offline: boolean, t: Translate): ServiceTile[] {
  const tiles: ServiceTile<Service>[] = [
    {
      title: t('general.functionalTile.report.value'),
      accessibilityLabel: t('general.functionalTile.report.a11yLabel'),
      iconName: 'chat-bubble-square-alert',
      target: 'reports',
    },
    {
      title: t('general.functionalTile.appointment.value'),
      accessibilityLabel: t('general.functionalTile.appointment.a11yLabel'),
      iconName: 'calendar',
      target: 'appointments',
    },
  ];
  return offline ? [] : tiles.filter(({ target }) => places[target].kind !== 'none');
}

/** The tenant's embeds for one location in the app. */
export const embedTiles = (embeds: TenantEmbed[] = [], where: EmbedServices, backLabel: string) =>
  embeds
    .filter(({ services }) => services.includes(where))
    .map(({ label, icon, url, client }): ServiceTile => ({
      title: label,
      accessibilityLabel: label,
      iconName: toIconName(icon, 'content-box', [kitIconFont]),
      target: { page: 'webview-embed-sdk', params: { url, ssoName: client, backLabel } },
    }));

/** The params of the "library" route: its overview, via the connection screen if needed. */
export const libraryEntrance = (isConnected: boolean, backLabel?: string): ParamsOf<'library'> =>
  isConnected
    ? { screen: 'library-overview', params: { backLabel } }
    : { screen: 'library-not-connected', params: { backLabel, targetRoute: 'library-overview' } };
