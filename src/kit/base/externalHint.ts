import { useTranslation } from '@/i18n';
import type { IconName } from '@/kit/icon';

type Props = { icon?: IconName; accessibilityHint?: string };

const lacksHint = ({ icon, accessibilityHint }: Props) => icon === 'external' && !accessibilityHint;

/** Screen readers can't see the external-link icon, so it needs a hint. */
export function warnWithoutHint(props: Props) {
  if (lacksHint(props)) {
    // eslint-disable-next-line no-console -- meant for developers, and the logger prints only errors
    console.warn('Please provide the "accessibilityHint" for external linking usage.');
  }
}

/** The accessibility hint of a control that may have the external-link icon. */
export function useExternalHint(props: Props) {
  const { t } = useTranslation();
  return lacksHint(props) ? t('general.opensExternal') : props.accessibilityHint;
}
