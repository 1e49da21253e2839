import { translate } from '@/i18n';
import { RoadUser } from '@/shared/enums';

const choice = (name: RoadUser, key: 'motorised' | 'pedestrians' | 'cyclists' | 'neighbours') => ({
  name,
  title: translate(`report:roadConditions.details.categories.${key}.value`),
  a11yLabel: translate(`report:roadConditions.details.categories.${key}.a11yLabel`),
});

/** The road users whom a road report can concern. */
export const CATEGORIES = [
  choice(RoadUser.GEMOTORISEERD, 'motorised'),
  choice(RoadUser.VOETGANGER, 'pedestrians'),
  choice(RoadUser.FIETSER, 'cyclists'),
  choice(RoadUser.ANDERE, 'neighbours'),
];
