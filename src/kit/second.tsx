/**
 * The same components with other defaults, for screens that expect those. A wrapper stands here only where
 * something differs; what is the same comes straight from its body. Sorted by name.
 */
import { KsUiBadge as Badge, type KsUiBadgeProps } from './badge/KsUiBadge';

export const KsUiBadge = (props: KsUiBadgeProps) => <Badge border={false} {...props} />;
