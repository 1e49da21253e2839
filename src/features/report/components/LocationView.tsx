import { StyleSheet, View } from 'react-native';

import { MapPanel } from '@/platform/map';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { type ReportLocation, toMapPoint } from '../location';

const SPAN = 0.0015;

/** A small, static map of the chosen location. Its parent handles presses. */
export function LocationView({ location }: { location: ReportLocation }) {
  const point = toMapPoint(location);
  return (
    <View style={styles.box}>
      <MapPanel
        key={`${location.lat},${location.lng}`}
        initialRegion={{ ...point, latitudeDelta: SPAN, longitudeDelta: SPAN }}
        marker={point}
        isStatic
        {...tID('locationView.map')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: rem(15) } });
