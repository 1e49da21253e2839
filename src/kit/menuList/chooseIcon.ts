import { type IconName, kitIconFont, toIconName } from '@/kit/icon';

/** A row's own icon if the kit has it, else the fallback; none when neither is given. */
export const chooseIcon = (icon?: string, fallback?: IconName) =>
  icon ? toIconName(icon, fallback, [kitIconFont]) : fallback;
