import { isKestria, kestria } from '@/config';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { ChannelType } from '@/shared/enums';
import { resetChat7368, useAppDispatch, useChat7368 } from '@/store';

import { ContactPage } from '../components/ContactPage';
import { KsUiContactKestrian } from '../components/KsUiContactKestrian';
import { useContacts } from '../useContacts';

export function ContactKestrianOverview({
  route,
}: ScreenProps<'contact' | 'contact-kestrian' | 'contact-overview'>) {
  const { t } = useTranslation('contact');
  const dispatch = useAppDispatch();
  const { hasSeenEnd } = useChat7368();
  const { contacts, state, retry } = useContacts(kestria);
  const title = route.params && 'title' in route.params ? route.params.title : undefined;
  const titleKey = isKestria() ? 'title' : 'kestrian.title';

  // A chat that ended while the citizen was elsewhere opens once more, with its transcript.
  function resetEndedChat(type: string) {
    if (type === ChannelType.CHAT && hasSeenEnd) dispatch(resetChat7368());
  }

  return (
    <ContactPage
      title={title || t(`${titleKey}.value`)}
      a11yTitle={title || t(`${titleKey}.a11yLabel`)}
      modBackButton
      state={state}
      onRetry={retry}
      testID="kestrian"
    >
      {contacts[0] && (
        <KsUiContactKestrian data={contacts[0]} onChannelClick={resetEndedChat} testID="kestrian" />
      )}
    </ContactPage>
  );
}
