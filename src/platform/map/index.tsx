import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';

import type { MapHandle, MapPanelProps, MapPoint } from './types';

export type { MapHandle, MapPoint } from './types';

type PointEvent = { nativeEvent: { coordinate: MapPoint; action?: string } };

export function MapPanel({ ref, marker, isStatic = false, onPress, onMarkerDrop, ...props }: MapPanelProps) {
  const map = useRef<NativeMap>(null);
  const isReady = useRef(false);
  // Android drops a move that comes before the map is ready.
  const earlyMove = useRef<Parameters<MapHandle['animateToRegion']>>(undefined);

  useImperativeHandle(ref, () => ({
    animateToRegion: (...move) => {
      if (isReady.current) map.current?.animateToRegion(...move);
      else earlyMove.current = move;
    },
  }));

  const handleReady = () => {
    isReady.current = true;
    if (earlyMove.current) map.current?.animateToRegion(...earlyMove.current);
    earlyMove.current = undefined;
  };

  const handlePress = ({ nativeEvent }: PointEvent) => {
    if (nativeEvent.action !== 'marker-press') onPress?.(nativeEvent.coordinate);
  };

  return (
    <View aria-hidden={isStatic} style={[StyleSheet.absoluteFill, isStatic && styles.untouchable]}>
      <NativeMap
        ref={map}
        style={StyleSheet.absoluteFill}
        initialRegion={props.initialRegion}
        scrollEnabled={!isStatic}
        zoomEnabled={!isStatic}
        zoomTapEnabled={false}
        showsUserLocation={props.showsPosition}
        showsMyLocationButton={false}
        showsIndoors={false}
        toolbarEnabled={false}
        onMapReady={handleReady}
        onPress={handlePress}
        onLongPress={handlePress}
        // On Android a tap on a shop or a bus stop is not a press.
        onPoiClick={handlePress}
        onRegionChangeComplete={() => props.onRegionChange?.()}
        testID={props.testID}
      >
        {marker && (
          <Marker
            coordinate={marker}
            draggable={!isStatic}
            onDragEnd={({ nativeEvent }) => onMarkerDrop?.(nativeEvent.coordinate)}
          />
        )}
      </NativeMap>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
