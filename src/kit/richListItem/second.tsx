import { useTranslation } from '@/i18n';

import { RichListItem, type RichListItemProps } from './RichListItem';

/** Marks an open or closed place with a square, and says by itself that a row leads out of the app. */
export function ContactListItem(props: Omit<RichListItemProps, 'a11yHintIcon' | 'indicatorRadius'>) {
  const { t } = useTranslation();
  return <RichListItem {...props} a11yHintIcon={t('general.opensExternal')} indicatorRadius={0} />;
}
