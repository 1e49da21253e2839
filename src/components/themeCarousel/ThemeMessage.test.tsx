import { render, screen } from '@testing-library/react-native';

import { ThemeMessage } from './ThemeMessage';

let mockMessage: object;
jest.mock('@/store', () => ({ useMessages: () => ({ themeInfoMessage: mockMessage }) }));
jest.mock('@/components/hooks', () => ({ useMessageAction: () => () => undefined }));

const link = { type: 'external', label: 'de website', url: 'https://example.org' };

test.each([
  ['a link in its place', 'Zie {action} voor meer.', link, 'Zie de website voor meer.', 1],
  ['a full stop after the link', 'Zie {action}.', link, 'Zie de website.', 1],
  ['no place for the link', 'Er zijn verkiezingen.', link, 'Er zijn verkiezingen. de website', 1],
  ['a link to nowhere', 'Er zijn verkiezingen. {action}', { ...link, url: '' }, 'Er zijn verkiezingen. ', 0],
])('a message with %s', (_, message, action, spoken, links) => {
  mockMessage = { message, action };
  render(<ThemeMessage />);
  expect(screen.getByLabelText(spoken, { normalizer: (text) => text })).toBeOnTheScreen();
  expect(screen.queryAllByRole('link', { name: 'de website' })).toHaveLength(links);
});
