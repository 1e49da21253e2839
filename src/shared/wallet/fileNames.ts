const FILENAME_REGEX = /[^A-Za-zÀ-ÖØ-öø-ÿ\s]|(jpg$)|(jpeg$)|(png$)/g;

/** Keeps letters and white space only, and drops a final image extension. The result can be empty. */
export const getSafeFileName = (text: string) => text.replace(FILENAME_REGEX, '').trim();

/** The name without its last extension; empty for a name without a dot. */
export const getTitleFromFile = (filename: string) => filename.split('.').slice(0, -1).join('.');
