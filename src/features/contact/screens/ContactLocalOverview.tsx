/*
 * Shows the contacts of the configured tenant: `useContacts` fetches them and boils the request
 * down to one state and a retry for `ContactPage`, while the list gets an empty array until data
 * arrives.
 */
import config from '@/config';
import { useTranslation } from '@/i18n';

import { ContactPage } from '../components/ContactPage';
import { KsUiContactLocalOverview } from '../components/KsUiContactLocalOverview';
import { useContacts } from '../useContacts';

export function ContactLocalOverview() {
  const { t } = useTranslation('contact');
  const { contacts, state, retry } = useContacts(config.TENANT);
  return (
    <ContactPage
      title={t('title.value')}
      a11yTitle={t('title.a11yLabel')}
      state={state}
      onRetry={retry}
      testID="local-contact"
    >
      <KsUiContactLocalOverview data={contacts} testID="local-contact" />
    </ContactPage>
  );
}
