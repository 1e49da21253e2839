import { EmptyPage, KsUiButton, KsUiLink, KsUiSpacing, SignedOutPage, useAction } from '@/components';
import { sites } from '@/config/settings';
import { Trans, useTranslation } from '@/i18n';
import { Addon18PlusLarge, AddonSync, Documents } from '@/illustrations';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { rem } from '@/theme';

import { InboxLogger } from '../logger';
import { useEboxConnection } from '../useEboxConnection';
import { Intro, MinorNotice } from './emptyParts';

type Props = { needsNewEBoxConnection?: boolean; reconnectCallback?: () => unknown; testID?: string };

async function openSenders() {
  const url = `https://${sites.ebox}/nl/faq/wie-stelt-er-documenten-in-my-ebox-ter-beschikking`;
  if (!(await openOutside(url))) InboxLogger.error('Error opening URL');
}

/** Says why the eBox page has no documents, and offers to sign in, to link the eBox or to renew the link. */
export function EboxEmpty({ needsNewEBoxConnection: needsRenewal, reconnectCallback, testID }: Props) {
  const { t } = useTranslation('inbox');
  const { isLoggedIn, person } = useUser();
  const connect = useAction(useEboxConnection(reconnectCallback).handleReconnect);
  const page = { illustration: <Documents width={rem(13)} height={rem(13)} />, ...tID('empty', { testID }) };
  if (!isLoggedIn) {
    return (
      <SignedOutPage {...page} title={t('eBox.loggedOut.title.value')} body={t('eBox.loggedOut.body')} />
    );
  }

  const isMinor = !person?.is18Plus;
  const badge = isMinor ? <Addon18PlusLarge /> : needsRenewal && <AddonSync />;
  if (person?.eboxActive === true && !needsRenewal) {
    return (
      <EmptyPage {...page} badge={badge} title={t('eBox.empty.title.value')}>
        <Intro testID={testID}>{t('eBox.empty.body')}</Intro>
        {isMinor && (
          <MinorNotice
            text={t('eBox.minus18.mark.content')}
            a11yLabel={t('eBox.minus18.mark.a11yLabel')}
            testID={testID}
          />
        )}
      </EmptyPage>
    );
  }

  const sendersLink = (
    <KsUiLink
      key="senders"
      modInline
      modTextDecoration={false}
      modIconAfter
      icon="external"
      iconSize={16}
      accessibilityLabel={t('eBox.notConnected.linkA11yLabel')}
      onPress={openSenders}
    />
  );
  const button = needsRenewal ? 'eBox.reconnectButton' : 'eBox.connectButton';
  return (
    <EmptyPage
      {...page}
      badge={badge}
      title={needsRenewal ? t('eBox.reConnect.title.value') : t('eBox.notConnected.title.value')}
    >
      <Intro testID={testID}>
        {needsRenewal ? (
          t('eBox.reConnect.body')
        ) : (
          <Trans i18nKey="inbox:eBox.notConnected.body" components={[sendersLink]} />
        )}
      </Intro>
      <KsUiSpacing size="normal" />
      <KsUiButton
        variant="secondary"
        modBlock
        modLarge
        icon="external"
        iconPosition="after"
        accessibilityLabel={t(`${button}.a11yLabel`)}
        onPress={connect.run}
        {...tID('eBox', { testID })}
      >
        {t(`${button}.label`)}
      </KsUiButton>
    </EmptyPage>
  );
}
