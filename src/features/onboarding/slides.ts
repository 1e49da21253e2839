import config, { isKestria } from '@/config';
import type { TextKey, Translate } from '@/i18n';

import { itemKeys } from './itemKeys';

type Block = { type: 'paragraph'; value: string } | { type: 'list'; value: string[] };

export type FirstUseSlide = {
  name: keyof typeof firstUseSlideColors;
  visual: number;
  title: { content: string; a11yLabel: string };
  body: Block[];
};

/** The colour at the top of each slide's picture. */
export const firstUseSlideColors = {
  slide0: 'rgb(184,168,200)',
  slide1: 'rgb(24,24,24)',
  slide2: 'rgb(72,88,152)',
};

const visuals: Record<FirstUseSlide['name'], number> = {
  slide0: require('../../../assets/images/onboarding-slide1.jpg'),
  slide1: require('../../../assets/images/onboarding-slide2.jpg'),
  slide2: require('../../../assets/images/onboarding-slide3.jpg'),
};

export function firstUseSlides(t: Translate): FirstUseSlide[] {
  const values = { name: isKestria() ? 'Kestria' : config.name };
  const block = (key: string): Block => {
    const items = itemKeys(`${key}.value`);
    return items.length > 0
      ? { type: 'list', value: items.map((item) => t(item, values)) }
      : { type: 'paragraph', value: t(`${key}.value` as TextKey, values) };
  };
  return (['slide0', 'slide1', 'slide2'] as const).map((name) => ({
    name,
    visual: visuals[name],
    title: {
      content: t(`onboarding:firstUse.${name}.title.content`),
      a11yLabel: t(`onboarding:firstUse.${name}.title.a11yLabel`),
    },
    body: itemKeys(`onboarding:firstUse.${name}.body`).map(block),
  }));
}
