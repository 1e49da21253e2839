export { KsUiBadge, type KsUiBadgeProps } from './KsUiBadge';
