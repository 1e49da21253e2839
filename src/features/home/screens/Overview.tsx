import { useScrollToTop } from '@react-navigation/native';
import { useDeferredValue, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';

import {
  KsUiContainer,
  KsUiFunctionalCarousel,
  KsUiHeader,
  KsUiOffline,
  KsUiScrollView,
  KsUiSpacing,
  KsUiThemeCarousel,
} from '@/components';
import { isFeatureEnabled } from '@/config';
import { JobVacanciesTeaser } from '@/features/jobs';
import { NextCollectionsSection } from '@/features/recycling';
import { EntrypointSport } from '@/features/sport';
import { useTranslation } from '@/i18n';
import { FeatureFlags } from '@/shared/enums';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { spacing } from '@/theme';

import { DashboardLogo } from '../components/DashboardLogo';
import { Section } from '../components/Section';
import { greeting } from '../greeting';
import { useAppShortcuts } from '../shortcuts/useAppShortcuts';
import { OverviewEventsTeaser } from '../teasers/OverviewEventsTeaser';
import { OverviewNewsTeaser } from '../teasers/OverviewNewsTeaser';

const testID = 'overview-screen';

/** The home screen. */
export function Overview() {
  const { t } = useTranslation();
  const { isLoggedIn, person } = useUser();
  const now = useNow();
  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);
  useAppShortcuts();
  // What lies below the fold renders right after the first paint, so that it doesn't hold that up.
  const isPainted = useDeferredValue(true, false);

  return (
    <KsUiScrollView ref={page} testID={testID}>
      <KsUiHeader
        title={greeting(t, now, isLoggedIn, person)}
        logo={<DashboardLogo />}
        modColorConfig
        testID={testID}
      />
      <KsUiFunctionalCarousel testID={testID} />
      <KsUiContainer>
        <KsUiOffline />
        <KsUiThemeCarousel testID={testID} />
        {isFeatureEnabled(FeatureFlags.RECYCLE) ? <NextCollectionsSection /> : <KsUiSpacing size="xsmall" />}
        <View style={styles.sections}>
          <OverviewNewsTeaser />
          {isPainted && <LowerSections />}
        </View>
      </KsUiContainer>
    </KsUiScrollView>
  );
}

function LowerSections() {
  const { t } = useTranslation();
  return (
    <>
      <OverviewEventsTeaser />
      <Section
        title={t('sport:header.value')}
        a11yLabel={t('sport:header.a11yLabel')}
        {...tID('entrypoint.sports.title')}
      >
        <EntrypointSport />
      </Section>
      <Section
        title={t('jobVacanciesSection.title.value')}
        a11yLabel={t('jobVacanciesSection.title.a11yLabel')}
        {...tID('overview-screen.jobs')}
      >
        <JobVacanciesTeaser />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ sections: { gap: spacing['ks-spacing-xsmall'] } });
