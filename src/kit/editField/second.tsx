import { EditField, type EditFieldProps } from './EditField';

type Props = Omit<EditFieldProps, 'ref' | `mod${string}`> & {
  modError?: boolean;
  /** Shows while `modError` is set. */
  errorMessage?: string;
  disabled?: boolean;
  isCompact?: boolean;
  isEditing?: boolean;
  firstOnFocus?: boolean;
  textInputRef?: EditFieldProps['ref'];
};

/** `EditField` with other prop names. It shows an empty box when there is no value. */
export const EditInputField = ({
  modError,
  errorMessage,
  disabled,
  isCompact,
  isEditing,
  firstOnFocus,
  textInputRef,
  ...props
}: Props) => (
  <EditField
    {...props}
    ref={textInputRef}
    modError={modError && (errorMessage || true)}
    modDisabled={disabled}
    modCompact={isCompact}
    modEditing={isEditing}
    modFirstOnFocus={firstOnFocus}
    modEmptyBox
  />
);
