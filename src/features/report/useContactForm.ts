import { useEffect, useEffectEvent } from 'react';

import { type FormRules, useForm } from '@/components';
import { useUser } from '@/store';

import { type ContactDetails, prefill } from './contact';

/** The form for the reporter's details, prefilled as soon as somebody is signed in. */
export function useContactForm<Details extends ContactDetails>(
  details: Details,
  rules: NoInfer<FormRules<Details>>,
  save: (details: Details) => void,
) {
  const { person } = useUser();
  const form = useForm(prefill(details, person), rules, save);

  // The citizen can also sign in while the form is open.
  const prefillForm = useEffectEvent(() => {
    const filled = prefill(form.values, person);
    if (filled === form.values) return;
    for (const name of Object.keys(filled) as (keyof Details & string)[]) form.setValue(name, filled[name]);
  });
  useEffect(() => prefillForm(), [person]);

  return form;
}
