import type { ComponentProps } from 'react';

import { KsUiButton } from '@/components';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';

/** A full-width button at the bottom of a page; shorter in landscape. */
export function PageButton(props: ComponentProps<typeof KsUiButton>) {
  const isLandscape = useIsLandscape();
  return <KsUiButton modBlock modLarge={!isLandscape} {...props} />;
}
