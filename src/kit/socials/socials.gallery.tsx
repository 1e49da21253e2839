import type { IconName } from '@/kit/icon';

import { Socials } from './Socials';

const social = (name: string, icon: IconName) => ({
  description: `${name} Platform`,
  text: name,
  url: `https://${icon}.example/turnkring`,
  icon,
});

export default [
  {
    title: 'Sociale media van een club',
    render: () => (
      <Socials
        title="Sociale Media"
        socials={[
          social('Facebook', 'facebook'),
          social('Twitter', 'twitter'),
          social('LinkedIn', 'linkedin'),
        ]}
      />
    ),
  },
];
