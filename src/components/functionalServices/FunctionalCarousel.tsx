import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useServices } from '@/components/services';
import { TenantChangeModal } from '@/components/tenantSwitcher';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { useConnectionContext } from '@/shared/connection';
import { useGaldrum, useLibraryConnection } from '@/store';
import { colorsRaw } from '@/theme';

import { HeaderTiles } from './HeaderTiles';
import { homeTiles } from './homeTiles';
import { ShortLinks } from './ShortLinks';
import { UpdateBanner } from './UpdateBanner';

/** The service tiles on the home screen. */
export function FunctionalCarousel({ testID }: { testID?: string }) {
  const { t } = useTranslation();
  const { places, open } = useServices();
  const { offline } = useConnectionContext();
  const isLibraryConnected = useLibraryConnection({ isFresh: true }).isConnected;
  const event = useEvent();
  const [showsTenants, setShowsTenants] = useState(false);

  const isDemoBuild = device.bundleId.includes('.demo');
  const tiles = homeTiles({ config, isDemoBuild, offline, places, isLibraryConnected, event }, t);

  return (
    <View style={styles.block}>
      {showsTenants && <TenantChangeModal onClose={() => setShowsTenants(false)} />}
      <HeaderTiles
        tiles={tiles.map(({ target, ...tile }) => ({
          ...tile,
          onPress: () => (target === 'tenants' ? setShowsTenants(true) : open(target)),
        }))}
      />
      <UpdateBanner />
      <ShortLinks testID={testID} />
    </View>
  );
}

function useEvent() {
  const galdrum = useGaldrum();
  if (!galdrum.isGaldrumAddonActive) return undefined;
  return {
    title: galdrum.galdrumEmbedTitle,
    icon: galdrum.galdrumEmbedIcon,
    url: galdrum.galdrumEmbedUrl,
    client: galdrum.galdrumEmbedClient,
  };
}

const styles = StyleSheet.create({
  block: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
});
