import { G, Path } from 'react-native-svg';

import { picture } from '../picture';

/** The public library: "bib", cut out of a balloon. */
export const DeBib = picture({ size: [28, 29], viewBox: '0 0 28 29' }, () => (
  <G fill="#BB271B">
    <Path
      d="M14 0.5A14 14 0 0 1 14 28.5H0V14.5A14 14 0 0 1 14 0.5ZM4.6 7.6V20.5H8.3A4.3 4.3 0 0 0 8.3 11.9H7.2V7.6ZM13.7 11.9V20.5H16.3V11.9ZM13.4 9.2a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0-3.2 0ZM17.4 7.6V20.5H21.1A4.3 4.3 0 0 0 21.1 11.9H20V7.6Z"
      fillRule="evenodd"
    />
    <Path d="M7.2 14.4V18H8.3A1.8 1.8 0 0 0 8.3 14.4ZM20 14.4V18H21.1A1.8 1.8 0 0 0 21.1 14.4Z" />
  </G>
));
