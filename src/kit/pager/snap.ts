import type { ViewStyle } from 'react-native';

/** Phones snap with `snapToInterval` and need no styles. */
export const snapStyles: { row?: ViewStyle; page?: ViewStyle } = {};
