import { Fragment, useRef, useState } from 'react';
import { type BlurEvent, Keyboard, View, type ViewInstance } from 'react-native';

import {
  keepFocus,
  KsUiDivider,
  KsUiErrorMessage,
  KsUiKeyboardSpacer,
  KsUiMenuListItem,
  KsUiPill,
  KsUiSearch,
  KsUiSpacing,
  movesFocusInto,
} from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { type PostalCodeEntry, useGetPostalCodesQuery } from '@/store';

import type { MunicipalityChoice } from '../requestFilter';
import { Loading } from './notices';

const SHORTEST_SEARCH = 2;

type Props = {
  value?: MunicipalityChoice;
  onChange: (choice?: MunicipalityChoice) => void;
  isPillClosable: boolean;
  onListVisibilityToggle: (isOpen: boolean) => void;
};

export function MunicipalitySelect({ value, onChange, isPillClosable, onListVisibilityToggle }: Props) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const rows = useRef<ViewInstance>(null);
  const lookup = useGetPostalCodesQuery({ search }, { skip: search.length < SHORTEST_SEARCH });

  function showList(isShown: boolean) {
    setIsOpen(isShown);
    onListVisibilityToggle(isShown);
  }
  function type(text: string) {
    setSearch(text);
    showList(text !== '');
  }
  function closeOnBlur(event: BlurEvent) {
    if (!movesFocusInto(event, rows.current)) showList(false);
  }
  function choose({ city, nisCode = '' }: PostalCodeEntry) {
    onChange({ name: city, nisCode });
    type('');
    Keyboard.dismiss();
  }

  return (
    <>
      <KsUiSearch
        value={search}
        onChangeText={type}
        onFocus={() => showList(search !== '')}
        onBlur={closeOnBlur}
        placeholder={t('openFiles:filter.location.placeholder')}
        aria-label={t('openFiles:filter.location.searchLabel')}
        autoCorrect={false}
      />
      {lookup.isError ? (
        <>
          <KsUiSpacing size="xsmall" />
          <KsUiErrorMessage>{t('general.error')}</KsUiErrorMessage>
        </>
      ) : (
        <>
          {value && !isOpen && (
            <ChosenPill name={value.name} onClose={isPillClosable ? () => onChange() : undefined} />
          )}
          {lookup.isFetching && (
            <Loading message={t('general.loading')} {...tID('municipality-select.loader')} />
          )}
          {isOpen && (
            <View ref={rows} onBlur={closeOnBlur} {...keepFocus}>
              {lookup.currentData?.map((entry, index) => (
                <Fragment key={`${entry.postalCode} ${entry.city}`}>
                  {index > 0 && <KsUiDivider />}
                  <KsUiMenuListItem
                    title={`${entry.postalCode} - ${entry.city}`}
                    accessibilityLabel={entry.city}
                    arrowIcon={false}
                    onPress={() => choose(entry)}
                    {...tID(`municipality.${entry.nisCode ?? ''}`)}
                  />
                </Fragment>
              ))}
            </View>
          )}
        </>
      )}
      {isOpen && <KsUiKeyboardSpacer />}
    </>
  );
}

function ChosenPill({ name, onClose }: { name: string; onClose?: () => void }) {
  const { t } = useTranslation();
  const closeLabel = `${t('filters.header.activeFilter.a11yLabel')} "${name}" ${t('general.clear.a11yLabel')}`;
  return (
    <>
      <KsUiSpacing size="small" />
      <KsUiPill
        title={name}
        variant={onClose ? 'closable' : 'default'}
        accessibilityLabel={onClose ? closeLabel : name}
        onPress={onClose}
      />
    </>
  );
}
