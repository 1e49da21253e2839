import type { Ref } from 'react';

/** In decimal degrees. */
export type MapPoint = { latitude: number; longitude: number };
/** A centre, and the spans that must at least be visible around it. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { animateToRegion(region: MapRegion, milliseconds: number): void };

/** A map that fills its parent. It reports points for gestures only, never for a changed `marker`. */
export type MapPanelProps = {
  /** Read once. Without it the map opens on its own default. */
  initialRegion?: MapRegion;
  marker?: MapPoint;
  /** A picture of a place: touches go to what is behind it. */
  isStatic?: boolean;
  /** The dot at the phone's position. Android looks at the permission only when this turns on. */
  showsPosition?: boolean;
  /** A tap or a long press. */
  onPress?: (point: MapPoint) => void;
  onMarkerDrop?: (point: MapPoint) => void;
  /** The visible region has changed, by a gesture or an animation. */
  onRegionChange?: () => void;
  ref?: Ref<MapHandle>;
  testID?: string;
};
