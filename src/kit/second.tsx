/**
 * The same components with other defaults, for screens that expect those. A wrapper stands here only where
 * something differs; what is the same comes straight from its body. Sorted by name.
 */
import { KsUiBadge as Badge, type KsUiBadgeProps } from './badge/KsUiBadge';
import { useExternalHint } from './base/externalHint';
import { Button, type ButtonProps } from './button/Button';

export { Accordion as KsUiAccordion } from './accordion/Accordion';
export { SecondCheckbox as KsUiCheckbox } from './checkbox/second';
export { Loader as KsUiLoader } from './loader/Loader';
export { Skeleton as KsUiSkeleton } from './skeleton/Skeleton';
export { StatusBar as KsUiStatusBar } from './statusBar/StatusBar';
export { SecondTabBar as KsUiBottomNav } from './tabBar/second';
export { SecondTopBar as KsUiTopBar, SecondTopBarButton as KsUiTopBarButton } from './topBar/second';

export const KsUiBadge = (props: KsUiBadgeProps) => <Badge border={false} {...props} />;

export const KsUiButton = (props: ButtonProps) => (
  <Button textFont="regular" {...props} accessibilityHint={useExternalHint(props)} />
);
