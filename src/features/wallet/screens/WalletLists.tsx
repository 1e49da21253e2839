import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiFlatList, KsUiHeader, KsUiSearch } from '@/components';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, rem, spacing } from '@/theme';

import { WalletAlert, Tile } from '../tiles/Tile';
import { type TileList, useCardTiles, useFileTiles } from '../tiles/useWalletThemes';

type Props = {
  list: TileList;
  texts: 'overviewDigitalWallet' | 'overviewAttests' | 'overviewDocuments';
  rowName: string;
  testID: string;
};

function SearchableList({ list, texts, rowName, testID }: Props) {
  const { t } = useTranslation('wallet');
  const [search, setSearch] = useState('');
  const isTextLarge = useIsTextLarge();
  const isCardList = texts === 'overviewDigitalWallet';
  const tiles = list.tiles?.filter(({ title }) => title.toLowerCase().includes(search.toLowerCase()));

  const header = (
    <>
      <KsUiHeader
        title={t(`${texts}.header.value`)}
        titleVariant="h1"
        modBackButton
        modColorConfig
        {...tID('header', { testID })}
      />
      <View style={styles.searchBand}>
        <View style={styles.headerEdge} />
        <KsUiContainer style={styles.search}>
          <KsUiSearch
            value={search}
            onChangeText={setSearch}
            placeholder={t(`${texts}.search.placeholder`)}
            aria-label={t(`${texts}.search.label`)}
            modClear
            {...(!isCardList && { autoCapitalize: 'none', autoCorrect: false })}
            {...tID('header-search', { testID })}
          />
        </KsUiContainer>
      </View>
    </>
  );

  return (
    <KsUiFlatList
      data={tiles}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <KsUiContainer style={styles.row}>
          <Tile
            tile={item}
            {...tID(`flatlist.${rowName}.${isCardList ? item.id : item.title}`, { testID })}
          />
        </KsUiContainer>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={
        list.hasFailed ? (
          <KsUiContainer style={styles.row}>
            <WalletAlert title={t('errors.list')} onRetry={list.reload} />
          </KsUiContainer>
        ) : undefined
      }
      // With large text a pinned header would fill half the screen.
      stickyHeaderIndices={isTextLarge ? [] : [0]}
      keyboardShouldPersistTaps="handled"
      {...tID('flatlist', { testID })}
    />
  );
}

export function WalletDigitalWalletOverview() {
  return (
    <SearchableList
      list={useCardTiles()}
      texts="overviewDigitalWallet"
      rowName="digitalWalletItem"
      testID="wallet-digital-wallet-overview"
    />
  );
}

export function WalletAttestsOverview() {
  return (
    <SearchableList
      list={useFileTiles('certificates')}
      texts="overviewAttests"
      rowName="attestItem"
      testID="wallet-attests-overview"
    />
  );
}

export function WalletDocumentsOverview() {
  return (
    <SearchableList
      list={useFileTiles('documents')}
      texts="overviewDocuments"
      rowName="documentsItem"
      testID="wallet-documents-overview"
    />
  );
}

const side = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  searchBand: { marginBottom: rem(1.4), backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  headerEdge: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: rem(2.5),
    backgroundColor: colors['ks-accent-color'],
  },
  search: { paddingHorizontal: side, paddingBottom: side },
  row: { paddingHorizontal: side, paddingBottom: spacing['ks-spacing-xsmall'] },
});
