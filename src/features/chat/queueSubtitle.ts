import type { Translate } from '@/i18n';

export function getSubtitleByPlaceInQueue(t: Translate<'contact'>, placeInQueue?: number) {
  if (placeInQueue === undefined) return t('chat.onHold.subtitle');
  return placeInQueue > 1 ? t('chat.onHold.subtitleQueue', { placeInQueue }) : t('chat.onHold.subtitleNext');
}
