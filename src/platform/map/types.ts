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
  /** Not interactive: touches pass through to the view behind it. */
  isStatic?: boolean;
  /** Shows the dot at the phone's position. Android checks the permission only when this turns on. */
  showsPosition?: boolean;
  /** A tap or a long press. */
  onPress?: (point: MapPoint) => void;
  onMarkerDrop?: (point: MapPoint) => void;
  /** The visible region has changed, by a gesture or an animation. */
  onRegionChange?: () => void;
  ref?: Ref<MapHandle>;
  testID?: string;
};
