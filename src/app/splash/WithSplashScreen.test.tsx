import { render, screen } from '@testing-library/react-native';

import { none, type SplashTimings, usual } from './timings';
import { WithSplashScreen } from './WithSplashScreen';

jest.mock('./Splash', () => ({ Splash: 'Splash' }));

const app = (timings: SplashTimings) => (
  <WithSplashScreen isAppReady timings={timings}>
    {null}
  </WithSplashScreen>
);

test('the splash stays away when reduced motion is turned off again', () => {
  render(app(usual));
  expect(screen.toJSON()).not.toBeNull();
  screen.rerender(app(none));
  screen.rerender(app(usual));
  expect(screen.toJSON()).toBeNull();
});
