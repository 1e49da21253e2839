import { EmptyPage, SignedOutPage } from '@/components';
import { useTranslation } from '@/i18n';
import { Addon18PlusLarge, AddonLockedOutLarge, Notification } from '@/illustrations';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { Intro, MinorNotice } from './emptyParts';

export function NotificationsEmpty({ testID }: { testID?: string }) {
  const { t } = useTranslation('inbox');
  const { isLoggedIn, person } = useUser();
  const id = tID('empty', { testID });
  const page = { illustration: <Notification {...id} />, ...id };
  if (!isLoggedIn)
    return (
      <SignedOutPage
        {...page}
        badge={<AddonLockedOutLarge {...id} />}
        title={t('loggedOut.title.value')}
        body={t('loggedOut.body')}
        bodyTestID={tID('empty.intro', { testID }).testID}
        failureTestID={tID('inbox', { testID }).testID}
      />
    );

  const isMinor = !person?.is18Plus;
  return (
    <EmptyPage {...page} badge={isMinor && <Addon18PlusLarge {...id} />} title={t('empty.title.value')}>
      <Intro testID={testID}>{t('empty.body')}</Intro>
      {isMinor && (
        <MinorNotice text={t('empty.mark.content')} a11yLabel={t('empty.mark.a11yLabel')} testID={testID} />
      )}
    </EmptyPage>
  );
}
