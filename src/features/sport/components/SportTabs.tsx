import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { KsUiTabList, Pager } from '@/components';
import { useTranslation } from '@/i18n';
import { DetailTabs } from '@/shared/records/sport';

import { label } from '../texts';

type Props = {
  tab: DetailTabs;
  onTabChange: (tab: DetailTabs) => void;
  clubs: ReactNode;
  locations: ReactNode;
  /** The pages fill the remaining height unless given. */
  pagesStyle?: StyleProp<ViewStyle>;
  testID: string;
};

/** Clubs and locations on two pages that a swipe or a tab switches between. */
export function SportTabs({ tab, onTabChange, clubs, locations, pagesStyle, testID }: Props) {
  const { t } = useTranslation('sport');
  const titles = [
    { page: DetailTabs.sportclubs, ...label(t, 'sportClubs.title') },
    { page: DetailTabs.sportlocations, ...label(t, 'sportLocation.title') },
  ];
  return (
    <>
      <KsUiTabList
        tabs={titles.map(({ page, value, a11yLabel }) => ({
          label: value,
          a11yLabel,
          active: page === tab,
          onPress: () => onTabChange(page),
        }))}
        testID={testID}
      />
      <View style={pagesStyle ?? styles.fill}>
        {/* Absolutely positioned; otherwise the longest list would set the height in a scroll view. */}
        <Pager
          index={tab}
          onIndexChange={(page) => onTabChange(titles[page]!.page)}
          style={StyleSheet.absoluteFill}
        >
          {clubs}
          {locations}
        </Pager>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
