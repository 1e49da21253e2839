import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { KsUiButton, KsUiModalFullScreen } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAccessibilityFocus } from '@/shared/hooks/useAccessibilityFocus';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { boxShadow, colorsRaw, form, spacing, textStyles } from '@/theme';

import { addressText, streetLine, toMapPoint } from '../location';
import { useReportContext } from '../ReportContext';
import { usePointLookup } from '../usePointLookup';
import { LocationSearch } from './LocationSearch';
import { MapView } from './MapView';
import { LocationHeader } from './SheetHeader';

const gap = spacing['ks-spacing-small'];

/** A map and a search to choose the general report's place. The report changes only when it is confirmed. */
export function LocationModal({ visible, onPressClose }: { visible: boolean; onPressClose: () => void }) {
  const { t } = useTranslation('report');
  const { width, height } = useWindowDimensions();
  const searchHeight = form['ks-form-input-height-large'] * useFontSizeMultiplier();
  // With large text the panel would cover the map, so it then scrolls below it.
  const isTextLarge = useIsTextLarge();
  const { state, updateLocation } = useReportContext();
  const [unconfirmed, setUnconfirmed] = useState<typeof state.location>();
  const pending = unconfirmed ?? state.location;
  const lookup = usePointLookup(pending, setUnconfirmed);
  const [searchText, setSearchText] = useState('');
  const typed = searchText.trim().toLowerCase();
  // Confirming would keep another place than the one that was typed.
  const isUnchosen = !!typed && !!pending && typed !== streetLine(pending.address).trim().toLowerCase();
  const [panelRef, focusPanel] = useAccessibilityFocus();
  useAnnounce(visible && unconfirmed && addressText(unconfirmed.address));

  const goBack = () => {
    lookup.cancel();
    if (state.location) setUnconfirmed(undefined);
    onPressClose();
  };

  const confirm = () => {
    updateLocation(pending);
    setUnconfirmed(undefined);
    onPressClose();
  };

  const panel = (
    <SafeAreaView
      edges={['bottom', 'right']}
      style={!isTextLarge && [styles.footer, width > height && { width: width / 3 }]}
    >
      <View ref={panelRef} style={styles.panel}>
        <Text style={textStyles.paragraph}>{t('details.addLocation.description')}</Text>
        <KsUiButton
          modBlock
          modLarge
          // During a lookup the marker has moved, but the pending location hasn't yet.
          modDisabled={!pending || lookup.isBusy || isUnchosen}
          status={lookup.isBusy ? 'loading' : 'default'}
          accessibilityLabel={t('details.addLocation.confirm.a11yLabel')}
          onPress={confirm}
          {...tID('addLocationModal.confirmLocation')}
        >
          {t('details.addLocation.confirm.label')}
        </KsUiButton>
      </View>
    </SafeAreaView>
  );

  const a11yTitle = t('details.addLocation.title.a11yLabel');
  return (
    <KsUiModalFullScreen visible={visible} onRequestClose={goBack} accessibilityLabel={a11yTitle}>
      <LocationHeader title={t('details.addLocation.title.value')} a11yTitle={a11yTitle} onBack={goBack} />
      <View style={[styles.body, { paddingTop: searchHeight + 2 * gap }]}>
        <View style={styles.search}>
          <LocationSearch
            // Set again after each lookup, so that a failed one resets the text along with the marker.
            location={lookup.isBusy ? undefined : pending?.address}
            onLocationChange={({ coordinates }) => {
              // The chosen result disappears, and the focus with it.
              focusPanel();
              void lookup.choose(toMapPoint(coordinates));
            }}
            onTextChange={setSearchText}
          />
        </View>
        <ScrollView
          scrollEnabled={isTextLarge}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.scrolled}
        >
          <MapView markerLocation={lookup.marker} onUpdateMarker={lookup.choose} />
          {isTextLarge && panel}
        </ScrollView>
        {!isTextLarge && panel}
      </View>
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  // The search results overlay the map.
  search: { position: 'absolute', top: gap, left: 0, right: 0, maxHeight: '90%', zIndex: 1 },
  scrolled: { flexGrow: 1 },
  footer: { position: 'absolute', right: 0, bottom: 0, width: '100%', pointerEvents: 'box-none' },
  panel: {
    ...boxShadow['ks-base-box-shadow-small'],
    gap,
    margin: gap,
    padding: gap,
    borderRadius: form['ks-form-border-radius'],
    backgroundColor: colorsRaw['ks-white'],
  },
});
