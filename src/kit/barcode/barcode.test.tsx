import { render, screen } from '@testing-library/react-native';

import { BwipjsRenderer } from './BwipjsRenderer';

test.each([
  ['ean13', '5412345678908', true],
  ['ean13', '----------', false],
  ['ean8', 'letters', false],
  ['qrcode', '', false],
  ['pdf417', '123', false],
  ['constructor', '123', false],
])('%s with "%s" is rendered: %s', (bcid, text, isDrawn) => {
  render(<BwipjsRenderer bcid={bcid} text={text} />);
  expect(screen.toJSON() !== null).toBe(isDrawn);
});
