import config from '@/config';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';

import { ContactPage } from '../components/ContactPage';
import { KsUiLocalContactDetail } from '../components/KsUiLocalContactDetail';
import { useContacts } from '../useContacts';

export function ContactDetail({ route }: ScreenProps<'contact-detail'>) {
  const { t } = useTranslation('contact');
  const { contacts, state, retry } = useContacts(config.TENANT);
  const contact =
    state === 'data' ? contacts.find(({ key }) => key && key === route.params?.contactId) : undefined;
  return (
    <ContactPage
      title={contact?.name ?? t('title.value')}
      a11yTitle={contact?.name ?? t('title.a11yLabel')}
      state={state === 'data' && !contact ? 'error' : state}
      onRetry={retry}
      testID="contact-detail"
    >
      {contact && <KsUiLocalContactDetail data={contact} testID="contact-detail" />}
    </ContactPage>
  );
}
