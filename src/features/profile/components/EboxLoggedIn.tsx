/*
 * Shows the eBox settings of a signed-in citizen: either the linked view, with a way to the
 * documents and a link to disconnect, or the view that offers to connect. The profile tells
 * whether a link exists, and the error of the eBox list tells whether it has to be renewed.
 * EboxLoggedIn combines the two and owns the visibility of the disconnect modal, which Linked can
 * only request through its callback.
 */
import { useState } from 'react';

import { KsUiButton, KsUiLink, KsUiSpacing, KsUiTitle } from '@/components';
import { EboxConnectButton, EboxSendersLink, parseEboxError, useEboxListQuery } from '@/features/inbox';
import { Trans, useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useBottomNavigation } from '@/routes/navigation';
import { InboxTabs } from '@/routes/routes';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { textStyles } from '@/theme';

import { DisconnectEboxModal } from './DisconnectEboxModal';
import { Panel } from './SettingsPage';

export function EboxLoggedIn() {
  // Kept here and not in Linked, as is the modal: once the link is gone Linked unmounts, and the
  // modal still has to show its result.
  const [isDisconnecting, setIsDisconnecting] = useState(false);
  const isLinked = useUser().person?.eboxActive === true;
  // Only the list's error reveals that the eBox link has lost its access.
  const list = useEboxListQuery(undefined, { skip: !isLinked, refetchOnMountOrArgChange: true });
  // The documents themselves are not used here. The list is fetched anew on each mount, so that
  // access lost since an earlier visit is noticed. onDone refetches only for a linked user,
  // because RTK Query throws on refetching a query that was never started.
  const { needsNewEBoxConnection } = parseEboxError(list.error);
  return (
    <Panel>
      {isLinked && !needsNewEBoxConnection ? (
        <Linked onDisconnect={() => setIsDisconnecting(true)} />
      ) : (
        <NotLinked needsRenewal={needsNewEBoxConnection} onDone={() => isLinked && list.refetch()} />
      )}
      <DisconnectEboxModal visible={isDisconnecting} onClose={() => setIsDisconnecting(false)} />
    </Panel>
  );
}

function Linked({ onDisconnect }: { onDisconnect: () => void }) {
  const { t } = useTranslation('profile');
  const { navigate } = useBottomNavigation();
  // Trans puts this element at the spot numbered 0 in the translated sentence and gives it the
  // text found there, so it has no children of its own. The key is needed because it sits in an
  // array.
  const disconnectLink = (
    <KsUiLink
      key="disconnect"
      modInline
      modTextDecoration={false}
      modIconAfter
      icon="external"
      iconSize={16}
      accessibilityRole="button"
      accessibilityLabel={t('eBox.connected.linkA11yLabel')}
      onPress={onDisconnect}
    />
  );
  // The timestamp makes the params differ from one press to the next, even though the tab stays
  // the same.
  const openDocuments = () =>
    navigate('inbox', {
      screen: 'inbox-overview',
      params: { activeTab: InboxTabs.eBox, requestId: String(Date.now()) },
    });
  return (
    <>
      <KsUiTitle
        variant="h4"
        accessibilityLabel={t('eBox.connected.title.a11yLabel')}
        {...tID('profile-eBox-connected')}
      >
        {t('eBox.connected.title.value')}
      </KsUiTitle>
      <Text style={textStyles.paragraph} {...tID('profile-eBox-connected.intro')}>
        <Trans i18nKey="profile:eBox.connected.intro" components={[disconnectLink]} />
      </Text>
      <KsUiSpacing size="medium" />
      <KsUiButton
        modBlock
        modLarge
        accessibilityLabel={t('eBox.documents.button.a11yLabel')}
        onPress={openDocuments}
        {...tID('profile-eBox-connected.navigation')}
      >
        {t('eBox.documents.button.value')}
      </KsUiButton>
    </>
  );
}

/**
 * Both props go on unchanged to the connect button, so their names have to match what it accepts.
 */
function NotLinked(props: { needsRenewal: boolean; onDone: () => unknown }) {
  const { t } = useTranslation('inbox');
  return (
    <>
      <KsUiTitle
        variant="h4"
        accessibilityLabel={t('eBox.notConnected.title.a11yLabel')}
        {...tID('profile-eBox-notConnected')}
      >
        {t('eBox.notConnected.title.value')}
      </KsUiTitle>
      <Text style={textStyles.paragraph} {...tID('profile-eBox-notConnected.intro')}>
        <Trans i18nKey="inbox:eBox.notConnected.body" components={[<EboxSendersLink key="senders" />]} />
      </Text>
      <KsUiSpacing size="medium" />
      <EboxConnectButton {...props} />
    </>
  );
}
