import { type PointerEvent, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReducedMotion } from '../display';
import { answers, permissionStatus } from '../simulated';
import { type Pixel, project, type Size } from './projection';
import { GROUND, Streets } from './Streets.web';
import type { MapPanelProps, MapRegion } from './types';

export type { MapHandle, MapPoint } from './types';

const sampleTown = { latitude: 50.85, longitude: 4.35, latitudeDelta: 0.008, longitudeDelta: 0.012 };
/** Pixels that a pointer may move during a tap. */
const TAP_SLOP = 5;

type Gesture = { start: Pixel; region: MapRegion; isOnMarker: boolean; hasMoved: boolean };

function between(from: MapRegion, to: MapRegion, progress: number) {
  const region = { ...to };
  for (const key of ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const) {
    region[key] = from[key] + (to[key] - from[key]) * progress;
  }
  return region;
}

function pixelOf({ clientX, clientY, currentTarget }: PointerEvent): Pixel {
  const { left, top } = currentTarget.getBoundingClientRect();
  return { x: clientX - left, y: clientY - top };
}

export function MapPanel({ ref, ...props }: MapPanelProps) {
  const [size, setSize] = useState<Size>();
  const [region, setRegion] = useState(props.initialRegion ?? sampleTown);
  const isMotionReduced = useReducedMotion();
  const frame = useRef(0);

  const show = (next: MapRegion) => {
    cancelAnimationFrame(frame.current);
    setRegion(next);
    props.onRegionChange?.();
  };

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, milliseconds) => {
      const start = performance.now();
      const step = () => {
        const time = isMotionReduced ? 1 : Math.min(1, (performance.now() - start) / milliseconds);
        show(between(region, target, 1 - (1 - time) ** 3));
        if (time < 1) frame.current = requestAnimationFrame(step);
      };
      step();
    },
  }));
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  return (
    <View
      aria-hidden={props.isStatic}
      style={[StyleSheet.absoluteFill, styles.panel, props.isStatic && styles.untouchable]}
      // A screen that is covered by another measures 0.
      onLayout={({ nativeEvent: { layout } }) => layout.width * layout.height > 0 && setSize(layout)}
      testID={props.testID}
    >
      {size && <Drawing panel={props} size={size} region={region} onMove={show} />}
    </View>
  );
}

type DrawingProps = { panel: MapPanelProps; size: Size; region: MapRegion; onMove(region: MapRegion): void };

/** Dragging pans the map or moves the marker; the mouse wheel zooms. */
function Drawing({ panel, size, region, onMove }: DrawingProps) {
  const svg = useRef<SVGSVGElement>(null);
  const gesture = useRef<Gesture>(undefined);
  const [draggedPin, setDraggedPin] = useState<Pixel>();
  const projection = project(region, size);
  const restingPin = panel.marker && projection.toPixel(panel.marker);
  const pin = draggedPin ?? restingPin;
  const position = panel.showsPosition && permissionStatus('location') === 'granted' && answers.position;
  const dot = position && projection.toPixel(position.coords);

  const zoom = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    const latitudeDelta = Math.min(0.1, Math.max(0.0005, region.latitudeDelta * 1.002 ** event.deltaY));
    const longitudeDelta = (region.longitudeDelta * latitudeDelta) / region.latitudeDelta;
    onMove({ ...region, latitudeDelta, longitudeDelta });
  });
  useEffect(() => {
    // React's own wheel listener is passive, so the page would scroll too.
    const element = svg.current;
    const listener = (event: WheelEvent) => zoom(event);
    element?.addEventListener('wheel', listener);
    return () => element?.removeEventListener('wheel', listener);
  }, []);

  const begin = (event: PointerEvent) => {
    if (event.button !== 0) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    const isOnMarker = !!(event.target as Element).closest('[data-testid=map-marker]');
    gesture.current = { start: pixelOf(event), region, isOnMarker, hasMoved: false };
  };

  /** Where the marker's tip is while it is dragged. */
  const track = (event: PointerEvent) => {
    const current = gesture.current;
    if (!current) return undefined;
    const { x, y } = pixelOf(event);
    const [dx, dy] = [x - current.start.x, y - current.start.y];
    if (!current.hasMoved && Math.hypot(dx, dy) <= TAP_SLOP) return undefined;
    current.hasMoved = true;
    if (current.isOnMarker) return restingPin && { x: restingPin.x + dx, y: restingPin.y + dy };
    const centre = project(current.region, size).toPoint({ x: size.width / 2 - dx, y: size.height / 2 - dy });
    onMove({ ...current.region, ...centre });
    return undefined;
  };

  const stop = () => {
    gesture.current = undefined;
    setDraggedPin(undefined);
  };

  const finish = (event: PointerEvent) => {
    const drop = track(event);
    const isTap = gesture.current && !gesture.current.hasMoved && !gesture.current.isOnMarker;
    stop();
    if (drop) panel.onMarkerDrop?.(projection.toPoint(drop));
    else if (isTap) panel.onPress?.(projection.toPoint(pixelOf(event)));
  };

  return (
    <svg
      ref={svg}
      role="img"
      aria-label="Kaart"
      width={size.width}
      height={size.height}
      style={{ flex: 'none', touchAction: 'none', userSelect: 'none', cursor: 'crosshair' }}
      onPointerDown={begin}
      onPointerMove={(event) => setDraggedPin(track(event))}
      onPointerUp={finish}
      onPointerCancel={stop}
    >
      <Streets projection={projection} size={size} />
      {dot && <circle cx={dot.x} cy={dot.y} r={7} fill="#1a73e8" stroke="white" strokeWidth={3} />}
      {pin && (
        <g data-testid="map-marker" transform={`translate(${pin.x} ${pin.y})`} cursor="grab">
          <path d="M0 0C-4-10-13-16-13-26a13 13 0 0 1 26 0C13-16 4-10 0 0Z" fill="#d2373c" stroke="white" />
          <circle cy={-26} r={4.5} fill="white" />
        </g>
      )}
    </svg>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', backgroundColor: GROUND },
  untouchable: { pointerEvents: 'none' },
});
