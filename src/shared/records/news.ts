import * as v from 'valibot';

import { lenient } from '../responseSchema';

const text = lenient(v.string());

export const newsItem = v.object({
  /** The id of a regional article. An item without one is local news, and is complete as it is. */
  guid: text,
  title: v.string(),
  /** HTML. */
  intro: text,
  image: lenient(v.object({ url: text })),
  publicationDate: text,
  author: text,
  link: text,
});

export type NewsItem = v.InferOutput<typeof newsItem>;
