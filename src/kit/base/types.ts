import type { Role } from 'react-native';

/** A component's accessibility props. A label starts with the visible text. */
export type Announced = {
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: Role;
};
