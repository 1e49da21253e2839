// Flat SVG shapes for the sample pictures. Upright shapes are positioned by the middle of their base.

export const color = {
  ink: '#27324d',
  white: '#ffffff',
  cream: '#fff4df',
  sand: '#ecd9b6',
  sky: '#cde8f7',
  blue: '#3f7fc4',
  water: '#6dbbdd',
  teal: '#2b9c95',
  grass: '#93cb7f',
  leaf: '#5aa86c',
  forest: '#37835f',
  yellow: '#ffc94d',
  orange: '#f29a4a',
  red: '#df5f50',
  brick: '#b8604b',
  pink: '#f3b3ab',
  purple: '#6f5aa8',
  wood: '#94623f',
  road: '#68738a',
  stone: '#d5dae3',
};

/**
 * `person` takes both skin and hair by `look % 5`, so a skin keeps its hair colour unless the
 * caller passes another. With the six accents for clothes, looks repeat after 30.
 */
const skins = ['#f5c9a6', '#8d5a3b', '#e0a87c', '#f8d7bd', '#b97a50'];
const hairs = ['#5b3a29', '#1f2233', '#27324d', '#d9963c', '#33241d'];
/**
 * The order matters: neighbours must differ, also where the row wraps from the last to the first.
 */
const accents = [color.red, color.teal, color.yellow, color.blue, color.orange, color.purple];

/** A bright colour that differs from its neighbours in a row. */
export const accent = (index: number) => accents[index % accents.length]!;

/**
 * Joins the drawings in index order. SVG paints in that order, so a later one covers an earlier
 * one.
 */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * `x` and `y` are the top left corner. SVG applies `rx` to both directions when `ry` is absent, so
 * one radius rounds the corners evenly.
 */
export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
/**
 * The round caps reach half the stroke width past both ends of the path.
 */
export const line = (path: string, stroke: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The scale applies around the shape's own origin, so its base stays at `x`, `y` whatever the
 * size. With scale 2 at (100, 300), the point (0, -50) lands at (100, 200).
 */
export const place = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;
/**
 * The opacity is on the group, so overlapping parts don't show through each other.
 */
export const faded = (opacity: number, ...parts: string[]) => `<g opacity="${opacity}">${parts.join('')}</g>`;

export const background = (fill: string) => rect(0, 0, 600, 400, fill);
/**
 * Reaches from `top` to the lower edge of the 600 by 400 drawing, so `top` may not exceed 400.
 */
export const ground = (top: number, fill: string) => rect(0, top, 600, 400 - top, fill);

const cloud = (x: number, y: number, scale = 1) =>
  place(
    x,
    y,
    scale,
    rect(-45, -10, 90, 22, color.white, 11),
    circle(-12, -12, 19, color.white),
    circle(14, -8, 14, color.white),
  );

/**
 * Fills the whole drawing, so it has to come before everything else in a picture.
 */
export const sky = (fill = color.sky) =>
  background(fill) +
  circle(505, 68, 30, color.yellow) +
  cloud(95, 66) +
  cloud(455, 92, 0.8) +
  cloud(260, 42, 0.55);

/**
 * `T` mirrors the previous control point, so the far ridge rises on the left and dips on the right
 * without a kink at x = 300. The near hill comes second to overlap it, and both run down to 400 to
 * leave no gap.
 */
export const hills = (top: number) =>
  shape(`M0 ${top} Q130 ${top - 60} 300 ${top - 5} T600 ${top - 25} V400 H0Z`, '#b9dea4') +
  shape(`M0 ${top + 35} Q260 ${top - 10} 600 ${top + 30} V400 H0Z`, color.grass);

/**
 * The trunk and branches come last so that they stay visible in front of the crown.
 */
export const tree = (x: number, y: number, scale = 1, fill = color.leaf) =>
  place(
    x,
    y,
    scale,
    circle(0, -88, 34, fill),
    circle(-22, -62, 26, fill),
    circle(22, -62, 26, fill),
    line('M0 0 V-70 M0 -36 L-15 -54 M0 -48 L13 -63', color.wood, 6),
  );

/**
 * The crown ends at -72 + 58 = -14, so the trunk shows below it and disappears nowhere behind it.
 */
export const poplar = (x: number, y: number, scale = 1) =>
  place(x, y, scale, oval(0, -72, 17, 58, color.forest), line('M0 0 V-50', color.wood, 4));

export const flower = (x: number, y: number, fill: string) =>
  place(
    x,
    y,
    1,
    line('M0 0 V-14', color.forest, 2),
    circle(0, -17, 6, fill),
    circle(0, -17, 2.4, color.cream),
  );

/** A town house with a stepped or a pointed gable. */
export const house = (x: number, y: number, scale: number, fill: string, isStepped = false) =>
  place(
    x,
    y,
    scale,
    isStepped
      ? shape('M-40 0 V-122 H-29 V-137 H-18 V-152 H-8 V-166 H8 V-152 H18 V-137 H29 V-122 H40 V0Z', fill)
      : shape('M-40 0 V-112 L0 -152 L40 -112 V0Z', fill) + line('M-41 -111 L0 -152 L41 -111', color.ink, 6),
    circle(0, -124, 7, color.cream),
    times(6, (i) => rect(-29 + (i % 3) * 22, -104 + Math.floor(i / 3) * 32, 14, 22, color.cream, 2)),
    rect(-27, -36, 19, 36, color.ink, 2),
    rect(2, -35, 27, 22, color.cream, 2),
  );

/**
 * The flags hang on the string because both use the same curve. For this Q path, x is 600t and the
 * sag is 2 · 70 · t(1 - t), hence the 140 below. Changing the 70 means changing the 140 too.
 */
export const bunting = (y: number) =>
  line(`M0 ${y} Q300 ${y + 70} 600 ${y}`, color.white, 2) +
  times(15, (i) => {
    // The half step centres the flags: the first hangs at x = 20, the middle one at 300 with a sag
    // of 35, the last at 580.
    const along = (i + 0.5) / 15;
    return place(along * 600, y + 140 * along * (1 - along), 1, shape('M-12 0 H12 L0 24Z', accent(i)));
  });

/**
 * Paths relative to a point on the ground between the feet, for a body with shoulders near -74 and
 * hips at -44. A new pose has to pass through those heights, or the limbs come loose from the body
 * that `person` draws over them.
 */
const poses = {
  standing: { arms: 'M-19 -44 L-12 -74 H12 L19 -44', legs: 'M-6 -3 V-44 H6 V-3' },
  walking: { arms: 'M-21 -47 L-11 -74 H11 L23 -50', legs: 'M-15 -3 L-4 -44 H4 L10 -24 L13 -3' },
  waving: { arms: 'M-19 -44 L-12 -74 H12 L26 -82 L30 -102', legs: 'M-7 -3 L-5 -44 H5 L8 -3' },
  cheering: { arms: 'M-29 -103 L-12 -74 H12 L29 -103', legs: 'M-12 -3 L-5 -44 H5 L12 -3' },
  running: {
    arms: 'M-24 -47 L-27 -64 L-9 -75 H9 L21 -60 L35 -70',
    legs: 'M-32 -16 L-12 -20 L-3 -44 L18 -30 L20 -3',
  },
  holding: { arms: 'M-8 -52 L-20 -56 L-12 -74 H12 L20 -56 L8 -52', legs: 'M-6 -3 V-44 H6 V-3' },
  cycling: { arms: 'M4 -73 L22 -60 L40 -58', legs: 'M-3 -44 L19 -32 L8 -8' },
};

/** `look` chooses skin, hair and clothes. */
export function person(
  x: number,
  y: number,
  scale: number,
  look: number,
  pose: keyof typeof poses = 'standing',
  hair = hairs[look % hairs.length]!,
) {
  const skin = skins[look % skins.length]!;
  // The order makes the layers: long hair, for even looks only, lies behind the body, the shirt
  // covers the tops of the limbs, and the fringe and face go over the head.
  return place(
    x,
    y,
    scale,
    look % 2 ? '' : rect(-13, -104, 26, 29, hair, 11),
    line(poses[pose].legs, color.ink, 9),
    line(poses[pose].arms, skin, 6.5),
    rect(-13.5, -80, 27, 41, accent(look), 9),
    rect(-3.5, -86, 7, 9, skin, 3),
    circle(0, -94, 11, skin),
    shape('M-12 -93 C-14 -111 14 -111 12 -93 Q4 -96 0 -101 Q-5 -95 -12 -93Z', hair),
    circle(-4, -93, 1.1, color.ink),
    circle(4, -93, 1.1, color.ink),
    line('M-3 -89 Q0 -86.5 3 -89', color.ink, 1),
  );
}

/**
 * The radius and half the stroke bring the tyre to -23 + 22 + 2 = 1, about on the ground line.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="-23" r="22" fill="none" stroke="${color.ink}" stroke-width="4"/>`;

/**
 * The rider's offset fits the `cycling` pose to the frame: the hands at (40, -58) move to (26,
 * -77), on the handlebar, and the hips at (-3, -44) to (-17, -63), on the saddle. Move the frame
 * and the rider together. The helmet's `look + 2` gives it another colour than the shirt.
 */
export const cyclist = (x: number, y: number, scale: number, look: number) =>
  place(
    x,
    y,
    scale,
    wheel(-38),
    wheel(42),
    line('M-38 -23 L-16 -56 H30 L-3 -23Z M-3 -23 L-18 -62 M42 -23 L26 -76', color.cream, 4),
    person(-14, -19, 1, look, 'cycling'),
    shape('M-28 -116 C-28 -135 0 -135 2 -116Z', accent(look + 2)),
  );

/**
 * The seller stands behind the goods and the counter because those are drawn later. Each awning
 * stripe is 22 wide at the top and 26 at the bottom, so six of them widen from 132 to 156.
 * Dividing by 2.5 spreads ten pieces over four colours in groups of 3, 2, 3 and 2.
 */
export const stall = (x: number, y: number, fill: string, look: number) =>
  place(
    x,
    y,
    1,
    line('M-66 0 V-125 M66 0 V-125', color.wood, 5),
    person(0, -4, 0.95, look),
    times(6, (i) =>
      shape(
        `M${-78 + i * 26} -118 L${-66 + i * 22} -152 h22 L${-52 + i * 26} -118 q-13 18 -26 0Z`,
        i % 2 ? color.white : fill,
      ),
    ),
    times(10, (i) =>
      circle(-58 + i * 13, -48, 8, [color.red, color.orange, color.leaf, color.yellow][Math.floor(i / 2.5)]!),
    ),
    rect(-72, -46, 144, 46, color.wood, 3),
    rect(-24, -34, 48, 20, color.cream, 3),
  );

/**
 * `seed` shifts the heights and colours, so cases side by side can differ while the same seed
 * always gives the same picture. It should be a whole number of at least 0, as it ends up in array
 * indexes.
 */
export const bookcase = (x: number, y: number, seed: number) =>
  place(
    x,
    y,
    1,
    rect(-80, -250, 160, 250, color.wood, 5),
    times(
      4,
      (row) =>
        rect(-72, -242 + row * 60, 144, 52, '#63412b') +
        times(9, (i) => {
          // Gives 32, 37, 42 or 47, below the 52 of a shelf. With row 0 and seed 0, book 1 gets 7
          // % 4 = 3 and so 47. Since 7 isn't a multiple of 4, neighbouring books differ in height.
          const height = 32 + ((i * 7 + row * 5 + seed) % 4) * 5;
          // The top is the shelf's floor minus the height, so books of all sizes stand on the
          // floor. A step of 5 through six colours walks backwards, which makes odd rows run the
          // other way while neighbours still differ.
          return rect(
            -69 + i * 15.5,
            -190 + row * 60 - height,
            13,
            height,
            accent(i * (row % 2 ? 5 : 1) + row + seed),
            2,
          );
        }),
    ),
  );

/**
 * The stems start at the right edges of the two heads, so moving a head means moving its end of
 * the line.
 */
export const note = (x: number, y: number, fill: string) =>
  place(x, y, 1, oval(-6, 0, 7, 5, fill), oval(14, -5, 7, 5, fill), line('M0 0 V-26 L20 -31 V-5', fill, 3));

export const bin = (x: number, y: number, fill: string) =>
  place(
    x,
    y,
    1,
    shape('M-31 -84 H31 L25 -4 H-25Z', fill),
    rect(-35, -94, 70, 12, color.ink, 4),
    circle(-20, -5, 8, color.ink),
    circle(20, -5, 8, color.ink),
    line('M0 -62 L12 -40 H-12Z', color.white, 4),
  );
