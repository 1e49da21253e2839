/*
 * Invites the citizen to link a library profile, and is also where the sign-in's return link
 * arrives. The token and verifier in the route params go to `useConnectFlow`, whose status decides
 * between the button, a loader and the error screen. The connection query covers the remaining
 * states: loading, failed, or already connected. Once the stack reports the connection,
 * `useContinueToTarget` moves on to the page that was asked for.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ConnectionAlert,
  EmptyPage,
  ErrorScreen,
  KsUiButton,
  KsUiContainer,
  KsUiHeader,
  KsUiLoader,
  KsUiOffline,
  KsUiScrollView,
  KsUiSpacing,
  SignedOutPage,
} from '@/components';
import { useTranslation } from '@/i18n';
import { CultureSport } from '@/illustrations';
import { type ScreenProps, useLibraryNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { tID } from '@/shared/testId';
import { useLibraryConnection, useUser } from '@/store';
import { spacing, textStyles } from '@/theme';

import { Bullets, PrivacyPolicy } from '../components/texts';
import { LibraryStackContext } from '../stackContext';
import { useConnectFlow } from '../useConnectFlow';

type Props = ScreenProps<'library-not-connected'>;

const id = tID('library.not-connected');

export function LibraryNotConnected({ route: { params } }: Props) {
  const { t } = useTranslation('culture');
  const { isLoggedIn } = useUser();
  const { isConnected, isLoading, hasFailed, refetch } = useLibraryConnection();
  // Both values are undefined on an ordinary visit. The exchange starts only when the two are
  // present.
  const { status, connect, clearFailure } = useConnectFlow(params?.oauth_token, params?.oauth_verifier);
  // This and the announcements stand above the early return, because hooks must run in the same
  // order on every render.
  useContinueToTarget(params);
  useAnnounce(status === 'failed' && t('library.notConnected.error.subtitle'));
  useAnnounce(status === 'connecting' && t('library.notConnected.connecting'));

  // Replaces the whole page, header included. The button only resets the status to 'idle', which
  // brings the normal content back; the citizen then has to press connect again.
  if (status === 'failed') {
    return (
      <ErrorScreen
        title={t('library.notConnected.error.title')}
        subTitle={t('library.notConnected.error.subtitle')}
        ctaLabel={t('library.notConnected.error.cta.value')}
        ctaA11yLabel={t('library.notConnected.error.cta.a11yLabel')}
        callback={clearFailure}
      />
    );
  }

  // The order of the checks matters. A running exchange comes first, so its message is not
  // replaced by the general one. A connected profile still shows a loader, so the connect button
  // does not flash up before the screen is replaced. A failed lookup comes before the signed-out
  // page and offers a retry. The 'opening' status has no page of its own and only puts the button
  // in its loading state.
  function content() {
    if (status === 'connecting') return <Waiting message={t('library.notConnected.connecting')} />;
    if (isLoading || isConnected) return <Waiting message={t('common:general.loading')} />;
    if (hasFailed) return <ConnectionAlert onRetry={refetch} />;
    if (!isLoggedIn) {
      return (
        <SignedOutPage
          illustration={<CultureSport />}
          badge={false}
          title={t('library.loggedOut.title.value')}
          body={t('library.loggedOut.body.value')}
          bodyTestID={tID('loggedOut', id).testID}
          {...id}
        />
      );
    }
    return (
      <EmptyPage
        illustration={<CultureSport />}
        title={t('library.notConnected.title.value')}
        body={t('library.notConnected.body.value').trimEnd()}
        {...id}
      >
        <Bullets textKey="library.notConnected.bullets" {...id} />
        <KsUiSpacing size="small" />
        <PrivacyPolicy style={textStyles.paragraph} {...id} />
        <KsUiSpacing size="medium" />
        <KsUiButton
          modBlock
          modLarge
          status={status === 'opening' ? 'loading' : 'default'}
          accessibilityLabel={t('library.notConnected.button.a11yLabel')}
          onPress={connect}
          {...id}
        >
          {t('library.notConnected.button.value')}
        </KsUiButton>
      </EmptyPage>
    );
  }

  return (
    <KsUiScrollView>
      <KsUiHeader
        modColorConfig
        title={t('library.profile.title.value')}
        titleAccessibilityLabel={t('library.profile.title.a11yLabel')}
        {...id}
      />
      <KsUiContainer>
        <KsUiOffline />
      </KsUiContainer>
      {content()}
    </KsUiScrollView>
  );
}

/** Replaces this screen with the page that the citizen came for, as soon as the stack has that page. */
function useContinueToTarget(params: Props['route']['params']) {
  const navigation = useLibraryNavigation<'library-not-connected'>();
  // The return link replaces all params, so the first ones are kept.
  const [backLabel] = useState(params?.backLabel);
  // Only 'library-memberships' is taken over from the params. Any other value, or none, leads to
  // the overview.
  const [target] = useState<'library-overview' | 'library-memberships'>(
    params?.targetRoute === 'library-memberships' ? params.targetRoute : 'library-overview',
  );
  // Read from the stack and not from the connection query, because the target can only be opened
  // once the stack has registered it.
  const { isConnected } = useContext(LibraryStackContext);
  // For example, the screen opens with the label 'Home' and the return link then brings only a
  // token and verifier: the kept label is 'Home', the current one is undefined, and this is true
  // until the label is put back.
  const isLabelLost = !!backLabel && !params?.backLabel;

  // The two conditions exclude each other. When connected, the label moves along to the target;
  // until then a lost label is restored on this screen.
  useOnFocus(() => navigation.popTo(target, { backLabel }), isConnected);
  useOnFocus(() => navigation.setParams({ backLabel }), isLabelLost && !isConnected);
}

/**
 * Fills the space left under the header and centres the loader in it.
 */
const Waiting = ({ message }: { message: string }) => (
  <View style={styles.waiting}>
    <KsUiLoader message={message} />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center', padding: spacing['ks-spacing-normal'] },
});
