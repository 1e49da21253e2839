import { darken, isLight, lighten, mix, rgba } from './colorFunctions';
import { colorsRaw as raw } from './palette';

/** A readable text colour for use on a brand colour. */
export const contrast = (color: string) => (isLight(color) ? raw['ks-mine-shaft'] : raw['ks-white']);

type Brand = {
  primary?: string;
  action?: string;
  /** The app and the kit differ in these two. */
  hover?: string;
  errorIcon?: string;
};

/** Derives the semantic colours from a tenant's two brand colours. */
export function makeColors(brand: Brand) {
  const primary = brand.primary || raw['ks-yellow'];
  const action = brand.action || raw['ks-science-blue'];
  const { hover = lighten(action, 0.2), errorIcon = raw['ks-faded-red'] } = brand;

  return {
    'ks-page-bg': raw['ks-white'],
    'ks-theme-fg-color': raw['ks-mine-shaft'],
    'ks-text-color': raw['ks-mine-shaft'],
    'ks-alt-text-color': lighten(raw['ks-mine-shaft'], 0.2),
    'ks-sub-text-color': raw['ks-gray'],
    'ks-placeholder-color': raw['ks-blue-bayoux'],
    'ks-icon-color': raw['ks-silver-chalice'],
    'ks-annotation-color': raw['ks-bluey-gray'],
    'ks-action-color': action,
    'ks-action-color-10': mix(action, raw['ks-white'], 10),
    'ks-action-color-30': mix(action, raw['ks-white'], 30),
    'ks-action-color-65': mix(action, raw['ks-white'], 65),
    'ks-action-fg-color': mix(action, raw['ks-white'], 10),
    'ks-action-hover-color': hover,
    'ks-action-active-color': raw['ks-regal-blue'],
    'ks-action-active-border-color': raw['ks-regal-blue'],
    'ks-action-visited-color': raw['ks-purple'],
    'ks-action-text-color': contrast(action),
    'ks-action-text-hover-color': hover,
    'ks-action-text-active-color': raw['ks-regal-blue'],
    'ks-action-text-visited-color': raw['ks-purple'],
    'ks-action-disabled-text-color': raw['ks-bluey-gray'],
    'ks-action-loading-text-color': raw['ks-white'],
    'ks-action-secondary-color': action,
    'ks-action-secondary-border-color': action,
    'ks-action-tertiary-color': action,
    'ks-action-tertiary-border-color': raw['ks-loblolly'],
    'ks-action-tertiary-hover-color': action,
    'ks-action-tertiary-hover-border-color': raw['ks-dark-sky-blue'],
    'ks-accent-color': primary,
    'ks-accent-color-60': mix(primary, raw['ks-white'], 60),
    'ks-accent-color-70': mix(primary, raw['ks-white'], 70),
    'ks-accent-color-rgba-30': rgba(primary, 0.3),
    'ks-accent-fg-color': raw['ks-white'],
    'ks-accent-alt-color': darken(primary, 0.05),
    'ks-accent-text-color': contrast(primary),
    'ks-border-color': raw['ks-ghost'],
    'ks-border-alt-color': raw['ks-link-water'],
    'ks-outline-color': raw['ks-amber'],
    'ks-alt-bg': raw['ks-white-lilac'],
    'ks-alt-hover-bg': raw['ks-athens-gray-light'],
    'ks-overlay-bg': rgba(raw['ks-athens-gray'], 0.9),
    'ks-alt-bg-dark': raw['ks-bluey-gray'],
    'ks-error-color': raw['ks-faded-red'],
    'ks-error-color-30': mix(raw['ks-faded-red'], raw['ks-white'], 30),
    'ks-error-fg-color': mix(raw['ks-faded-red'], raw['ks-white'], 10),
    'ks-error-border-color': mix(raw['ks-faded-red'], raw['ks-white'], 40),
    'ks-error-hover-color': raw['ks-valencia-red'],
    'ks-error-secondary-color': raw['ks-faded-red'],
    'ks-error-secondary-fg-color': mix(raw['ks-faded-red'], raw['ks-white'], 10),
    'ks-error-icon-color': errorIcon,
    'ks-error-text-color': raw['ks-valencia-red'],
    'ks-warning-color': raw['ks-orange-peel'],
    'ks-warning-color-30': mix(raw['ks-orange-peel'], raw['ks-white'], 30),
    'ks-warning-fg-color': mix(raw['ks-orange-peel'], raw['ks-white'], 10),
    'ks-warning-border-color': mix(raw['ks-orange-peel'], raw['ks-white'], 40),
    'ks-warning-hover-color': darken(raw['ks-orange-peel'], 0.05),
    'ks-warning-secondary-color': raw['ks-off-yellow'],
    'ks-warning-icon-color': raw['ks-persimmon'],
    'ks-warning-text-color': raw['ks-mango-tango'],
    'ks-success-color': raw['ks-chateau-green'],
    'ks-success-color-30': mix(raw['ks-chateau-green'], raw['ks-white'], 30),
    'ks-success-hover-color': raw['ks-chateau-green'],
    'ks-success-fg-color': mix(raw['ks-chateau-green'], raw['ks-white'], 10),
    'ks-success-border-color': mix(raw['ks-chateau-green'], raw['ks-white'], 40),
    'ks-success-secondary-color': raw['ks-rum-swizzle'],
    'ks-success-icon-color': raw['ks-ocean-green'],
    'ks-success-text-color': raw['ks-ocean-green'],
    'ks-info-color': raw['ks-athens-gray'],
    'ks-info-hover-color': raw['ks-athens-gray'],
    'ks-info-bg-color': raw['ks-white-lilac'],
    'ks-info-secondary-color': raw['ks-rum-swizzle'],
    'ks-info-text-color': raw['ks-mine-shaft'],
    'ks-info-border-color': raw['ks-athens-gray'],
    'ks-bordered-content-border-color': raw['ks-heather'],
    'ks-subtext-color': lighten(raw['ks-mine-shaft'], 0.2),
    'ks-marker-bg-color': primary,
    'ks-marker-fg-color': raw['ks-mine-shaft'],
    'ks-progress-color': raw['ks-pink'],
    'ks-progress-bg-color': raw['ks-geyser'],
    'ks-progress-bg-alt-color': raw['ks-ghost'],
    'ks-skeleton-bg-color': raw['ks-mischka'],
    'ks-skeleton-bg-text-color': mix(raw['ks-mischka'], raw['ks-white'], 60),
    'ks-skeleton-bg-color-light': mix(raw['ks-mischka'], raw['ks-white'], 40),
    'ks-skeleton-bg-color-extra-light': mix(raw['ks-mischka'], raw['ks-white'], 20),
    'ks-disabled-color': raw['ks-bluey-gray'],
    'ks-disabled-bg-color': '#cbd2d9',
    'ks-disabled-text-color': mix(raw['ks-mine-shaft'], raw['ks-white'], 70),
    'ks-alt-region-bg': raw['ks-white-lilac'],
    'ks-input-border-color': raw['ks-bluey-gray'],
    'ks-input-border-color-alt': raw['ks-mischka'],
    'ks-input-focus-outline-color': raw['ks-dark-sky-blue'],
    'ks-input-hover-border-color': rgba(action, 0.65),
    'ks-input-hover-background-color': rgba(raw['ks-perano'], 0.3),
    'ks-input-disabled-background-color': raw['ks-porcelain'],
    'ks-input-disabled-border-color': raw['ks-heather'],
    'ks-input-disabled-text-color': raw['ks-bluey-gray'],
    'ks-input-checked-background-color': action,
    'ks-input-checked-border-color': raw['ks-white'],
    'ks-input-unchecked-background-color': raw['ks-white'],
    'ks-input-unchecked-disabled-background-color': raw['ks-heather'],
    'ks-input-unchecked-border-color': raw['ks-heather'],
    'ks-label-color-light': raw['ks-bluey-gray'],
    'ks-popover-border-color': raw['ks-mischka'],
    'ks-search-filter-border-color': raw['ks-heather'],
    'ks-doormat-image-border': rgba(raw['ks-mine-shaft'], 0.2),
  };
}

export type Colors = ReturnType<typeof makeColors>;
export type Color = keyof Colors;
