import { useEffect, useEffectEvent, useState } from 'react';

import { toIconName } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import type { FileEntry } from '@/platform/files';
import { useWalletNavigation } from '@/routes/navigation';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { getFiles, getTitleFromFile, walletFolder } from '@/shared/wallet';
import { useGaldrum } from '@/store';

import { badge, CARD_TYPE_ICON_BADGE, isCardType, type TileIcon } from '../cardTypes';
import { WalletLogger } from '../logger';
import { readCards } from '../storage/cardStore';
import { isPdf } from '../storage/documents';
import { migrationsEnded } from '../storage/migrations';

export type WalletTile = {
  id: string;
  title: string;
  subtitle?: string;
  icon?: TileIcon;
  cardType?: string;
  /** The number of cards of a leisure pass that has several. */
  stackedCardCount?: number;
  onPress: () => void;
};

/** `tiles` is undefined until the first load has succeeded. */
export type TileList = { tiles?: WalletTile[]; hasFailed?: boolean; reload: () => unknown };

/** Loads a list each time the screen comes into view, and when an older wallet has been migrated. */
function useWalletList(load: () => unknown) {
  useOnFocus(load);
  const reload = useEffectEvent(load);
  useEffect(() => migrationsEnded.subscribe(() => reload()), []);
}

/** The event add-on, the tenant's embeds and the stored cards. */
export function useCardTiles(): TileList {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const galdrum = useGaldrum();
  const [cards, setCards] = useState<ReturnType<typeof readCards>>();
  const getDigitalWallet = () => setCards(readCards());
  useWalletList(getDigitalWallet);

  const addon = {
    label: galdrum.galdrumEmbedTitle,
    icon: galdrum.galdrumEmbedIcon,
    url: galdrum.galdrumEmbedUrl,
    client: galdrum.galdrumEmbedClient,
  };
  const embeds = [
    ...(galdrum.isGaldrumAddonActive ? [addon] : []),
    ...(config.embeds ?? []).filter(({ services }) => services?.includes('wallet')),
  ].map(({ label, icon, url, client }): WalletTile => ({
    id: `${label} ${url}`,
    title: label,
    icon: badge(toIconName(icon, 'content-box')),
    onPress: () =>
      navigation.navigate('webview-embed-sdk', { url, ssoName: client, backLabel: t('header.value') }),
  }));

  const stored = cards?.map(({ cards: passCards = [], ...card }): WalletTile => ({
    id: card.id,
    title: card.title ?? '',
    cardType: card.cardType,
    icon: isCardType(card.cardType) ? CARD_TYPE_ICON_BADGE[card.cardType] : undefined,
    stackedCardCount: passCards.length > 1 ? passCards.length : undefined,
    onPress: () =>
      card.cardType === 'uitpas'
        ? navigation.navigate('uitpas-detail', { title: card.title, routePath: 'wallet' })
        : navigation.navigate('wallet-digital-wallet-card-detail', { ...card, routePath: 'wallet' }),
  }));

  return { tiles: stored && [...embeds, ...stored], reload: getDigitalWallet };
}

/** The files of a wallet folder, newest first. */
export function useFileTiles(walletDir: 'certificates' | 'documents'): TileList {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const [files, setFiles] = useState<FileEntry[]>();
  const [hasFailed, setHasFailed] = useState(false);

  const fetchFiles = () =>
    getFiles(walletFolder(walletDir), walletDir).then(
      (found) => {
        setFiles(found.sort((first, second) => second.lastModified - first.lastModified));
        setHasFailed(false);
      },
      (error: unknown) => {
        WalletLogger.error('Error fetch digital wallet: ', walletDir, error);
        setHasFailed(true);
      },
    );
  useWalletList(fetchFiles);

  const tiles = files?.map(({ filename, path, lastModified }): WalletTile => {
    const title = getTitleFromFile(filename);
    const subtitle = t('infoTile.date.value', {
      date: formatDateFull(new Date(lastModified), DateFormats.FULL_DATE_SLASH),
    });
    const params = { title, walletDir, viewedFromWalletOverview: true };
    return {
      id: path,
      title,
      subtitle,
      onPress: () =>
        isPdf({ name: filename })
          ? navigation.navigate('wallet-pdf-viewer', { ...params, url: path })
          : navigation.navigate('wallet-media', { ...params, path, lastModified: subtitle }),
    };
  });

  return { tiles, hasFailed, reload: fetchFiles };
}

export function useWalletThemes() {
  return {
    digitalWallet: useCardTiles(),
    certificates: useFileTiles('certificates'),
    documents: useFileTiles('documents'),
  };
}
