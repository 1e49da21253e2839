import { readFile } from 'node:fs/promises';

import { requestedPage, withSize } from '../paging.ts';
import { page, Refusal, Reply, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { archive, breakingNews, categories, type Published, storiesOf, videoUrl } from '../world/news.ts';

declare module '../settings.ts' {
  interface Settings {
    hasNews: boolean;
    /** Publishes a new first item, which pushes the last item of each page on to the next. */
    hasBreakingNews: boolean;
    /** The number of items, such as 1000. Without it, the samples. */
    newsSize?: number;
  }
}
addSettings({ hasNews: true, hasBreakingNews: false, newsSize: undefined });

const copy = (item: Published, row: number) => ({
  ...item,
  title: `${item.title} (${row})`,
  link: `${item.link}-${row}`,
});

const allNews = () =>
  settings.hasNews
    ? [...(settings.hasBreakingNews ? [breakingNews()] : []), ...withSize(archive(), settings.newsSize, copy)]
    : [];

/** The regional government counts as one more category. */
function matches({ category, guid, publicationDate }: Published, query: URLSearchParams) {
  const chosen = query.getAll('categories[]');
  const wantsGovernment = query.get('governmentFilter') === 'true';
  const isChosen =
    chosen.includes(category) || (wantsGovernment && !!guid) || (!chosen.length && !wantsGovernment);
  const day = publicationDate.slice(0, 10);
  return isChosen && day >= (query.get('start') ?? day) && day <= (query.get('end') ?? day);
}

/** Players seek with range requests, and iOS plays nothing without them. */
async function videoReply(range = '') {
  const file = await readFile('local-backend/samples/video.mp4');
  const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (!from) return new Reply(file, headers);
  const part = file.subarray(Number(from), to ? Number(to) + 1 : undefined);
  if (!part.length) throw new Refusal(416, 'The range lies outside the file');
  const contentRange = `bytes ${from}-${Number(from) + part.length - 1}/${file.length}`;
  return new Reply(part, { ...headers, 'content-range': contentRange }, 206);
}

const playerPage = () =>
  page(`<!doctype html><html lang="nl"><title>Videospeler</title>
<body style="margin: 0"><video src="${videoUrl}" controls style="display: block; width: 100%; height: 100vh"></video>`);

export const news = routes({
  'GET /v1/news': ({ query }) =>
    requestedPage(
      allNews().filter((item) => matches(item, query)),
      query,
    ),
  'GET /news/categories': () => categories,
  'GET /news/{id}': ({ params }) => {
    const item = allNews().find(({ guid }) => guid === params.id);
    if (!item) throw new Refusal(404, 'Unknown article');
    return { ...item, stories: storiesOf(params.id) };
  },

  'GET /web/videos/fietsen.mp4': ({ headers }) => videoReply(headers.range),
  // The browser build's stand-ins for the YouTube and Vimeo players.
  'GET /web/players/embed/{id}': playerPage,
  'GET /web/players/video/{id}': playerPage,
});
