import { useEffect, useState } from 'react';

import type { Pixel, Projection, Size } from './projection';

type Street = { id: string; name: string; isRegionalRoad: boolean; path: { lat: number; lng: number }[] };

export const GROUND = '#e6eedd';
const LETTER_WIDTH = 6.5;

function useStreets() {
  const [streets, setStreets] = useState<Street[]>([]);
  useEffect(() => {
    const request = new AbortController();
    fetch('/local/streets', { signal: request.signal })
      .then((response) => response.json())
      .then((list: unknown) => Array.isArray(list) && setStreets(list as Street[]))
      // The map stays blank, as it does without tiles, and still reports taps.
      .catch(() => {});
    return () => request.abort();
  }, []);
  return streets;
}

/** The position of a label on the part of a line that is inside the box, if any. */
function placeName(from: Pixel, to: Pixel, { width, height }: Size) {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const horizontal = [-from.x / dx, (width - from.x) / dx];
  const vertical = [-from.y / dy, (height - from.y) / dy];
  const start = Math.max(0, Math.min(...horizontal), Math.min(...vertical));
  const end = Math.min(1, Math.max(...horizontal), Math.max(...vertical));
  if (!(start < end)) return [];
  const length = Math.hypot(dx, dy) * (end - start);
  // Off centre where there is room, since the marker is often in the middle.
  const along = start + (end - start) * (length > 300 ? 0.25 : 0.5);
  return {
    x: from.x + dx * along,
    y: from.y + dy * along,
    length,
    angle: (Math.atan(dy / dx) * 180) / Math.PI,
  };
}

/** The local backend's sample streets with their houses and names, in place of map tiles. */
export function Streets({ projection, size }: { projection: Projection; size: Size }) {
  const streets = useStreets().map((street) => {
    const corners = street.path.map(({ lat, lng }) => projection.toPixel({ latitude: lat, longitude: lng }));
    const parts = corners.slice(1).flatMap((corner, index) => placeName(corners[index]!, corner, size));
    const longest = parts.sort((one, other) => other.length - one.length)[0];
    return {
      ...street,
      points: corners.map(({ x, y }) => `${x},${y}`).join(' '),
      label: longest && longest.length > street.name.length * LETTER_WIDTH ? longest : undefined,
    };
  });
  const metres = (count: number) => count * projection.pixelsPerMetre;
  const layer = (width: number, color: string, regionalColor = color) =>
    streets.map(({ id, points, isRegionalRoad }) => (
      <polyline
        key={id}
        points={points}
        stroke={isRegionalRoad ? regionalColor : color}
        strokeWidth={width}
      />
    ));

  return (
    <>
      <g fill="none" strokeLinejoin="round">
        <g strokeDasharray={`${metres(16)} ${metres(8)}`} strokeDashoffset={metres(-4)}>
          {layer(metres(40), '#dcd5ca')}
        </g>
        <g strokeLinecap="round">
          {layer(metres(17), GROUND)}
          {layer(metres(10) + 2, '#c3c9cf', '#dfb75a')}
          {layer(metres(10), 'white', '#fde9a9')}
        </g>
      </g>
      <g
        fontFamily="sans-serif"
        fontSize={11}
        textAnchor="middle"
        fill="#454c54"
        stroke="white"
        strokeWidth={3}
      >
        {streets.map(
          ({ id, name, label }) =>
            label && (
              <text
                key={id}
                dy={4}
                paintOrder="stroke"
                transform={`translate(${label.x} ${label.y}) rotate(${label.angle})`}
              >
                {name}
              </text>
            ),
        )}
      </g>
    </>
  );
}
