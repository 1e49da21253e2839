import type { ReactNode } from 'react';

import { KsUiButton, KsUiLink, useAction } from '@/components';
import { sites } from '@/config/settings';
import { useTranslation } from '@/i18n';
import { openOutside } from '@/shared/openOutside';

import { useEboxConnection } from '../useEboxConnection';

const sendersUrl = `https://${sites.ebox}/nl/faq/wie-stelt-er-documenten-in-my-ebox-ter-beschikking`;

/** An inline link to the list of administrations that send documents to the eBox. */
export function EboxSendersLink({ children }: { children?: ReactNode }) {
  const { t } = useTranslation('inbox');
  return (
    <KsUiLink
      modInline
      modTextDecoration={false}
      modIconAfter
      icon="external"
      iconSize={16}
      accessibilityLabel={t('eBox.notConnected.linkA11yLabel')}
      onPress={() => openOutside(sendersUrl)}
    >
      {children}
    </KsUiLink>
  );
}

type ButtonProps = { needsRenewal?: boolean; onDone?: () => unknown; testID?: string };

export function EboxConnectButton({ needsRenewal, onDone, testID }: ButtonProps) {
  const { t } = useTranslation('inbox');
  const connect = useAction(useEboxConnection(onDone).handleReconnect);
  const button = needsRenewal ? 'eBox.reconnectButton' : 'eBox.connectButton';
  return (
    <KsUiButton
      variant="secondary"
      modBlock
      modLarge
      icon="external"
      iconPosition="after"
      accessibilityLabel={t(`${button}.a11yLabel`)}
      onPress={connect.run}
      testID={testID}
    >
      {t(`${button}.label`)}
    </KsUiButton>
  );
}
