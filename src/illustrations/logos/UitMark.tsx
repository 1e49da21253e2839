import { Path } from 'react-native-svg';

/** The mark that the leisure agenda and its pass share: UiT in a frame that is open to the left, 46 by 28. */
export const UitMark = () => (
  <>
    <Path d="M6.9 6.4L6.9 15.09A2.61 2.61 0 0 0 12.12 15.09L12.12 6.4L16.02 6.4L16.02 15.09A6.51 6.51 0 0 1 3 15.09L3 6.4ZM18.52 11.3L22.42 11.3L22.42 21.6L18.52 21.6ZM18.27 7.9a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0ZM24.72 6.4L36.53 6.4L36.53 10.3L32.58 10.3L32.58 21.6L28.68 21.6L28.68 10.3L24.72 10.3Z" />
    <Path d="M1 0H43a3 3 0 0 1 3 3V25a3 3 0 0 1-3 3H1L40.5 24.2V3.8Z" />
  </>
);
