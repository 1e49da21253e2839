import { useTranslation } from '@/i18n';

import { RichListItem, type RichListItemProps } from './RichListItem';

/** Uses a square open/closed indicator, and adds the external-link hint itself. */
export function ContactListItem(props: Omit<RichListItemProps, 'a11yHintIcon' | 'indicatorRadius'>) {
  const { t } = useTranslation();
  return <RichListItem {...props} a11yHintIcon={t('general.opensExternal')} indicatorRadius={0} />;
}
