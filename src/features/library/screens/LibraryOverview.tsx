/*
 * Shows the membership cards with the details of the selected account below them. The selected id
 * lives in the route params: choosing a card writes it there, and the new param reaches both
 * carousels on the next render, which keeps them on the same account.
 */
import { useTranslation } from '@/i18n';
import { type ScreenProps, useLibraryNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';

import { AccountInfoCarousel } from '../components/AccountInfoCarousel';
import { AccountsPage } from '../components/AccountsPage';
import { CardsCarousel } from '../components/CardsCarousel';

const id = tID('library.overview');

export function LibraryOverview({ route }: ScreenProps<'library-overview'>) {
  const { t } = useTranslation('culture');
  const navigation = useLibraryNavigation<'library-overview'>();
  const initialSelectedAccountId = route.params?.selectedAccountId;
  // `setParams` merges, so other params such as the back label are kept.
  const select = (selectedAccountId: number) => navigation.setParams({ selectedAccountId });
  return (
    <AccountsPage title={t('library.overview.title.value')} errorTexts="library.overview.error" {...id}>
      {(loaded, isRefreshing) => {
        // Both carousels get the same accounts and selection. During the first load the list is
        // empty, and `loading` makes the cards show their skeleton.
        const row = { accounts: loaded ?? [], initialSelectedAccountId, ...tID('carousel', id) };
        return (
          <>
            <CardsCarousel {...row} loading={!loaded} onChange={select} />
            <AccountInfoCarousel {...row} isRefreshing={isRefreshing} />
          </>
        );
      }}
    </AccountsPage>
  );
}
