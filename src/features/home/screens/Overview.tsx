import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import {
  KsUiContainer,
  KsUiFunctionalCarousel,
  KsUiHeader,
  KsUiOffline,
  KsUiScrollView,
  KsUiThemeCarousel,
} from '@/components';
import { isFeatureEnabled } from '@/config';
import { NextCollectionsSection } from '@/features/recycling';
import { useTranslation } from '@/i18n';
import { FeatureFlags } from '@/shared/enums';
import { useNow } from '@/shared/hooks/useNow';
import { useUser } from '@/store';

import { DashboardLogo } from '../components/DashboardLogo';
import { greeting } from '../greeting';

const testID = 'overview-screen';

/** The first page of the app: what citizens can do here, and what is new. */
export function Overview() {
  const { t } = useTranslation();
  const { isLoggedIn, person } = useUser();
  const now = useNow();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);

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
        {isFeatureEnabled(FeatureFlags.RECYCLE) && <NextCollectionsSection />}
        <KsUiThemeCarousel testID={testID} />
      </KsUiContainer>
    </KsUiScrollView>
  );
}
