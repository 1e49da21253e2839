import { useTranslation } from '@/i18n';
import type { LinkProps } from '@/kit/link/Link';

import { Mark, type MarkProps } from './Mark';

type Props = Omit<MarkProps, 'linkProps'> & {
  /** With `onPress`, makes the whole text an external link. */
  isLink?: boolean;
  onPress?: LinkProps['onPress'];
  modHideExternal?: boolean;
};

export function SecondMark({ isLink, onPress, modHideExternal, ...props }: Props) {
  const { t } = useTranslation();
  const linkProps: LinkProps = {
    onPress,
    accessibilityHint: props.accessibilityRole === 'button' ? undefined : t('general.opensExternal'),
    icon: 'external',
    iconPosition: modHideExternal ? undefined : 'after',
  };
  return <Mark {...props} linkProps={isLink && onPress ? linkProps : undefined} />;
}
