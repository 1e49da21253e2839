import { Fragment, type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';

import { KsUiContainer, KsUiDivider, KsUiLoader, Pressable } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { KsUiSearch } from '@/kit/core';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { type LocationEntry, useSearchLocationQuery } from '@/store';
import { boxShadow, colorsRaw, form, rem, spacing, textStyles } from '@/theme';

import { type PlaceAddress, streetLine } from '../location';

const MIN_LENGTH = 4;

type Props = {
  onLocationChange: (result: LocationEntry) => void;
  /** Also called with the text of a `location`. */
  onTextChange?: (text: string) => void;
  /** Without it the search keeps to the tenant's postal codes. */
  allPostalCodes?: boolean;
  /** A new record replaces the typed text. */
  location?: PlaceAddress;
  /** Shown while the text is empty. */
  EmptyStateComponent?: ReactNode;
  /** For a full-screen search. */
  modStandalone?: boolean;
  ref?: Ref<TextInputInstance>;
  testID?: string;
};

/** Whether the input or a result has focus. The blur fires just before the next focus event, hence the timer. */
function useActive() {
  const [isActive, setIsActive] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const onFocus = () => {
    clearTimeout(leaving.current);
    setIsActive(true);
  };
  const onBlur = () => {
    clearTimeout(leaving.current);
    leaving.current = setTimeout(() => setIsActive(false), 100);
  };
  return { isActive, setIsActive, focusListeners: { onFocus, onBlur } };
}

/** An address search with its results. */
export function LocationSearch({ ref, location, modStandalone, testID, onTextChange, ...props }: Props) {
  const { t } = useTranslation('report');
  const [shownLocation, setShownLocation] = useState(location);
  const [text, setText] = useState(location ? streetLine(location) : '');
  const { isActive, setIsActive, focusListeners } = useActive();

  const show = (address: PlaceAddress) => {
    setText(streetLine(address));
    setIsActive(false);
  };
  if (location !== shownLocation) {
    setShownLocation(location);
    if (location) show(location);
  }

  useEffect(() => onTextChange?.(text), [onTextChange, text]);

  const isSearching = isActive && text.length >= MIN_LENGTH;
  const { currentData, isLoading } = useSearchLocationQuery(
    { postalCodes: props.allPostalCodes ? undefined : config.postalCodes.map(String), query: text.trim() },
    { skip: !isSearching },
  );
  const results = isSearching ? currentData : undefined;
  useAnnounce(results && t('addressesFound', { total: results.length }));

  const pick = (result: LocationEntry) => {
    show(result);
    props.onLocationChange(result);
    setTimeout(Keyboard.dismiss, 50);
  };

  return (
    <KsUiContainer style={styles.search}>
      <KsUiSearch
        ref={ref}
        value={text}
        onChangeText={(typed) => {
          setIsActive(true);
          setText(typed);
        }}
        {...focusListeners}
        placeholder={t('roadConditions.locationView.searchButtonPlaceholder')}
        accessibilityLabel={t('roadConditions.locationView.searchButtonPlaceholder')}
        autoComplete="off"
        autoCorrect={false}
        autoFocus={modStandalone}
        modClear
        {...tID('locationSearch', { testID })}
      />
      {!text && props.EmptyStateComponent}
      {(isLoading || !!results?.length) && (
        <View style={[styles.panel, !modStandalone && styles.floating]}>
          <ScrollView keyboardShouldPersistTaps="always" automaticallyAdjustKeyboardInsets>
            {isLoading && (
              <View style={styles.row}>
                <KsUiLoader message={t('common:general.loading')} modMessageHidden />
              </View>
            )}
            {results?.map((result, index) => (
              <Fragment key={result.id}>
                {index > 0 && <KsUiDivider />}
                <Pressable
                  role="button"
                  aria-label={[streetLine(result), result.city].filter(Boolean).join(', ')}
                  onPress={() => pick(result)}
                  {...focusListeners}
                  style={styles.row}
                >
                  <Text style={textStyles.paragraph}>{streetLine(result)}</Text>
                  <Text style={[textStyles['body-xsmall'], styles.city]}>{result.city}</Text>
                </Pressable>
              </Fragment>
            ))}
          </ScrollView>
        </View>
      )}
    </KsUiContainer>
  );
}

const styles = StyleSheet.create({
  search: { flexShrink: 1, paddingHorizontal: spacing['ks-spacing-small'] },
  panel: { flexShrink: 1, marginTop: spacing['ks-spacing-xxsmall'], backgroundColor: colorsRaw['ks-white'] },
  floating: {
    ...boxShadow['ks-base-box-shadow'],
    maxHeight: rem(30),
    borderRadius: form['ks-form-border-radius'],
  },
  row: { padding: spacing['ks-spacing-xsmall'] },
  city: { color: colorsRaw['ks-pale-sky'] },
});
