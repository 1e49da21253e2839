import { useState } from 'react';
import { View } from 'react-native';

import { EmptyPage } from '@/components/emptyPage';
import { SearchBar } from '@/components/filter';
import { Work } from '@/illustrations';
import { KsUiHeader, KsUiMenuListItem } from '@/kit/second';
import { apiSlice, byPageNumber, fromFirstPage, type PagedResponse, toPaged } from '@/store';

import { PagedList } from './PagedList';

const vacancies = Array.from({ length: 72 }, (_, index) => `Groenarbeider, ploeg ${index + 1}`);
const failedPages = new Set<number>();

type Query = { search: string; failingPage?: number };

const { useGetGalleryPagesInfiniteQuery } = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getGalleryPages: build.infiniteQuery<PagedResponse<string>, Query, number>({
      infiniteQueryOptions: byPageNumber,
      keepUnusedDataFor: 0,
      async queryFn({ queryArg: { search, failingPage }, pageParam: page }) {
        await new Promise((resolve) => setTimeout(resolve, 600));
        if (page === failingPage && !failedPages.has(page)) {
          failedPages.add(page);
          return { error: { status: 500, data: {} } };
        }
        const found = vacancies.filter((title) => title.includes(search));
        const items = found.slice((page - 1) * 24, page * 24);
        return { data: { items, nextPage: page * 24 < found.length ? page + 1 : undefined } };
      },
    }),
  }),
});

function Example({ failingPage }: Pick<Query, 'failingPage'>) {
  const [search, setSearch] = useState('');
  const list = toPaged(useGetGalleryPagesInfiniteQuery({ search, failingPage }, fromFirstPage));
  return (
    <View style={{ height: 640 }}>
      <PagedList
        list={list}
        renderItem={({ item }) => <KsUiMenuListItem title={item} onPress={() => undefined} />}
        headerComponent={<KsUiHeader title="Vacatures" modColorConfig />}
        stickyComponent={<SearchBar placeholder="Zoek op ploeg" value={search} onChangeText={setSearch} />}
        empty={<EmptyPage illustration={<Work />} title="Er zijn geen jobs gevonden" />}
        hasPullToRefresh
      />
    </View>
  );
}

export default [
  { title: "Drie pagina's, de tweede mislukt één keer", render: () => <Example failingPage={2} /> },
  { title: 'De eerste pagina mislukt één keer', render: () => <Example failingPage={1} /> },
];
