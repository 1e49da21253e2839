/*
 * Renders the message against a fake backend and checks, for different places of the link, the
 * spoken text and the number of links.
 */
import { screen } from '@testing-library/react-native';

import { fakeBackend, renderWithStore } from '@/testing';

import { ThemeMessage } from './ThemeMessage';

const link = { type: 'external', label: 'de website', url: 'https://example.org' };

test.each([
  ['a link in its place', 'Zie {action} voor meer.', link, 'Zie de website voor meer.', 1],
  ['a full stop after the link', 'Zie {action}.', link, 'Zie de website.', 1],
  ['no place for the link', 'Er zijn verkiezingen.', link, 'Er zijn verkiezingen. de website', 1],
  ['a link to nowhere', 'Er zijn verkiezingen. {action}', { ...link, url: '' }, 'Er zijn verkiezingen. ', 0],
])('a message with %s', async (_, message, action, spoken, links) => {
  fakeBackend({ '/tenant-config/messages': { body: [{ id: '1', type: 'theme_info', message, action }] } });
  renderWithStore(<ThemeMessage />);
  // The default normalizer trims the text, which would lose the trailing space that the last case
  // expects.
  expect(await screen.findByLabelText(spoken, { normalizer: (text) => text })).toBeOnTheScreen();
  // The query variant returns an empty list for the case without links, where getAllByRole would
  // throw.
  expect(screen.queryAllByRole('link', { name: 'de website' })).toHaveLength(links);
});
