import type { ComponentProps } from 'react';

import { KsUiButton } from '@/components';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';

/** A button at the bottom of a page: full width, and lower in landscape, where height is scarce. */
export function PageButton(props: ComponentProps<typeof KsUiButton>) {
  const isLandscape = useIsLandscape();
  return <KsUiButton modBlock modLarge={!isLandscape} {...props} />;
}
