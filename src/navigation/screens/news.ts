import type { NewsRouteParams } from '@/routes/params/news';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const newsScreens: Screens<keyof NewsRouteParams> = {
  'news-overview': { getComponent: standIn('Nieuws') },
  'news-detail': { getComponent: standIn('Nieuwsbericht') },
  'local-news-detail': { getComponent: standIn('Nieuws uit uw buurt') },
  'news-preferences': { getComponent: standIn('Voorkeuren voor nieuws') },
};
