import type { MapPoint, MapRegion } from './types';

export type Pixel = { x: number; y: number };
export type Size = { width: number; height: number };

const METRES_PER_DEGREE = 111_320;

/** Converts between points and the pixels of a box that shows the region. Flat, which is exact enough for a town. */
export function project(region: MapRegion, { width, height }: Size) {
  const narrowing = Math.cos((region.latitude * Math.PI) / 180);
  const scale = Math.min(height / region.latitudeDelta, width / (region.longitudeDelta * narrowing));
  return {
    pixelsPerMetre: scale / METRES_PER_DEGREE,
    toPixel: ({ latitude, longitude }: MapPoint): Pixel => ({
      x: width / 2 + (longitude - region.longitude) * narrowing * scale,
      y: height / 2 - (latitude - region.latitude) * scale,
    }),
    toPoint: ({ x, y }: Pixel): MapPoint => ({
      latitude: region.latitude - (y - height / 2) / scale,
      longitude: region.longitude + (x - width / 2) / (narrowing * scale),
    }),
  };
}

export type Projection = ReturnType<typeof project>;
