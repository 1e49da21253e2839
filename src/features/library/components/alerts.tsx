/*
 * Turns the state of an account into alert boxes: one for each status alert that `accountAlerts`
 * derives from the account and the current time, and a separate one for an amount to pay. The kind
 * of a status alert selects its translation keys, its variant and its test id, so a new kind needs
 * matching texts in the catalogue.
 */
import { KsUiAlert } from '@/components';
import { useTranslation } from '@/i18n';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import type { LibraryAccount } from '@/store';
import { colors } from '@/theme';

import { type AccountAlert, accountAlerts } from '../accounts';
import { OutsideLink } from './texts';

export function StatusAlerts({ account, testID }: { account: LibraryAccount; testID?: string }) {
  const { t } = useTranslation('culture');
  const now = useNow();

  // A blocked account shows the reason from its own data and an error shows a fixed text. The
  // other kinds put their date in the text; without a date the result is falsy, and the caller
  // turns that into no subtitle at all.
  function subtitle({ kind, date }: AccountAlert) {
    if (kind === 'blocked') return account.blockedReason;
    if (kind === 'error') return t('library.overview.alerts.error.subtitle.value');
    return date && t(`library.overview.alerts.${kind}.subtitle.value`, { date });
  }

  // The kind is also the React key, so an account may have each kind at most once.
  return accountAlerts(account, now).map((alert) => (
    <KsUiAlert
      key={alert.kind}
      variant={alert.kind === 'error' ? 'error' : 'warning'}
      title={t(`library.overview.alerts.${alert.kind}.title.value`)}
      accessibilityLabel={t(`library.overview.alerts.${alert.kind}.title.a11yLabel`)}
      subtitle={subtitle(alert) || undefined}
      {...tID(alert.kind, { testID })}
    />
  ));
}

/** The positions of the amount and "euro." in the title. */
const AMOUNT_WORDS = [7, 8];

type FinesProps = { amount: number; onPressDetails: () => unknown; testID?: string };

/** Its link shows only where a tenant's own text holds the word {{link}}. */
export function FinesAlert({ amount, onPressDetails, testID }: FinesProps) {
  const { t } = useTranslation('culture');
  // Handed over separately, because the alert's title is a plain string and places the link
  // itself.
  const inlineLink = (
    <OutsideLink label={t('library.overview.paymentWarning.linkA11yLabel')} onPress={onPressDetails}>
      {t('library.overview.paymentWarning.link')}
    </OutsideLink>
  );
  return (
    <KsUiAlert
      variant="accent"
      iconProps={{ name: 'hand-hint', color: colors['ks-text-color'] }}
      title={t('library.overview.paymentWarning.value', { amount })}
      accessibilityLabel={t('library.overview.paymentWarning.a11yLabel', { amount })}
      titleProps={{ textFont: 'regular', boldWords: AMOUNT_WORDS, inlineLink }}
      testID={testID}
    />
  );
}
