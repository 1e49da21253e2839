import { EmptyPage, KsUiSpacing, SignedOutPage } from '@/components';
import { Trans, useTranslation } from '@/i18n';
import { Addon18PlusLarge, AddonSync, Documents } from '@/illustrations';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { rem } from '@/theme';

import { Intro, MinorNotice } from './emptyParts';
import { EboxConnectButton, EboxSendersLink } from './linking';

type Props = { needsNewEBoxConnection?: boolean; reconnectCallback?: () => unknown; testID?: string };

/** Says why the eBox page has no documents, and offers to sign in, to link the eBox or to renew the link. */
export function EboxEmpty({ needsNewEBoxConnection: needsRenewal, reconnectCallback, testID }: Props) {
  const { t } = useTranslation('inbox');
  const { isLoggedIn, person } = useUser();
  const page = { illustration: <Documents width={rem(13)} height={rem(13)} />, ...tID('empty', { testID }) };
  if (!isLoggedIn) {
    return (
      <SignedOutPage
        {...page}
        title={t('eBox.loggedOut.title.value')}
        body={t('eBox.loggedOut.body')}
        bodyTestID={tID('empty.intro', { testID }).testID}
      />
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

  const sendersLink = <EboxSendersLink key="senders" />;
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
      <EboxConnectButton
        needsRenewal={needsRenewal}
        onDone={reconnectCallback}
        {...tID('eBox', { testID })}
      />
    </EmptyPage>
  );
}
