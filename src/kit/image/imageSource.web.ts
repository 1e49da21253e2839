/** Browsers don't allow setting the Referer header. */
export const imageSource = (uri: string) => ({ uri });
