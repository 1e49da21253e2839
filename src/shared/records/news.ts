import * as v from 'valibot';

import { lenient, optionalText } from '../responseSchema';

export const newsItem = v.object({
  /** The id of a regional article. An item without one is local news, and is complete as it is. */
  guid: optionalText,
  title: v.string(),
  /** HTML. */
  intro: optionalText,
  image: lenient(v.object({ url: optionalText })),
  publicationDate: optionalText,
  author: optionalText,
  link: optionalText,
});

export type NewsItem = v.InferOutput<typeof newsItem>;
