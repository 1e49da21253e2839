import { useEffect, useEffectEvent } from 'react';
import {
  type Control,
  type DefaultValues,
  type FieldErrors,
  type FieldValues,
  type Path,
  useController,
  useForm as useHookForm,
  useWatch,
} from 'react-hook-form';

import { subscribeToAppState } from '@/platform/appState';

import { type FormErrors, type FormRules, validate } from './rules';

export type FieldName<Values> = keyof Values & string;

export type Form<Values extends FieldValues> = {
  control: Control<Values>;
  values: Values;
  /** The errors of all fields, touched or not. */
  errors: FormErrors<Values>;
  isValid: boolean;
  /** A value differs from its initial value. */
  isDirty: boolean;
  /** A field has been left, or a submit was tried. */
  isTouched: boolean;
  isSubmitted: boolean;
  setValue: <Name extends FieldName<Values>>(name: Name, value: Values[Name]) => void;
  focus: (name: FieldName<Values>) => void;
  /** Calls back when all rules pass; otherwise shows every error and focuses the first invalid input. */
  submit: (onValid: (values: Values) => unknown) => Promise<void>;
};

/**
 * The state of a form with flat values. Errors are derived in every render, so the rules may change at any time, as
 * when the backend names the required fields. Give a hidden field no rules: it keeps its value and blocks nothing.
 *
 * `save` gets the values with a valid submit and, if any was changed, whatever they are when the screen closes or the app
 * goes to the background.
 */
export function useForm<Values extends FieldValues>(
  initialValues: Values,
  rules: NoInfer<FormRules<Values>>,
  save?: (values: Values) => void,
): Form<Values> {
  // react-hook-form mutates its state in place, which the React compiler's cache would miss.
  'use no memo';
  const { control, formState, getValues, handleSubmit, setFocus, setValue } = useHookForm<Values>({
    defaultValues: initialValues as DefaultValues<Values>,
    resolver: (values) => {
      const failed = Object.entries(validate(values, rules));
      if (failed.length === 0) return { values, errors: {} };
      const errors = Object.fromEntries(failed.map(([name, message]) => [name, { type: 'rule', message }]));
      return { values: {}, errors: errors as FieldErrors<Values> };
    },
  });
  const values = useWatch({ control }) as Values;
  const errors = validate(values, rules);
  const { isDirty, isSubmitted, touchedFields } = formState;

  // A copy, because the form keeps changing its own object.
  const saveValues = () => save?.({ ...getValues() });
  const saveLatest = useEffectEvent(saveValues);
  // Also saves the first change, so that the flow knows that leaving it would lose something.
  useEffect(() => {
    if (!isDirty) return;
    saveLatest();
    // In the background the system can end the app.
    const stop = subscribeToAppState((state) => state !== 'active' && saveLatest());
    return () => {
      stop();
      saveLatest();
    };
  }, [isDirty]);

  return {
    control,
    values,
    errors,
    isValid: Object.keys(errors).length === 0,
    isDirty,
    isTouched: isSubmitted || Object.keys(touchedFields).length > 0,
    isSubmitted,
    setValue: (name, value) => setValue(name as string as Path<Values>, value, { shouldDirty: true }),
    focus: (name) => setFocus(name as Path<Values>),
    submit: (onValid) =>
      handleSubmit(async (valid) => {
        saveValues();
        await onValid(valid);
      })(),
  };
}

/** Binds any control to a field. `error` is set once the field has been left or a submit was tried. */
export function useField<Values extends FieldValues, Name extends FieldName<Values>>(
  form: Form<Values>,
  name: Name,
) {
  const { field, fieldState } = useController({
    control: form.control,
    name: name as string as Path<Values>,
  });
  return {
    value: field.value as Values[Name],
    error: fieldState.isTouched || form.isSubmitted ? form.errors[name] : undefined,
    onChange: field.onChange as (value: Values[Name]) => void,
    onBlur: field.onBlur,
    inputRef: field.ref,
  };
}
