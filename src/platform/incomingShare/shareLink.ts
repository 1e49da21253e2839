/** On iOS a share opens the app with a link of its own, which no screen knows. */
export const isShareLink = (url: string) => url.includes('://dataUrl=');
