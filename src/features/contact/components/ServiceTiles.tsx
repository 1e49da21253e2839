import { ScrollView, useWindowDimensions, View } from 'react-native';

import { embedTiles, KsUiInfoTilePressable, serviceTiles, useServices } from '@/components';
import config, { LANDSCAPE_WIDTH } from '@/config';
import { useTranslation } from '@/i18n';
import { useConnectionContext } from '@/shared/connection';
import { EmbedServices } from '@/shared/enums';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { rem, spacing } from '@/theme';

import { contactStyles } from './styles';
import { TileBand } from './TileBand';

/** Reports, appointments and the tenant's own online services, in a strip that scrolls when they don't fit. */
export function ServiceTiles({ testID }: { testID?: string }) {
  const { t } = useTranslation();
  const { offline } = useConnectionContext();
  const { places, open } = useServices();
  const multiplier = useFontSizeMultiplier();
  const { width } = useWindowDimensions();
  const tiles = [
    ...serviceTiles(places, offline, t),
    ...embedTiles(config.embeds, EmbedServices.CONTACT, t('contact:title.value')),
  ];
  const rowWidth = Math.min(width, LANDSCAPE_WIDTH) - 2 * spacing['ks-spacing-xsmall'];
  const scrolls = tiles.length > 2 || multiplier > 1;
  const tileWidth = scrolls ? rem(13) * Math.max(1, multiplier) : rowWidth / 2;

  return (
    <TileBand>
      <ScrollView
        horizontal
        scrollEnabled={scrolls}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: (width - rowWidth) / 2 }}
      >
        {tiles.map(({ target, ...tile }) => (
          <View key={tile.title} style={[contactStyles.tile, { width: tileWidth }]}>
            <KsUiInfoTilePressable
              {...tile}
              iconType="normal"
              modCentered
              modShadow
              accessibilityRole="link"
              onPress={() => open(target)}
              testID={testID}
            />
          </View>
        ))}
      </ScrollView>
    </TileBand>
  );
}
