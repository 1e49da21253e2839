import { Children } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useScreenReader } from '@/platform/display';

import { PageDots, type PageDotsProps } from './PageDots';
import { Pager, type PagerProps } from './Pager';

export type SnapCarouselProps = Omit<PagerProps, 'progress'> & {
  /** The style and position of the dots. */
  dots?: Pick<PageDotsProps, 'color' | 'restOpacity' | 'modGrow' | 'style'>;
};

/** Slides that snap, with dots below them. As high as its slides, unless `style` says otherwise. */
export function SnapCarousel(props: SnapCarouselProps) {
  const { dots, style, swipeEnabled = true, hideOtherPages = false, ...pager } = props;
  const progress = useSharedValue(pager.index);
  const hasScreenReader = useScreenReader();
  const count = Children.toArray(pager.children).length;
  return (
    <View style={style}>
      <Pager
        {...pager}
        progress={progress}
        swipeEnabled={swipeEnabled && count > 1 && !hasScreenReader}
        hideOtherPages={hideOtherPages}
        style={styles.slides}
      />
      <PageDots
        {...dots}
        count={count}
        index={pager.index}
        progress={progress}
        onIndexChange={pager.onIndexChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({ slides: { flexGrow: 1, flexShrink: 1 } });
