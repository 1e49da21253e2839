/*
 * Lists the contacts of the region or of one municipality, and checks a submitted question without
 * storing it.
 */
import type { Contact } from '@/features/contact/api';

import { Refusal, routes } from '../routing.ts';
import { municipalContacts, regionalContact } from '../world/contacts.ts';
import { tenants } from '../world/tenants.ts';

const questionFields = ['campaign', 'url', 'name', 'first_name', 'mail', 'question'];

export const contact = routes({
  'GET /contact/{tenant}': ({ params }): Contact[] => {
    if (params.tenant === 'kestria') return [regionalContact()];
    const tenant = tenants[params.tenant];
    if (!tenant) throw new Refusal(404, 'Unknown tenant');
    return municipalContacts(tenant.name);
  },
  'POST /contact/send': ({ body }) => {
    const question = (body ?? {}) as Record<string, unknown>;
    // The first field that is not a string, or holds only spaces, is named in the 400, so the
    // order of `questionFields` decides which one is reported.
    const missing = questionFields.find(
      (field) => typeof question[field] !== 'string' || !question[field].trim(),
    );
    if (missing) throw new Refusal(400, `${missing} is required`);
  },
});
