/** On iOS a share opens the app with a special URL that matches no route. */
export const isShareLink = (url: string) => url.includes('://dataUrl=');
