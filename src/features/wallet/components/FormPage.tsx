import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { type IconName, KsUiButton, KsUiContainer, KsUiKeyboardScrollView } from '@/components';
import { colorsRaw, spacing } from '@/theme';

import { SheetFooter } from './Sheet';

type Props = { preview?: ReactNode; children: ReactNode; buttons: ReactNode };

/** The page on which a card or a document gets its name. */
export const FormPage = ({ preview, children, buttons }: Props) => (
  <KsUiKeyboardScrollView contentContainerStyle={styles.keyboardScrollviewContainer}>
    {preview}
    <KsUiContainer style={styles.inputFieldContainer}>
      {children}
      <SheetFooter>{buttons}</SheetFooter>
    </KsUiContainer>
  </KsUiKeyboardScrollView>
);

export const DeleteButton = (props: {
  children: string;
  icon?: IconName;
  onPress: () => void;
  testID: string;
}) => <KsUiButton variant="naked" modNakedAction modBlock modLarge icon="bin" {...props} />;

const styles = StyleSheet.create({
  keyboardScrollviewContainer: { backgroundColor: colorsRaw['ks-white'] },
  inputFieldContainer: {
    flexGrow: 1,
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-small'],
  },
});
