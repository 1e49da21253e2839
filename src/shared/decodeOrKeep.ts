/** Decodes percent escapes, but keeps a text that isn't valid percent-encoding, such as "100%". */
export function decodeOrKeep(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
