import type { Role } from 'react-native';

/** What screen readers say of a component. A label starts with the visible text. */
export type Announced = {
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: Role;
};
