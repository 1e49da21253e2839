import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useNetworkState } from '@/platform/network';
import { ConnectionProvider } from '@/shared/connection';

import { SecondWizard } from './second';

jest.mock('@/platform/network', () => ({ useNetworkState: jest.fn() }));
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };

const Step = () => (
  <SafeAreaProvider initialMetrics={{ frame, insets }}>
    <ConnectionProvider>
      <SecondWizard
        currentStep={2}
        amountOfSteps={6}
        headerLabel="Kies een locatie"
        buttonOnPress={() => {}}
      />
    </ConnectionProvider>
  </SafeAreaProvider>
);

test('a step shows its number, and the offline notice', () => {
  jest.mocked(useNetworkState).mockReturnValue({ isConnected: true, isInternetReachable: true });
  render(<Step />);
  expect(screen.getByText('Stap 2 van 6')).toBeTruthy();
  expect(screen.queryByLabelText('Er is geen internetverbinding')).toBeNull();

  jest.mocked(useNetworkState).mockReturnValue({ isConnected: false, isInternetReachable: false });
  screen.rerender(<Step />);
  expect(screen.getByLabelText('Er is geen internetverbinding')).toBeTruthy();
});
