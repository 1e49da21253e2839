/** The component gallery exists only in the browser build. */
export const Gallery = () => null;
