/** The browser build's page with every component; phones have none. */
export const Gallery = () => null;
