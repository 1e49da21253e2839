import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CheckboxFilter, FilterSection } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { useLumexThemesQuery } from '@/store';
import { colorsRaw, spacing, textStyles } from '@/theme';

import type { MunicipalityChoice, RequestFilter } from '../requestFilter';
import { MunicipalitySelect } from './MunicipalitySelect';

type Props = {
  filter: RequestFilter;
  selectedMunicipality?: MunicipalityChoice;
  isMunicipalityClosable: boolean;
  onToggleTheme: (code: string) => () => void;
  onMunicipalityChange: (choice?: MunicipalityChoice) => void;
  testID?: string;
};

/** The sections of the request list's filter sheet. */
export function OpenFilesFilter({ filter, testID, ...props }: Props) {
  const { t } = useTranslation('openFiles');
  const { data: themes = [] } = useLumexThemesQuery();
  const [isListOpen, setIsListOpen] = useState(false);
  const options = themes.map(({ code, name }) => ({
    key: code,
    label: name,
    active: filter.themeCodes.includes(code),
    toggle: props.onToggleTheme(code),
  }));
  return (
    <>
      <FilterSection title={t('filter.location.title')} {...tID('filter.location', { testID })}>
        <Text style={[textStyles.paragraph, styles.hint]} {...tID('filter.location.searchLabel', { testID })}>
          {t('filter.location.searchLabel')}
        </Text>
        <MunicipalitySelect
          value={props.selectedMunicipality}
          onChange={props.onMunicipalityChange}
          isPillClosable={props.isMunicipalityClosable}
          onListVisibilityToggle={setIsListOpen}
        />
      </FilterSection>
      {!isListOpen && (
        <CheckboxFilter
          title={t('filter.themes.title')}
          options={options}
          labelTestID={tID('filter.themes', { testID }).testID}
          {...tID('filter.labelType', { testID })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hint: { marginBottom: spacing['ks-spacing-small'], color: colorsRaw['ks-pale-sky'] },
});
