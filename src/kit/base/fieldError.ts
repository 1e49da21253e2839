import { createContext, useContext } from 'react';

type FieldError = { text: string; id: string };

/** The error that shows below a field, for the field's controls. */
export const FieldErrorContext = createContext<FieldError | undefined>(undefined);

/** Makes screen readers say the error with its control: phones as a hint, browsers by the id of its text. */
export function useFieldError() {
  const error = useContext(FieldErrorContext);
  return error && { accessibilityHint: error.text, 'aria-describedby': error.id };
}
