import { type ComponentProps, Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  KsUiDivider,
  KsUiErrorMessage,
  KsUiFormField,
  KsUiLoader,
  KsUiMenuListItem,
  KsUiSearch,
} from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

/** A field's text: what was typed since the last choice, else the chosen value. */
export function useSearchText(chosenText: string) {
  const [typed, setTyped] = useState<string>();
  const text = typed ?? chosenText;
  return { text, isEdited: text !== chosenText, setText: setTyped, showChosen: () => setTyped(undefined) };
}

type Row = { title: string; subTitle?: string; testID: string; onChoose: () => void };

type Props = Pick<ComponentProps<typeof KsUiSearch>, 'ref' | 'keyboardType'> & {
  label: string;
  field: ReturnType<typeof useSearchText>;
  lookup: { isFetching: boolean; isError: boolean };
  /** Undefined without a response to the current text. */
  rows?: Row[];
  hint?: string | false;
  failureText: string;
  noResultsText: string | false;
  inputTestID: string;
  statusTestID: string;
};

/** One search of the address form, with its loader, message or results below it. */
export function SearchSection({ ref, keyboardType, label, field, hint, inputTestID, ...results }: Props) {
  return (
    <View>
      <KsUiFormField label={label}>
        <KsUiSearch
          ref={ref}
          aria-label={label}
          value={field.text}
          onChangeText={field.setText}
          modClear
          autoComplete="off"
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="next"
          keyboardType={keyboardType}
          {...tID(inputTestID)}
        />
      </KsUiFormField>
      {!!hint && <KsUiErrorMessage style={styles.hint}>{hint}</KsUiErrorMessage>}
      <Results {...results} onChoose={field.showChosen} />
    </View>
  );
}

type ResultsProps = Pick<Props, 'lookup' | 'rows' | 'failureText' | 'noResultsText' | 'statusTestID'> & {
  onChoose: () => void;
};

function Results({ lookup, rows, failureText, noResultsText, statusTestID, onChoose }: ResultsProps) {
  const { t } = useTranslation();
  const message = (text: string, id: string) => (
    <KsUiErrorMessage style={[styles.status, textStyles.textCenter]} {...tID(`${statusTestID}.${id}`)}>
      {text}
    </KsUiErrorMessage>
  );

  if (lookup.isFetching) {
    return (
      <View style={styles.status}>
        <KsUiLoader message={t('general.loading')} {...tID(statusTestID)} />
      </View>
    );
  }
  if (lookup.isError) return message(failureText, 'fetchFailed');
  if (rows?.length === 0) return noResultsText ? message(noResultsText, 'noResults') : null;
  return rows?.map((row, index) => (
    <Fragment key={index}>
      <KsUiMenuListItem
        title={row.title}
        subTitle={row.subTitle}
        accessibilityLabel={row.title}
        arrowIcon={false}
        onPress={() => {
          onChoose();
          row.onChoose();
        }}
        {...tID(row.testID)}
      />
      <KsUiDivider />
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  hint: { ...textStyles.fontRegular, marginTop: 8, color: colorsRaw['ks-bluey-gray'] },
  status: { paddingVertical: spacing['ks-spacing-medium'] },
});
