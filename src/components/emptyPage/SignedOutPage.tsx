import { useState } from 'react';

import { KsUiLoginModalEmptyState } from '@/components/login';
import { KsUiUnauthorizedIllustration } from '@/components/loginRequired';
import { AddonLockedOutLarge } from '@/illustrations';
import { KsUiSpacing } from '@/kit/second';

import { EmptyPage, type EmptyPageProps } from './EmptyPage';

type Props = Omit<EmptyPageProps, 'link' | 'children'> & {
  onSuccess?: () => unknown;
  /** Of the failure page, if it differs from `testID`. */
  failureTestID?: string;
};

/** Invites the citizen to sign in. After a failed attempt it shows the failure page, which has its own sign-in. */
export function SignedOutPage({ badge, onSuccess, failureTestID, ...page }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed)
    return <KsUiUnauthorizedIllustration onSuccess={onSuccess} testID={failureTestID ?? page.testID} />;
  return (
    <EmptyPage {...page} badge={badge ?? <AddonLockedOutLarge />}>
      <KsUiSpacing size="medium" />
      <KsUiLoginModalEmptyState onSuccess={onSuccess} onError={setHasFailed} />
    </EmptyPage>
  );
}
