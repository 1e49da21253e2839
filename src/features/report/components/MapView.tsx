import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';

import { KsUiButton, useFailureToast } from '@/components';
import { useTranslation } from '@/i18n';
import { type MapHandle, MapPanel, type MapPoint } from '@/platform/map';
import { useLocation } from '@/shared/hooks/useLocation';
import { tID } from '@/shared/testId';
import { boxShadow, rem, spacing } from '@/theme';

import { ensureLocationAccess } from '../ensureLocationAccess';
import { ReportLogger } from '../logger';

/** Degrees of latitude: a few streets. */
const SPAN = 0.003;
const MARKER_MOVE_MS = 500;
const CENTRING_MS = 1000;

const isSamePoint = (one?: MapPoint, other?: MapPoint) =>
  one?.latitude === other?.latitude && one?.longitude === other?.longitude;

type Props = {
  markerLocation?: MapPoint;
  /** A tap, a long press or a dropped marker. The parent moves the marker through `markerLocation`. */
  onUpdateMarker: (point: MapPoint) => void;
};

/** A map to mark a place on. It follows the marker, and opens on the phone's position without one. */
export function MapView({ markerLocation, onUpdateMarker }: Props) {
  const { t } = useTranslation('report');
  const { width, height } = useWindowDimensions();
  const { getCurrentLocation } = useLocation();
  const showFailure = useFailureToast();
  const map = useRef<MapHandle>(null);
  const [canCentre, setCanCentre] = useState(!!markerLocation);
  const [showsPosition, setShowsPosition] = useState(!!markerLocation);
  const centringTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The last marker point, which the map needn't move to again. */
  const placed = useRef(markerLocation);

  const regionOf = ({ latitude, longitude }: MapPoint) => ({
    latitude,
    longitude,
    latitudeDelta: SPAN,
    longitudeDelta: (SPAN * width) / height,
  });

  const centreOnPosition = async (onFailure?: () => void) => {
    const markerBefore = placed.current;
    const position = await getCurrentLocation().catch((error: unknown) => ReportLogger.error(error));
    if (!position && map.current) onFailure?.();
    if (!position || !map.current) return;
    setShowsPosition(true);
    // Finding the position can take seconds: don't move away from a place that was marked meanwhile.
    if (placed.current !== markerBefore) return;
    map.current.animateToRegion(regionOf(position.coords), CENTRING_MS);
    // The animation itself changes the region, so the button is deactivated only afterwards.
    clearTimeout(centringTimer.current);
    centringTimer.current = setTimeout(() => setCanCentre(false), CENTRING_MS + 100);
  };

  const centreOnRequest = async () => {
    if (await ensureLocationAccess()) await centreOnPosition(showFailure);
  };

  const start = useEffectEvent(() => !markerLocation && centreOnPosition());
  useEffect(() => {
    void start();
    return () => clearTimeout(centringTimer.current);
  }, []);

  const followMarker = useEffectEvent((point?: MapPoint) => {
    if (isSamePoint(point, placed.current)) return;
    placed.current = point;
    if (!point) return;
    clearTimeout(centringTimer.current);
    map.current?.animateToRegion(regionOf(point), MARKER_MOVE_MS);
  });
  useEffect(() => followMarker(markerLocation), [markerLocation]);

  return (
    <View style={styles.area}>
      <MapPanel
        ref={map}
        initialRegion={markerLocation && regionOf(markerLocation)}
        marker={markerLocation}
        showsPosition={showsPosition}
        onPress={(point) => {
          Keyboard.dismiss();
          onUpdateMarker(point);
        }}
        onMarkerDrop={(point) => {
          placed.current = point;
          onUpdateMarker(point);
        }}
        onRegionChange={() => setCanCentre(true)}
        {...tID('mapView.map')}
      />
      <View style={styles.centre}>
        <KsUiButton
          icon="location-gps"
          modNarrow
          modDisabled={!canCentre}
          accessibilityLabel={t('details.addLocation.centerLocation.a11yLabel')}
          onPress={centreOnRequest}
          {...tID('mapView.centerLocation')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, minHeight: rem(30) },
  centre: {
    ...boxShadow['ks-base-box-shadow-small'],
    position: 'absolute',
    top: spacing['ks-spacing-small'],
    right: spacing['ks-spacing-small'],
  },
});
