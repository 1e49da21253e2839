import type { ReactNode } from 'react';

import { KsUiContainer, KsUiOffline, KsUiScrollView, SignedOutPage } from '@/components';
import { tID } from '@/shared/testId';

type Props = { header: ReactNode; illustration: ReactNode; title: string; body: string; testID?: string };

/** What an overview shows in place of its list while nobody is signed in. */
export const SignedOut = ({ header, testID, ...page }: Props) => (
  <KsUiScrollView>
    {header}
    <KsUiContainer>
      <KsUiOffline modNoBottomSpacing />
    </KsUiContainer>
    <SignedOutPage {...page} {...tID('emptyStateLogin', { testID })} />
  </KsUiScrollView>
);
