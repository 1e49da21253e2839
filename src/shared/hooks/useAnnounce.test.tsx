import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { AccessibilityInfo } from 'react-native';

import { useAnnounce } from './useAnnounce';

function Result({ text }: { text?: string }) {
  useAnnounce(text);
  return null;
}

const Screen = ({ text, isFocused = true }: { text?: string; isFocused?: boolean }) => (
  <NavigationContext value={{ isFocused: () => isFocused } as ContextType<typeof NavigationContext>}>
    <Result text={text} />
  </NavigationContext>
);

test('a text is announced each time it appears, and only on the focused screen', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { rerender } = render(<Screen />);
  for (const text of ['Mislukt', 'Mislukt', undefined, 'Mislukt', '3 resultaten'])
    rerender(<Screen text={text} />);
  rerender(<Screen text="Geen verbinding" isFocused={false} />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Mislukt', 'Mislukt', '3 resultaten']);
});
