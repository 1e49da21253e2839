import { skipToken } from '@reduxjs/toolkit/query';
import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';

import config, { isDemo, isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { useGetAddressesQuery, useGetPostalCodesQuery, useGetStreetsQuery, type UserAddress } from '@/store';

import {
  formatNumberAndIndex,
  formatPostalCodeAndMunicipality,
  parseNumberAndIndex,
  placeSearchOf,
} from '../addressForm';
import { SearchSection, type useSearchText } from './SearchSection';

type Props = {
  address: UserAddress;
  field: ReturnType<typeof useSearchText>;
  onUpdateAddress: (choice: Partial<UserAddress>) => void;
  setRef?: Ref<TextInputInstance>;
};

export const asksForMunicipality = () => isKestria() || isDemo();

/** A municipal edition has no field to change the postal code, so it searches all of its postal codes. */
const postalCodeToSearch = (address: UserAddress) => (asksForMunicipality() ? address.postalCode : '');

/** A shorter text without results is probably not finished yet. */
const NO_RESULTS_FROM = 4;
const MIN_PLACE_LENGTH = 2;
const MIN_STREET_LENGTH = 3;

export function EditMunicipalitySection({ field, onUpdateAddress, setRef }: Props) {
  const { t } = useTranslation('onboarding');
  const search = placeSearchOf(field.text);
  const lookup = useGetPostalCodesQuery(
    field.isEdited && search.length >= MIN_PLACE_LENGTH ? { search, onlyTenant: true } : skipToken,
  );
  const noResultsText = isKestria()
    ? t('addressCheck.modal.properties.municipality.noResults')
    : t('addressCheck.modal.properties.municipality.noResultsMunicipality', { municipality: config.name });

  return (
    <SearchSection
      ref={setRef}
      label={t('addressCheck.modal.properties.municipality.title.value')}
      keyboardType="ascii-capable"
      field={field}
      lookup={lookup}
      rows={lookup.currentData?.map(({ postalCode, city }) => {
        const choice = { postalCode, municipality: city };
        const title = formatPostalCodeAndMunicipality(choice);
        return { title, testID: `municipality.${title}`, onChoose: () => onUpdateAddress(choice) };
      })}
      failureText={t('addressCheck.modal.properties.municipality.fetchFailed')}
      noResultsText={field.text.length >= NO_RESULTS_FROM && noResultsText}
      inputTestID="search-edit-municipality"
      statusTestID="search-edit-municipality"
    />
  );
}

export function EditStreetSection({ address, field, onUpdateAddress, setRef }: Props) {
  const { t } = useTranslation('onboarding');
  const { text } = field;
  const isLongEnough = text.length >= MIN_STREET_LENGTH;
  const lookup = useGetStreetsQuery(
    field.isEdited && isLongEnough ? { search: text, postalCode: postalCodeToSearch(address) } : skipToken,
  );

  return (
    <SearchSection
      ref={setRef}
      label={t('addressCheck.modal.properties.street.title.value')}
      keyboardType="ascii-capable"
      field={field}
      lookup={lookup}
      rows={lookup.currentData?.map((street, position) => ({
        title: street,
        testID: `streets.${position}`,
        onChoose: () => onUpdateAddress({ street, number: '', index: '' }),
      }))}
      hint={!!text && !isLongEnough && t('addressCheck.modal.properties.street.minCharacters')}
      failureText={t('addressCheck.modal.properties.street.fetchFailed')}
      noResultsText={text.length >= NO_RESULTS_FROM && t('addressCheck.modal.properties.street.noResults')}
      inputTestID="search-edit-street"
      statusTestID="search-edit-streets"
    />
  );
}

export function EditNumberCodeSection({ address, field, onUpdateAddress, setRef }: Props) {
  const { t } = useTranslation('onboarding');
  const lookup = useGetAddressesQuery(
    field.isEdited && field.text
      ? {
          street: address.street,
          postalCode: postalCodeToSearch(address),
          ...parseNumberAndIndex(field.text),
        }
      : skipToken,
  );
  // Two villages of one municipality can have a street of the same name.
  const hasSeveralPlaces = new Set(lookup.currentData?.map(formatPostalCodeAndMunicipality)).size > 1;

  return (
    <SearchSection
      ref={setRef}
      label={t('addressCheck.modal.properties.number.title.value')}
      field={field}
      lookup={lookup}
      rows={lookup.currentData?.map((entry, position) => ({
        title: formatNumberAndIndex(entry.number, entry.index),
        subTitle: hasSeveralPlaces ? formatPostalCodeAndMunicipality(entry) : undefined,
        testID: `numbers.${position}`,
        onChoose: () => onUpdateAddress(entry),
      }))}
      failureText={t('addressCheck.modal.properties.street.fetchFailed')}
      noResultsText={t('addressCheck.modal.properties.number.invalid')}
      inputTestID="search-edit-number"
      statusTestID="search-edit-streets"
    />
  );
}
