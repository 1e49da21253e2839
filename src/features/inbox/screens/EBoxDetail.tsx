import { nanoid } from '@reduxjs/toolkit';
import { useEffect } from 'react';

import { KsUiAlertFilled, KsUiDivider, KsUiLink, KsUiScrollView, KsUiTitle } from '@/components';
import { Trans, useTranslation } from '@/i18n';
import { type ScreenProps, useBottomNavigationActiveTab, useInboxNavigation } from '@/routes/navigation';
import { isBottomTabName } from '@/routes/navigators';
import { InboxRoutes, InboxTabs } from '@/routes/routes';
import { useOnFocus } from '@/shared/hooks/useOnFocus';

import { DetailError, DetailLoader, DetailPage } from '../components/detailParts';
import { EboxDocument } from '../components/EboxDocument';
import { EboxEmpty } from '../components/EboxEmpty';
import { toDocumentId } from '../findDocument';
import { textParam } from '../textParam';
import { useDocument } from '../useDocument';

export function EBoxDetail({ route: { params }, testID }: ScreenProps<'ebox-detail'>) {
  const { navigate } = useInboxNavigation();
  const state = useDocument(toDocumentId(params?.id), textParam(params?.timestamp));
  useBackToTab(params?.backTo?.tab);

  const showEboxPage = () =>
    navigate(InboxRoutes.inboxOverview, { activeTab: InboxTabs.eBox, requestId: nanoid() });
  useOnFocus(showEboxPage, state.status === 'unknown');

  switch (state.status) {
    case 'loading':
    case 'unknown':
      return <DetailLoader />;
    case 'signedOut':
      return (
        <KsUiScrollView>
          <EboxEmpty />
        </KsUiScrollView>
      );
    case 'notLinked':
      return <NotLinked onActivate={showEboxPage} />;
    case 'failed':
      return <DetailError onRetry={state.retry} />;
    case 'done':
      // A link can open another document in this screen: that starts at its top.
      return <EboxDocument key={state.document.id} document={state.document} testID={testID} />;
  }
}

/** Going back returns to the tab whose web page opened the document. Any other way out stays in the inbox. */
function useBackToTab(tab = '') {
  const navigation = useInboxNavigation();
  const activeTab = useBottomNavigationActiveTab();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // A native back gesture pops.
        const isGoingBack = action.type === 'GO_BACK' || action.type === 'POP';
        if (isGoingBack && isBottomTabName(tab) && tab !== activeTab) navigation.navigate(tab);
      }),
    [navigation, tab, activeTab],
  );
}

function NotLinked({ onActivate }: { onActivate: () => void }) {
  const { t } = useTranslation('inbox');
  const link = (
    <KsUiLink
      key="activate"
      modInline
      accessibilityRole="button"
      accessibilityLabel={t('eBox.disconnected.activateA11yLabel')}
      onPress={onActivate}
    />
  );
  return (
    <DetailPage>
      <KsUiTitle modNoSpaceBottom accessibilityLabel={t('eBox.disconnected.title.a11yLabel')}>
        {t('eBox.disconnected.title.value')}
      </KsUiTitle>
      <KsUiDivider verticalSpacing="medium" />
      <KsUiAlertFilled variant="warning" title={t('eBox.disconnected.alertTitle')}>
        <Trans i18nKey="inbox:eBox.disconnected.alert" components={[link]} />
      </KsUiAlertFilled>
    </DetailPage>
  );
}
