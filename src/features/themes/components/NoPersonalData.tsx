/*
 * Shows the tile that stands in for personal data, with an illustration that fits the theme. The
 * text is the same in all cases; only the picture and the 18+ addon differ.
 */
import { type ComponentType, createElement } from 'react';

import { KsUiInfoTileEmptyState } from '@/components';
import { useTranslation } from '@/i18n';
import {
  Addon18Plus,
  Covid,
  CultureSport90,
  Education,
  Justice,
  Living,
  Mobility90,
  Work,
  YourData,
} from '@/illustrations';
import { Themes } from '@/shared/enums';
import { tID } from '@/shared/testId';

/**
 * Themes without an entry, and no theme at all, fall back to `YourData`. Dossiers need their entry
 * to show no picture: the component that renders null is still a value, so `??` does not replace
 * it.
 */
const illustrations = new Map<Themes | undefined, ComponentType>([
  [Themes.REAL_ESTATE, Living],
  [Themes.COVID, Covid],
  [Themes.CULTURE, CultureSport90],
  [Themes.DOSSIERS, () => null],
  [Themes.EDUCATION, Education],
  [Themes.JUSTICE, Justice],
  [Themes.MOBILITY, Mobility90],
  [Themes.WORK, Work],
]);

const illustrationOf = (theme?: Themes) => createElement(illustrations.get(theme) ?? YourData);

/**
 * The addon marks the case where age is the reason. An adult without data sees the tile without
 * it.
 */
export function NoPersonalData({ theme, isAdult }: { theme?: Themes; isAdult: boolean }) {
  const { t } = useTranslation();
  return (
    <KsUiInfoTileEmptyState
      illustration={illustrationOf(theme)}
      illustrationAddon={!isAdult && <Addon18Plus />}
      title={t('themes.emptyState.noneAvailable.personalDetails.title.value')}
      accessibilityLabelTitle={t('themes.emptyState.noneAvailable.personalDetails.title.a11yLabel')}
      subtitle={t('themes.emptyState.noneAvailable.personalDetails.body.value')}
      accessibilityLabelSubtitle={t('themes.emptyState.noneAvailable.personalDetails.body.a11yLabel')}
      {...tID('personalDetails.nonAvailable')}
    />
  );
}
