// The sample region. Every town has the same street plan, in metres east and north of its centre.

export type Point = { lat: number; lng: number };
type Metres = [east: number, north: number];

export type Municipality = {
  name: string;
  nisCode: string;
  /** A second postal code covers the east of the town. */
  postalCodes: string[];
  centre: Point;
};

export const municipalities: Municipality[] = [
  // The simulated phone starts in the centre of Korvaal.
  { name: 'Korvaal', nisCode: '49001', postalCodes: ['9995', '9996'], centre: { lat: 50.85, lng: 4.35 } },
  { name: 'Lindemeer', nisCode: '49002', postalCodes: ['9997'], centre: { lat: 50.85, lng: 4.4 } },
  { name: 'Zavelbeek', nisCode: '49003', postalCodes: ['9998'], centre: { lat: 50.88, lng: 4.4 } },
  { name: 'Demostad', nisCode: '49999', postalCodes: ['9999'], centre: { lat: 50.82, lng: 4.35 } },
  // These have no tenant.
  { name: 'Heidebroek', nisCode: '49004', postalCodes: ['9994'], centre: { lat: 50.88, lng: 4.35 } },
  { name: 'Sint-Aldegem', nisCode: '49005', postalCodes: ['9993'], centre: { lat: 50.85, lng: 4.3 } },
  { name: 'Wilgenhove', nisCode: '49006', postalCodes: ['9987'], centre: { lat: 50.82, lng: 4.3 } },
];

const eastStartsAt = 250;

type PlannedStreet = {
  name: string;
  path: Metres[];
  firstNumber?: number;
  /** Box numbers by house number. */
  boxes?: Record<number, string[]>;
  isRegionalRoad?: boolean;
};

/** A street's place in this list gives its id: add new ones at the end. */
// prettier-ignore
const plan: PlannedStreet[] = [
  { name: 'Lindelaan', path: [[-420, 130], [-80, 120], [240, 150]] },
  { name: 'Kerkstraat', path: [[400, -300], [380, 0], [410, 320]], boxes: { 7: ['1', '2', '3'] } },
  { name: 'Burgemeester Van Ackerbroeckplein', path: [[-220, -120], [-80, -120]], firstNumber: 96, boxes: { 104: ['0101', '0102', '0203'] } },
  // Lies in both postal codes.
  { name: 'Stationsstraat', path: [[60, 0], [380, 0], [700, 40]], boxes: { 20: ['A', 'B'] } },
  { name: 'Markt', path: [[-80, 0], [60, 0]] },
  { name: 'Molenstraat', path: [[-80, 0], [-430, 0], [-640, -50]] },
  { name: 'Schoolstraat', path: [[-80, -300], [-80, 120], [-110, 320]] },
  { name: 'Nieuwstraat', path: [[60, -300], [60, 0], [90, 320]] },
  { name: 'Parklaan', path: [[-400, 320], [410, 320]] },
  { name: 'Gewestweg', path: [[-700, -300], [700, -300]], isRegionalRoad: true },
  { name: 'Kerkhofdreef', path: [[395, 170], [660, 230]] },
  { name: 'Sportlaan', path: [[-440, -300], [-430, 0], [-420, 130], [-400, 320]] },
  { name: 'Beekstraat', path: [[60, -150], [390, -150], [640, -120]] },
  { name: 'Sint-Annastraat', path: [[-220, -300], [-220, 0]] },
  { name: 'René Daelemansstraat', path: [[240, 0], [240, 320]] },
];

export type Street = {
  id: string;
  name: string;
  municipality: Municipality;
  path: Point[];
  isRegionalRoad: boolean;
  houses: House[];
};

type House = { number: string; boxes: string[]; postalCode: string; point: Point };

const metresPerDegree = 111_320;
const metresPerDegreeEast = (lat: number) => metresPerDegree * Math.cos((lat * Math.PI) / 180);

/** In metres; accurate enough within one region. */
export const distance = (one: Point, other: Point) =>
  Math.hypot((one.lat - other.lat) * metresPerDegree, (one.lng - other.lng) * metresPerDegreeEast(one.lat));

const toPoint = ({ lat, lng }: Point, [east, north]: Metres): Point => ({
  lat: Number((lat + north / metresPerDegree).toFixed(6)),
  lng: Number((lng + east / metresPerDegreeEast(lat)).toFixed(6)),
});

const plotWidth = 24;
const setback = 12;

/** The houses' positions in the order of their numbers: odd on the left, even on the right. */
const plotsAlong = (path: Metres[]) =>
  path.slice(1).flatMap(([toEast, toNorth], index) => {
    const [east, north] = path[index]!;
    const length = Math.hypot(toEast - east, toNorth - north);
    const [dx, dy] = [(toEast - east) / length, (toNorth - north) / length];
    return Array.from({ length: Math.floor(length / plotWidth) * 2 }, (_, plot): Metres => {
      const along = (Math.floor(plot / 2) + 0.5) * plotWidth;
      const aside = plot % 2 ? -setback : setback;
      return [east + dx * along - dy * aside, north + dy * along + dx * aside];
    });
  });

export const streets: Street[] = municipalities.flatMap((municipality, town) =>
  plan.map(({ name, path, firstNumber = 1, boxes = {}, isRegionalRoad = false }, index) => ({
    id: String((town + 1) * 1000 + index + 1),
    name,
    municipality,
    path: path.map((corner) => toPoint(municipality.centre, corner)),
    isRegionalRoad,
    houses: plotsAlong(path).map((plot, count) => ({
      number: String(firstNumber + count),
      boxes: boxes[firstNumber + count] ?? [],
      postalCode: municipality.postalCodes.at(plot[0] < eastStartsAt ? 0 : -1)!,
      point: toPoint(municipality.centre, plot),
    })),
  })),
);

export type Address = House & { street: Street };

export const addresses: Address[] = streets.flatMap((street) =>
  street.houses.map((house) => ({ ...house, street })),
);

export const nearestAddress = (point: Point) =>
  addresses.reduce((nearest, address) =>
    distance(point, address.point) < distance(point, nearest.point) ? address : nearest,
  );
