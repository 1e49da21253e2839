import { useExternalHint } from '@/kit/base/externalHint';

import { Link, type LinkProps } from './Link';

type Props = Omit<LinkProps, 'iconPosition' | 'size' | 'modError'> & {
  modIconBefore?: boolean;
  modIconAfter?: boolean;
};

export function SecondLink({ modIconBefore, modIconAfter, ...props }: Props) {
  const oneSide = modIconAfter ? 'after' : modIconBefore ? 'before' : undefined;
  const iconPosition = modIconBefore && modIconAfter ? 'both' : oneSide;
  return <Link {...props} iconPosition={iconPosition} accessibilityHint={useExternalHint(props)} />;
}
