import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiInfoTilePressable } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useWalletNavigation } from '@/routes/navigation';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import type { CardType } from '@/shared/records/wallet';
import { tID } from '@/shared/testId';
import { DIGITAL_WALLET } from '@/shared/wallet';
import { spacing, textStyles } from '@/theme';

import { CARD_TYPE_ICON_BADGE, cardTypes } from '../cardTypes';
import { SheetBody, WalletSheetHeader } from '../components/Sheet';
import { UitPasOverview } from '../uitpas/UitPasOverview';
import { mayUseCamera } from './mayUseCamera';
import type { SectionProps } from './OptionsOverview';

type Props = SectionProps & { hasAddedUitPasCard: boolean; onUitPasFetched: () => void };

export function DigitalWalletOptions({ hasAddedUitPasCard, onUitPasFetched, ...section }: Props) {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const width = useIsTextLarge() ? '100%' : '50%';
  const [isAddingUitPas, setIsAddingUitPas] = useState(false);

  async function choose(cardType: CardType) {
    if (cardType === 'uitpas') return setIsAddingUitPas(true);
    if (!(await mayUseCamera())) return;
    section.onDismiss();
    navigation.navigate('wallet-digital-wallet-camera', { cardType, walletDir: DIGITAL_WALLET });
  }

  if (isAddingUitPas) return <UitPasOverview onDismiss={section.onDismiss} onFetch={onUitPasFetched} />;

  return (
    <>
      <WalletSheetHeader title={t('addModal.addDigitalWallet.header.value')} {...section} />
      <SheetBody>
        <Text style={textStyles['body-small']}>{t('addModal.addDigitalWallet.body.value')}</Text>
        <View style={modalStyles.tiles}>
          {cardTypes
            .filter((type) => type !== 'uitpas' || !hasAddedUitPasCard)
            .map((type, index) => (
              <View key={type} style={[modalStyles.tile, { width }]}>
                <KsUiInfoTilePressable
                  {...CARD_TYPE_ICON_BADGE[type]}
                  title={t(`addModal.addDigitalWallet.options.${type}`)}
                  modAlt
                  modStacked
                  onPress={() => choose(type)}
                  {...tID(`carousel-item-${index}`)}
                />
              </View>
            ))}
        </View>
      </SheetBody>
    </>
  );
}

const modalStyles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing['ks-spacing-xxsmall'] },
  tile: { padding: spacing['ks-spacing-xxsmall'] },
});
