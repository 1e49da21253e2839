/*
 * Shows a horizontally scrolling row with a tile for the library, which opens the library at an
 * entrance chosen by the connection state. The tile appears only when both the theme and the app's
 * configuration list the service. Other service names passed in are ignored.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { KsUiInfoTilePressable, libraryEntrance } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/routes/navigation';
import { FunctionalServices } from '@/shared/enums';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { useLibraryConnection } from '@/store';
import { rem, spacing } from '@/theme';

const { LIBRARY } = FunctionalServices;

/** A theme's connected services. Only the library is supported. */
export function ConnectedServicesBlock({ services }: { services: string[] }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isConnected } = useLibraryConnection({ isFresh: true });
  // The tile grows with the user's font size but does not shrink below its base width. A
  // multiplier of 1.5 gives `rem(13) * 1.5`, and 0.8 still gives `rem(13)`.
  const width = rem(13) * Math.max(1, useFontSizeMultiplier());

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.carouselContainer}
      contentContainerStyle={styles.servicesContentContainer}
      {...tID('functional-services')}
    >
      {services.includes(LIBRARY) && config.functionalServices.includes(LIBRARY) && (
        <View style={[styles.servicesScrollItem, { width }]}>
          <KsUiInfoTilePressable
            title={t('general.functionalTile.library.value')}
            accessibilityLabel={t('general.functionalTile.library.a11yLabel')}
            iconType="normal"
            iconName="book"
            modCentered
            modShadow
            onPress={() => navigation.navigate('library', libraryEntrance(isConnected))}
            {...tID(`functional-services.${LIBRARY}`)}
          />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The negative margin equals the horizontal padding of `WhiteBox`, so inside such a box the row
 * scrolls up to the box's edges. The content padding and the item margin then move the tiles
 * inwards again. Change these values together with that padding.
 */
const styles = StyleSheet.create({
  carouselContainer: { marginHorizontal: -spacing['ks-spacing-small'] },
  servicesContentContainer: {
    paddingHorizontal: spacing['ks-spacing-xsmall'],
    paddingVertical: spacing['ks-spacing-xxsmall'],
  },
  servicesScrollItem: { marginHorizontal: spacing['ks-spacing-xxsmall'] },
});
