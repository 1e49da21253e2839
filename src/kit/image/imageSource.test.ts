import config from '@/config';

import { imageSource } from './imageSource';

test.each([
  ['https://assets.example.org/logo.png', undefined, config.BFA_URL],
  ['https://elsewhere.example/?from=assets.example.org', undefined, undefined],
  ['https://assets.example.org.elsewhere.example/logo.png', undefined, undefined],
  ['not a URL', undefined, undefined],
  ['https://jobs.example/logo.png', 'https://mine.example', 'https://mine.example'],
])('%s with the referer %s is requested with %s', (href, given, sent) => {
  expect(imageSource(href, given).headers?.referer).toBe(sent);
});
