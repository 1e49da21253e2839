import { KsUiSocials as Socials, toIconName } from '@/components';

import type { SocialLink } from '../api';
import { withScheme } from '../openLink';

type Props = { title: string; a11yTitle?: string; socials?: SocialLink[]; testID?: string };

/** The kit's social links, for entries as the backend sends them. */
export function KsUiSocials({ socials = [], ...props }: Props) {
  const links = socials.map(({ text, description = text, url, icon }) => ({
    text,
    description,
    url: withScheme(url),
    icon: toIconName(icon, 'external'),
  }));
  return <Socials {...props} role="link" socials={links} />;
}
