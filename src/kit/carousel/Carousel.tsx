import { Fragment, type ReactNode, useDeferredValue } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { ksUiTheme } from '@/kit/context';
import { InfoTilePressable } from '@/kit/infoTile/InfoTile';
import { Link } from '@/kit/link/Link';
import { tID } from '@/shared/testId';

const { spacing } = ksUiTheme;

type TileItem = { title: string; a11yLabel?: string; onPress?: () => void };

type Props<Item> = {
  items?: Item[];
  /** Without it, items render as info tiles. */
  itemRenderer?: (item: Item, index: number, items: Item[]) => ReactNode;
  /** Defaults to the index. Required when items are added or removed: see `TileCarousel`. */
  keyExtractor?: (item: Item, index: number) => string | number;
  /** With it, the items beyond the edge of the screen render right after the first paint. */
  itemWidth?: number;
  /** A "show more" link. */
  link?: { content: ReactNode; a11yLabel?: string; role?: 'button' | 'link'; onPress?: () => void };
  linkPosition?: 'header' | 'footer';
  /** Applied to both the row and the link, to keep them aligned. */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A horizontally scrolling row of items. */
export function Carousel<Item = TileItem>(props: Props<Item>) {
  const {
    items = [],
    itemRenderer,
    keyExtractor,
    itemWidth,
    link,
    linkPosition = 'footer',
    contentStyle,
    testID,
  } = props;
  const { width } = useWindowDimensions();
  const count = useDeferredValue(Infinity, itemWidth ? Math.ceil(width / itemWidth) : undefined);
  const renderTile = (item: Item, index: number) => {
    const { title, a11yLabel, onPress } = item as TileItem;
    return (
      <View style={carouselStyles.scrollItem}>
        <InfoTilePressable
          title={title}
          accessibilityLabel={a11yLabel}
          onPress={onPress}
          modAlt
          style={{ alignItems: 'flex-start' }}
          {...tID(`carousel-item-${index}`, { testID })}
        />
      </View>
    );
  };
  const moreLink = link && (
    <View style={[carouselStyles[linkPosition], contentStyle]}>
      <Link
        accessibilityLabel={link.a11yLabel}
        accessibilityRole={link.role}
        onPress={link.onPress}
        modBold
        modTextDecoration={false}
        {...tID('carousel-link', { testID })}
      >
        {link.content}
      </Link>
    </View>
  );

  return (
    <View>
      {linkPosition === 'header' && moreLink}
      {items.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[carouselStyles.contentContainer, contentStyle]}
          {...tID('carousel-container', { testID })}
        >
          {items.slice(0, count).map((item, index) => (
            <Fragment key={keyExtractor?.(item, index) ?? index}>
              {(itemRenderer ?? renderTile)(item, index, items)}
            </Fragment>
          ))}
        </ScrollView>
      )}
      {linkPosition === 'footer' && moreLink}
    </View>
  );
}

/** For custom rows that should look like a carousel. */
export const carouselStyles = StyleSheet.create({
  contentContainer: {
    alignItems: 'stretch',
    paddingHorizontal: spacing['ks-spacing-xsmall'],
    paddingVertical: spacing['ks-spacing-xxsmall'],
  },
  scrollItem: { width: 152, minHeight: 75, marginHorizontal: spacing['ks-spacing-xxsmall'] },
  header: {
    alignItems: 'flex-end',
    marginBottom: spacing['ks-spacing-small'],
    paddingHorizontal: spacing['ks-spacing-small'],
  },
  footer: {
    alignItems: 'flex-end',
    marginTop: spacing['ks-spacing-small'],
    paddingHorizontal: spacing['ks-spacing-small'],
  },
});
