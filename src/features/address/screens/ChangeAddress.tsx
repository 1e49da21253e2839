import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { KsUiButton, KsUiContainer, KsUiOffline, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiKeyboardScrollView } from '@/kit/core';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { type UserAddress, useUser } from '@/store';
import { colorsRaw, spacing } from '@/theme';

import { applyChoice, emptyAddress, formatNumberAndIndex, formatPlace, isComplete } from '../addressForm';
import { useSearchText } from '../components/SearchSection';
import {
  asksForMunicipality,
  EditMunicipalitySection,
  EditNumberCodeSection,
  EditStreetSection,
} from '../components/sections';

/** Space for the results between the focused field and the keyboard. */
const RESULTS_HEIGHT = 300;

export function ChangeAddress({ route }: ScreenProps<'change-address'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isLandscape = useIsLandscape();
  const { addressForValidation, setAddress, setCanUseAddress } = useUser();
  const [address, setWorkingAddress] = useState({ ...emptyAddress, ...addressForValidation });
  const place = useSearchText(formatPlace(address));
  const street = useSearchText(address.street);
  const number = useSearchText(formatNumberAndIndex(address.number, address.index));
  // Only choosing a result changes the address: confirming would store the old one in place of what was typed.
  const hasUnchosenText = [place, street, number].some(({ text, isEdited }) => isEdited && text.trim());
  const streetInput = useRef<TextInputInstance>(null);
  const numberInput = useRef<TextInputInstance>(null);

  const chooseMunicipality = (choice: Partial<UserAddress>) => {
    setWorkingAddress(applyChoice(address, choice));
    street.showChosen();
    number.showChosen();
    // The next field mounts only in the next render.
    requestAnimationFrame(() => streetInput.current?.focus());
  };

  const chooseStreet = (choice: Partial<UserAddress>) => {
    setWorkingAddress(applyChoice(address, choice));
    number.showChosen();
    requestAnimationFrame(() => numberInput.current?.focus());
  };

  const chooseNumber = (choice: Partial<UserAddress>) => {
    setWorkingAddress(applyChoice(address, choice));
    numberInput.current?.blur();
  };

  const confirm = () => {
    // A second press while the screen slides away would close the one below too.
    if (!navigation.isFocused()) return;
    setAddress(address);
    setCanUseAddress('allowed');
    const onConfirm = route.params?.onConfirm;
    if (typeof onConfirm === 'function') onConfirm(address);
    navigation.goBack();
  };

  return (
    <View style={styles.page}>
      <KsUiKeyboardScrollView
        bottomOffset={RESULTS_HEIGHT}
        extraKeyboardSpace={50}
        backgroundColor={colorsRaw['ks-white']}
        contentContainerStyle={styles.content}
      >
        <KsUiOffline />
        <KsUiContainer style={styles.padded}>
          <KsUiTitle accessibilityLabel={t('changeAddress.title.a11yLabel')} {...tID('address.empty')}>
            {t('changeAddress.title.value')}
          </KsUiTitle>
          <View style={styles.sections}>
            {asksForMunicipality() && (
              <EditMunicipalitySection address={address} field={place} onUpdateAddress={chooseMunicipality} />
            )}
            {(!asksForMunicipality() || !!address.postalCode) && (
              <EditStreetSection
                address={address}
                field={street}
                onUpdateAddress={chooseStreet}
                setRef={streetInput}
              />
            )}
            {!!address.street && (
              <EditNumberCodeSection
                address={address}
                field={number}
                onUpdateAddress={chooseNumber}
                setRef={numberInput}
              />
            )}
          </View>
        </KsUiContainer>
      </KsUiKeyboardScrollView>
      <KsUiContainer style={styles.padded}>
        <KsUiButton
          modBlock
          modLarge={!isLandscape}
          modDisabled={!isComplete(address) || hasUnchosenText}
          accessibilityLabel={t('changeAddress.buttons.confirmAddress.a11yLabel')}
          onPress={confirm}
          {...tID('address.confirm-address')}
        >
          {t('changeAddress.buttons.confirmAddress.value')}
        </KsUiButton>
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorsRaw['ks-white'] },
  content: { flexGrow: 1, backgroundColor: colorsRaw['ks-white'] },
  padded: { padding: spacing['ks-spacing-small'] },
  sections: { gap: spacing['ks-spacing-small'] },
});
