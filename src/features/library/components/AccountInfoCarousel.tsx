/*
 * Lays out a page per account and makes the selected one visible. When another id is passed in,
 * the new page fades in and the old one disappears at once.
 */
import { type ReactNode, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { KsUiContainer } from '@/components';
import type { LibraryAccount } from '@/store';

import { selectedIndex } from '../accounts';
import { AccountInfoItem } from './AccountInfoItem';

const FADE_TIME = 400;

type Props = {
  accounts: LibraryAccount[];
  initialSelectedAccountId?: number;
  isRefreshing: boolean;
  testID?: string;
};

/** Shows the details of the selected account. The others stay mounted, so theirs are loaded too. */
export function AccountInfoCarousel({ accounts, initialSelectedAccountId, ...props }: Props) {
  // Without an id this is 0 too, so the first account shows.
  const index = selectedIndex(accounts, initialSelectedAccountId);
  return accounts.map((account, page) => (
    <FadingPage key={account.id} isShown={page === index}>
      <KsUiContainer>
        <AccountInfoItem selectedAccount={account} isShown={page === index} {...props} />
      </KsUiContainer>
    </FadingPage>
  ));
}

function FadingPage({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    // Hiding needs no animation, because `AccountInfoItem` renders nothing once it isn't shown.
    // The selected page takes 400 ms to appear.
    opacity.set(isShown ? withTiming(1, { duration: FADE_TIME }) : 0);
  }, [isShown, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={fade}>{children}</Animated.View>;
}
