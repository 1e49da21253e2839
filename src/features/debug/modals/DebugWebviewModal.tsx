/*
 * Lets a tester open a typed URL in one of two webview routes. The embed route also gets the
 * client id, and its URL gains a token placeholder if it has none: one ending in `?b=1` then ends
 * in `?b=1&token={token}`. The plain route gets the text as typed. Both buttons stay disabled
 * while the URL is empty.
 */
import { useState } from 'react';

import { useProfileNavigation } from '@/routes/navigation';
import { useUser } from '@/store';

import { DebugButton, Note, TextField } from '../components/controls';
import { DebugModal, type ModalProps } from '../components/DebugModal';
import { withTokenPlaceholder } from '../inputs';

const backLabel = 'Terug';

/** Opening a page closes the modal, because its screen loses the focus. */
export function DebugWebviewModal({ onClose }: ModalProps) {
  const { navigate } = useProfileNavigation();
  // Only decides whether the hint is shown; neither button requires a login.
  const { isLoggedIn } = useUser();
  const [url, setUrl] = useState('');
  // Prefilled but editable, and used by the embed route alone.
  const [ssoName, setSsoName] = useState('cvt-webview');
  return (
    <DebugModal title="Debug webview" closeLabel="Annuleren" onClose={onClose}>
      <Note>Hiermee kan je een webview openen met een URL.</Note>
      {!isLoggedIn && <Note>Je bent niet aangemeld. Waarschijnlijk wil je dat eerst doen</Note>}
      <TextField label="Webview" value={url} onChangeText={setUrl} />
      <TextField label="embed client id" value={ssoName} onChangeText={setSsoName} />
      <DebugButton
        label="Open webview-embed-sdk"
        variant="secondary"
        modDisabled={!url}
        onPress={() =>
          navigate('webview-embed-sdk', {
            backLabel,
            ssoName,
            url: withTokenPlaceholder(url),
            isTypedByTester: true,
          })
        }
      />
      <DebugButton
        label="Open webview"
        variant="secondary"
        modDisabled={!url}
        onPress={() => navigate('webview', { backLabel, url })}
      />
    </DebugModal>
  );
}
