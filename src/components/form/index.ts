export { FormDateField, FormGroup, FormRadioField, FormTextField } from './fields';
export * as rules from './rules';
export { type FormRules, validate } from './rules';
export { type Form, useField, useForm } from './useForm';
