import { device } from '@/platform/device';
import type { StatusBar } from '@/shared/enums';

/**
 * For the screens of a native stack: an iPhone takes the status bar's style from the open screen's options, and only in a
 * modal from `StatusBar`. A screen without these options has those of the screen around its stack.
 */
export const statusBarOptions = (statusBarStyle: StatusBar) =>
  device.system === 'ios' ? { statusBarStyle } : {};
