// Not expo-font, which searches its style sheet for every font and then polls until that has loaded.
import { whenIdle } from '../idle';
import type { FontFiles, Fonts } from './types';

/** The browser fetches a declared font when a text first needs it. In its build, a bundled file is a URL. */
function declare(files: FontFiles) {
  return Object.entries(files).map(([name, url]) => {
    const face = new FontFace(name, `url("${url}")`);
    document.fonts.add(face);
    return face;
  });
}

const load = (faces: FontFace[]) => Promise.all(faces.map((face) => face.load()));

export const loadFonts: Fonts['loadFonts'] = (files) => load(declare(files));

export const loadFontsInBackground: Fonts['loadFontsInBackground'] = async (files) => {
  const faces = declare(files);
  // Fonts are decoded on the main thread. They still load before their first use, which may be offline.
  await new Promise<void>(whenIdle);
  return load(faces);
};
