import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderRight, KsUiHeader, KsUiScrollView, KsUiTabList, KsUiTopBarButton, Pager } from '@/components';
import { isFeatureEnabled } from '@/config';
import { EmptyAddress } from '@/features/address';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { useConnectionContext } from '@/shared/connection';
import { FeatureFlags } from '@/shared/enums';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { useUser } from '@/store';

import { CalendarTab } from '../components/CalendarTab';
import { NotAvailable } from '../components/NotAvailable';
import { WeekTab } from '../components/WeekTab';
import { parseOverviewDate } from '../periods';
import { addressKey } from '../useCollections';
import { Offline } from './Offline';

const WEEK = 0;
const MONTH = 1;

export function RecyclingOverview({ route }: ScreenProps<'recycling-overview'>) {
  const { t } = useTranslation('recycling');
  const { navigate, setOptions } = useAppNavigation();
  const isLandscape = useIsLandscape();
  const { address } = useUser();
  const title = t('header.title.value');

  // Each navigation brings a new object, also when it opens the same day again.
  const [visit, setVisit] = useState({ params: route.params, count: 1 });
  if (visit.params !== route.params) setVisit({ params: route.params, count: visit.count + 1 });

  useLayoutEffect(() => {
    setOptions({ title: isLandscape ? title : '' });
  }, [setOptions, isLandscape, title]);

  return (
    <View style={styles.fill}>
      {address && (
        <HeaderRight>
          <KsUiTopBarButton
            a11yLabel={t('header.changeAddress.a11yLabel')}
            onPress={() => navigate('overview-address', { backLabel: title })}
          >
            {t('header.changeAddress.value')}
          </KsUiTopBarButton>
        </HeaderRight>
      )}
      {!isLandscape && (
        <KsUiHeader
          title={title}
          titleAccessibilityLabel={t('header.title.a11yLabel')}
          titleVariant="h1"
          modColorConfig
        />
      )}
      <Content key={visit.count} initialDate={parseOverviewDate(route.params?.overviewDate)} />
    </View>
  );
}

function Content({ initialDate }: { initialDate?: Date }) {
  const { t } = useTranslation('recycling');
  const { offline } = useConnectionContext();
  const { address } = useUser();
  const [tab, setTab] = useState(WEEK);
  const [addressWithoutData, setAddressWithoutData] = useState<string | null>(null);
  const onRecyclingUnavailable = () => setAddressWithoutData(addressKey(address));

  if (offline) return <Offline />;
  if (!address?.municipalityId) {
    return (
      <KsUiScrollView>
        <EmptyAddress subject="recycling" />
      </KsUiScrollView>
    );
  }
  if (!isFeatureEnabled(FeatureFlags.RECYCLE) || addressWithoutData === addressKey(address)) {
    return <NotAvailable />;
  }

  const tabs = [
    { label: t('tabs.week.title'), a11yLabel: t('tabs.week.a11yLabel') },
    { label: t('tabs.calendar.title'), a11yLabel: t('tabs.calendar.a11yLabel') },
  ].map((texts, index) => ({ ...texts, active: index === tab, onPress: () => setTab(index) }));

  return (
    <>
      <KsUiTabList tabs={tabs} />
      <Pager index={tab} swipeEnabled={false}>
        <View key="week" style={styles.fill}>
          {tab === WEEK && (
            <WeekTab initialDate={initialDate} onRecyclingUnavailable={onRecyclingUnavailable} />
          )}
        </View>
        <View key="calendar" style={styles.fill}>
          {tab === MONTH && <CalendarTab onRecyclingUnavailable={onRecyclingUnavailable} />}
        </View>
      </Pager>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
