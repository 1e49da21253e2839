import {
  embedTiles,
  libraryEntrance,
  type Places,
  type ServiceTile,
  serviceTiles,
  type Target,
} from '@/components/services';
import type { TenantConfig } from '@/config';
import type { Translate } from '@/i18n';
import { type IconName, toIconName } from '@/kit/icon';
import { AppLinkType, EmbedServices, FeatureFlags, FunctionalServices } from '@/shared/enums';

/** The inputs that determine home's tiles. */
export type Situation = {
  config: Pick<
    TenantConfig,
    'features' | 'functionalServices' | 'embeds' | 'links' | 'functionalCarouselTileSequence' | 'WEB_URL'
  >;
  /** Demo builds can switch tenants. */
  isDemoBuild: boolean;
  offline: boolean;
  places: Places;
  isLibraryConnected: boolean;
  /** The yearly event, once the citizen has switched it on. */
  event?: { title: string; icon: string; url: string; client: string };
};

export type HomeTile = ServiceTile<Target | 'tenants'>;

const linkIcons: Record<string, IconName> = {
  [AppLinkType.RESERVATION]: 'ticket',
  [AppLinkType.WEBSHOP]: 'shopping-basket',
  [AppLinkType.TOURISM]: 'tourism',
  [AppLinkType.RECYCLING]: 'recycle-ophaling',
  [AppLinkType.THE_CLICK]: 'click',
};

/** The service tiles on home, in the tenant's order. Unlisted tiles follow in the order given here. */
export function homeTiles(situation: Situation, t: Translate): HomeTile[] {
  const { config, offline, event } = situation;
  const offers = (service: FunctionalServices) => config.functionalServices.includes(service);
  const backLabel = t('general.overview');

  const tiles: (HomeTile | false | undefined)[] = [
    situation.isDemoBuild && {
      title: t('general.functionalTile.tenant.value'),
      accessibilityLabel: t('general.functionalTile.tenant.a11yLabel'),
      iconName: 'wrench',
      target: 'tenants',
    },
    event && {
      title: event.title,
      accessibilityLabel: event.title,
      iconName: toIconName(event.icon),
      target: { page: 'webview-embed-sdk', params: { url: event.url, ssoName: event.client, backLabel } },
    },
    ...embedTiles(config.embeds, EmbedServices.TILES, backLabel),
    ...serviceTiles(situation.places, offline, t),
    !offline &&
      offers(FunctionalServices.ELECTIONS) && {
        title: t('general.functionalTile.elections.value'),
        accessibilityLabel: t('general.functionalTile.elections.a11yLabel'),
        iconName: 'election',
        target: {
          page: 'webview',
          params: {
            url: `${config.WEB_URL}/app/verkiezingen`,
            title: t('general.functionalTile.elections.value'),
            backLabel,
          },
        },
      },
    config.features.includes(FeatureFlags.RECYCLE) && {
      title: t('general.functionalTile.recycling.value'),
      accessibilityLabel: t('general.functionalTile.recycling.a11yLabel'),
      iconName: 'recycle-ophaling',
      target: { page: 'recycling', params: { screen: 'recycling-overview', params: { backLabel } } },
    },
    offers(FunctionalServices.LIBRARY) && {
      title: t('general.functionalTile.library.value'),
      accessibilityLabel: t('general.functionalTile.library.a11yLabel'),
      iconName: 'book',
      target: { page: 'library', params: libraryEntrance(situation.isLibraryConnected, backLabel) },
    },
    offers(FunctionalServices.SLIM_MAP) && {
      title: t('general.functionalTile.slimMap.value'),
      accessibilityLabel: t('general.functionalTile.slimMap.a11yLabel'),
      iconName: 'location-map',
      target: { page: 'slim-map', params: { backLabel } },
    },
    ...config.links.map(({ label, type, url }) => ({
      title: label,
      accessibilityLabel: label,
      iconName: linkIcons[type],
      target: { url },
    })),
  ];
  return inOrder(
    tiles.filter((tile) => !!tile),
    config.functionalCarouselTileSequence,
  );
}

/** The tenant's order refers to tiles by their visible titles. */
function inOrder(tiles: HomeTile[], titles: string[] = []) {
  const position = ({ title }: HomeTile) => (titles.includes(title) ? titles.indexOf(title) : titles.length);
  return tiles.sort((one, other) => position(one) - position(other));
}
