import config from '@/config';

import { imageSource } from './imageSource';

test.each([
  ['https://assets.example.org/logo.png', undefined, config.BFA_URL],
  ['https://elsewhere.example/?from=assets.example.org', undefined, undefined],
  ['https://assets.example.org.elsewhere.example/logo.png', undefined, undefined],
  ['no address', undefined, undefined],
  ['https://jobs.example/logo.png', 'https://mine.example', 'https://mine.example'],
])('%s with the referer %s is requested with %s', (address, given, sent) => {
  expect(imageSource(address, given).headers?.referer).toBe(sent);
});
