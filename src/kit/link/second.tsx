import { useExternalHint } from '@/kit/base/externalHint';

import { Link, type LinkProps } from './Link';

export type SecondLinkProps = Omit<LinkProps, 'iconPosition' | 'size' | 'modError'> & {
  modIconBefore?: boolean;
  modIconAfter?: boolean;
};

/** The props of the second look as those of `Link`. */
export function useLinkProps({ modIconBefore, modIconAfter, ...props }: SecondLinkProps): LinkProps {
  const oneSide = modIconAfter ? 'after' : modIconBefore ? 'before' : undefined;
  const iconPosition = modIconBefore && modIconAfter ? 'both' : oneSide;
  return { ...props, iconPosition, accessibilityHint: useExternalHint(props) };
}

export const SecondLink = (props: SecondLinkProps) => <Link {...useLinkProps(props)} />;
