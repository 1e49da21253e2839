/** Browsers let no page choose its referer. */
export const imageSource = (uri: string) => ({ uri });
