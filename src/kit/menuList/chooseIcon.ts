import { type IconName, kitIconFont, toIconName } from '@/kit/icon';

/** The icon of a row: its own if the kit has it, else the fallback. A row that asks for neither has none. */
export const chooseIcon = (icon?: string, fallback?: IconName) =>
  icon ? toIconName(icon, fallback, [kitIconFont]) : fallback;
