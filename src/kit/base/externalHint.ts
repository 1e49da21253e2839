import { useTranslation } from '@/i18n';

type Props = { icon?: string; accessibilityHint?: string };

const lacksHint = ({ icon, accessibilityHint }: Props) => icon === 'external' && !accessibilityHint;

/** Screen readers can't see the icon that says "this leads out of the app". */
export function warnWithoutHint(props: Props) {
  if (lacksHint(props)) {
    console.warn('Please provide the "accessibilityHint" for external linking usage.');
  }
}

/** The hint of a control whose icon may say that it leads out of the app. */
export function useExternalHint(props: Props) {
  const { t } = useTranslation();
  return lacksHint(props) ? t('general.opensExternal') : props.accessibilityHint;
}
