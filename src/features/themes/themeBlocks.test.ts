import type { Themes } from '@/shared/enums';

import { themeBlocks } from './themeBlocks';

const link = (type: string) => ({ type, label: type, url: 'https://example.org' });
const links = {
  links: [link('WEBSHOP'), link('TOURISM')],
  themeLinks: [link('work'), link('culture'), link('')],
};
const roads = ['report-roads-traffic'];

test.each([
  ['work', roads, ['hasJobs'], ['work']],
  ['culture', roads, ['hasSport'], ['culture', 'TOURISM']],
  ['mobility', roads, ['hasRoadReports'], []],
  ['mobility', [], [], []],
  ['', roads, [], []],
])('the theme "%s" with the features %j', (theme, features, blocks, labels) => {
  const { appLinks, ...shown } = themeBlocks(
    { theme: theme as Themes, code: 'T', name: '' },
    { ...links, features },
  );
  expect(Object.entries(shown).flatMap(([name, isShown]) => (isShown ? name : []))).toEqual(blocks);
  expect(appLinks.map(({ label }) => label)).toEqual(labels);
});
