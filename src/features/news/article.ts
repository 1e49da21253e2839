import * as v from 'valibot';

import { StoryType } from '@/shared/enums';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';

const pixels = v.pipe(v.number(), v.minValue(1));
const image = v.object({ url: v.string(), resolution: lenient(v.object({ width: pixels, height: pixels })) });
const link = v.object({ title: v.string(), link: v.string() });
const address = v.object({ url: v.string() });
/** `intro` is HTML. */
const heading = { title: optionalText, intro: optionalText };

/** The kinds of block that the app shows. Any other reads as undefined, so that each block keeps its index. */
const story = v.variant('type', [
  v.object({
    type: v.literal(StoryType.TEXT),
    title: optionalText,
    image: lenient(v.object({ image, displayOptions: lenient(v.object({ caption: optionalText })) })),
    content: optionalText,
  }),
  v.object({
    type: v.literal(StoryType.LINK_LIST),
    ...heading,
    items: lenient(listOf(link)),
    actionLink: lenient(link),
  }),
  v.object({ type: v.literal(StoryType.IMAGE), image: lenient(image), caption: optionalText }),
  v.object({
    type: v.literal(StoryType.VIDEO),
    ...heading,
    /** "asset" plays `video`; "youtube" and "vimeo" play `videoLink`. */
    source: optionalText,
    video: lenient(address),
    videoLink: optionalText,
    caption: optionalText,
  }),
  v.object({
    type: v.literal(StoryType.TEASER),
    ...heading,
    items: lenient(
      listOf(
        v.object({
          title: optionalText,
          image: lenient(address),
          characteristics: lenient(listOf(v.string())),
          referencedContent: address,
        }),
      ),
    ),
  }),
  v.object({
    type: v.literal(StoryType.PRIMARY_ACTION_BUTTON),
    ...heading,
    image: lenient(image),
    callToAction: lenient(v.object({ title: v.string(), url: v.string() })),
  }),
]);

export const newsArticle = v.object({
  title: v.string(),
  intro: optionalText,
  publicationDate: optionalText,
  author: optionalText,
  link: optionalText,
  stories: lenient(v.array(lenient(story))),
});

export type NewsArticle = v.InferOutput<typeof newsArticle>;
export type NewsStory = v.InferOutput<typeof story>;
export type StoryImage = v.InferOutput<typeof image>;
export type StoryOf<Type extends NewsStory['type']> = Extract<NewsStory, { type: Type }>;
