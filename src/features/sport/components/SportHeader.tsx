import { useLayoutEffect } from 'react';

import { KsUiHeader } from '@/components';
import { useSportNavigation } from '@/routes/navigation';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';

type Props = { title: string; a11yLabel?: string; testID: string };

export function SportHeader({ title, a11yLabel, testID }: Props) {
  return (
    <KsUiHeader
      title={title}
      titleAccessibilityLabel={a11yLabel}
      titleVariant="h1"
      modColorConfig
      testID={testID}
    />
  );
}

/** In landscape the title moves to the top bar, to leave room for the list. */
export function SportListHeader(props: Props) {
  const { setOptions } = useSportNavigation();
  const isLandscape = useIsLandscape();
  const title = isLandscape ? props.title : undefined;
  useLayoutEffect(() => setOptions({ title }), [setOptions, title]);
  return isLandscape ? null : <SportHeader {...props} />;
}
