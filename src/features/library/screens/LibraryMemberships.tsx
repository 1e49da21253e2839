/*
 * Lists the citizen's memberships, grouped under the name of each library, and offers to remove
 * the link with the library profile. `AccountsPage` loads the accounts and handles the failed
 * state; this screen only renders what it gets. A press on a membership opens the overview with
 * that account selected. The link in the footer opens the disconnect dialog, whose visibility is
 * held here.
 */
import { StyleSheet, View } from 'react-native';

import {
  KsUiContainer,
  KsUiDivider,
  KsUiLabel,
  KsUiLink,
  KsUiLoader,
  KsUiMenuListItem,
  KsUiPill,
} from '@/components';
import { Trans, useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useLibraryNavigation } from '@/routes/navigation';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';
import type { LibraryAccount } from '@/store';
import { colors, rem, spacing, textStyles } from '@/theme';

import { groupByLibrary, holderName } from '../accounts';
import { AccountsPage } from '../components/AccountsPage';
import { DisconnectModal } from '../components/DisconnectModal';

const id = tID('library.memberships');

export function LibraryMemberships() {
  const { t } = useTranslation('culture');
  // Held outside `AccountsPage`, so the dialog stays mounted when the page swaps its content for
  // the error screen.
  const [isDialogOpen, dialog] = useBoolean();
  // It has no text of its own: `Trans` puts it around the words that the translation marks as its
  // first component. It has the role of a button because it opens a dialog and does not leave the
  // page.
  const disconnectLink = (
    <KsUiLink
      modInline
      accessibilityRole="button"
      accessibilityLabel={t('library.memberships.disconnect.body.linkA11yLabel')}
      onPress={dialog.on}
    />
  );
  // Only the list waits for the accounts. The divider and the disconnect text below it are there
  // during the first load too, but they disappear with the rest of the content when that load
  // fails.
  return (
    <>
      <AccountsPage title={t('library.profile.title.value')} errorTexts="library.notConnected.error" {...id}>
        {(accounts) => (
          <KsUiContainer>
            {accounts ? (
              groupByLibrary(accounts).map((library) => <LibrarySection key={library.name} {...library} />)
            ) : (
              <View style={membershipsStyles.loader}>
                <KsUiLoader message={t('library.memberships.loading')} />
              </View>
            )}
            <KsUiDivider />
            <Text style={[textStyles.paragraph, membershipsStyles.footer]}>
              <Trans
                i18nKey="culture:library.memberships.disconnect.body.value"
                components={[disconnectLink]}
              />
            </Text>
          </KsUiContainer>
        )}
      </AccountsPage>
      <DisconnectModal visible={isDialogOpen} onClose={dialog.off} />
    </>
  );
}

/**
 * The name is the key of the section and its heading, so the grouping must return each name once.
 * Accounts keep the order in which the group holds them, with a divider before each one but the
 * first.
 */
function LibrarySection({ name, accounts }: { name: string; accounts: LibraryAccount[] }) {
  const { t } = useTranslation('culture');
  const navigation = useLibraryNavigation();
  // Travels along as a route param, so the overview's back button can name this page by its title.
  const backLabel = t('library.profile.title.value');
  // The pill appears for every status other than 'active', with the same text for all of them. It
  // is a sibling of the list item and not part of it, so a press on the pill does not open the
  // overview.
  return (
    <>
      <View style={membershipsStyles.band}>
        <KsUiLabel role="heading" {...tID('title', id)}>
          {name}
        </KsUiLabel>
      </View>
      {accounts.map((account, index) => (
        <View key={account.id} style={membershipsStyles.row}>
          {index > 0 && <KsUiDivider />}
          <KsUiMenuListItem
            title={holderName(account)}
            subTitle={account.barcode}
            onPress={() =>
              navigation.navigate('library-overview', { backLabel, selectedAccountId: account.id })
            }
            {...id}
          />
          {account.status !== 'active' && (
            <View style={membershipsStyles.pill}>
              <KsUiPill
                status="warning"
                title={t('library.memberships.list.pill.value')}
                accessibilityLabel={t('library.memberships.list.pill.a11yLabel')}
                {...id}
              />
            </View>
          )}
        </View>
      ))}
    </>
  );
}

const margin = spacing['ks-spacing-small'];

/**
 * The negative top margin of `pill` pulls it up towards the list item that it belongs to.
 */
const membershipsStyles = StyleSheet.create({
  loader: { height: rem(20), justifyContent: 'center' },
  band: {
    paddingHorizontal: margin,
    paddingTop: margin,
    paddingBottom: spacing['ks-spacing-xsmall'],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors['ks-input-border-color-alt'],
    backgroundColor: colors['ks-alt-bg'],
  },
  row: { paddingHorizontal: margin },
  pill: { marginTop: -spacing['ks-spacing-xxsmall'], marginBottom: margin },
  footer: { padding: margin },
});
