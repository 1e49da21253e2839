import { translate } from '@/i18n';

export function getSubtitleByPlaceInQueue(placeInQueue?: number) {
  if (placeInQueue === undefined) return translate('contact:chat.onHold.subtitle');
  return placeInQueue > 1
    ? translate('contact:chat.onHold.subtitleQueue', { placeInQueue })
    : translate('contact:chat.onHold.subtitleNext');
}
