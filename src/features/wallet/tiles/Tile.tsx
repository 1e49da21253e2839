import { StyleSheet, type ViewStyle } from 'react-native';

import { KsUiAlert, KsUiInfoTilePressable } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

import type { WalletTile } from './useWalletThemes';

export function Tile({
  tile,
  modStacked,
  testID,
}: {
  tile: WalletTile;
  modStacked?: boolean;
  testID?: string;
}) {
  const { t } = useTranslation('wallet');
  const { title, subtitle, stackedCardCount: count } = tile;
  const pile = count && t('overview.digitalWallet.card.stacked.a11yLabel', { count });
  return (
    <KsUiInfoTilePressable
      {...tile.icon}
      title={title}
      accessibilityLabel={[title, pile, subtitle].filter(Boolean).join(', ')}
      subSection={subtitle ? <Text style={infoTileStyles.subtitle}>{subtitle}</Text> : undefined}
      stackedCardCount={count}
      modAlt
      modStacked={modStacked}
      style={modStacked && infoTileStyles.stacked}
      onPress={tile.onPress}
      testID={testID}
    />
  );
}

type AlertProps = { title: string; onRetry: () => unknown; style?: ViewStyle };

export function WalletAlert({ title, onRetry, style }: AlertProps) {
  const { t } = useTranslation('wallet');
  useAnnounce(title);
  return (
    <KsUiAlert
      variant="warning"
      title={title}
      buttonProps={{ children: t('overviewServiceVouchers.error.button.value'), onPress: onRetry }}
      wrapperStyle={style}
    />
  );
}

const infoTileStyles = StyleSheet.create({
  stacked: { minHeight: rem(8.5) },
  subtitle: {
    ...textStyles['body-xxsmall'],
    marginTop: 'auto',
    paddingTop: spacing['ks-spacing-xxsmall'],
    color: colorsRaw['ks-pale-sky'],
  },
});
