import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';

import { BarTitle } from './BarTitle';

export type CollapsingHeaderProps = {
  /** Shows in the top bar once the header has scrolled away. */
  headerTitle?: string;
  headerA11yLabel?: string;
};

type Options = CollapsingHeaderProps & {
  hasHeader: boolean;
  /** A change resets the offset, because a remounted list starts at the top. */
  isListShown: boolean;
  isTitleAlwaysShown?: boolean;
};

/** Past any header. The offset stays there, so that scrolling further doesn't run the animated styles every frame. */
const FAR_OFFSET = 2000;

/** Tracks how far a list's header has scrolled away, and sets the title in the screen's top bar. */
export function useCollapsingHeader(options: Options) {
  const { headerTitle, headerA11yLabel, hasHeader, isListShown, isTitleAlwaysShown } = options;
  const navigation = useContext(NavigationContext);
  const offset = useSharedValue(0);
  const [measured, setHeaderHeight] = useState<number>();
  const headerHeight = hasHeader ? measured : 0;
  // A large title needs a row of its own in the bar, which would be an empty gap until the header scrolls away.
  const hasBarTitle = !useIsTextLarge() || !hasHeader;

  useEffect(() => offset.set(0), [offset, isListShown]);
  useEffect(() => {
    if (!headerTitle || headerHeight === undefined) return;
    const title = (
      <BarTitle
        offset={offset}
        headerHeight={headerHeight}
        accessibilityLabel={headerA11yLabel}
        isAlwaysShown={isTitleAlwaysShown}
      >
        {headerTitle}
      </BarTitle>
    );
    navigation?.setOptions({ headerTitle: hasBarTitle ? () => title : undefined });
  }, [navigation, offset, headerHeight, headerTitle, headerA11yLabel, isTitleAlwaysShown, hasBarTitle]);

  return {
    offset,
    headerHeight,
    setHeaderHeight,
    onOffset: (next: number) => offset.set(Math.min(next, FAR_OFFSET)),
  };
}
