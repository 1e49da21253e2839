import { KsUiSocials } from '@/components';
import { useTranslation } from '@/i18n';
import { ensureProtocol } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';

import { clubFacts } from '../../descriptions';
import type { SportClubDetails } from '../../records';
import type { Label } from '../../texts';
import { ContactList } from './ContactItem';
import { DescriptionSection } from './DescriptionSection';

export function SportClubContactSection({
  contactInfo,
  showDivider,
}: Pick<SportClubDetails, 'contactInfo'> & { showDivider: boolean }) {
  const { telephone, email, website = '' } = contactInfo ?? {};
  return (
    <ContactList
      rows={[
        { icon: 'phone', title: telephone },
        { icon: 'envelope', title: email },
        {
          icon: 'window-forward',
          title: website,
          externalOnPress: () => openOutside(ensureProtocol(website)),
        },
      ]}
      showDivider={showDivider}
    />
  );
}

const platforms = [
  { key: 'facebook', icon: 'facebook' },
  { key: 'twitter', icon: 'twitter' },
  { key: 'linkedIn', icon: 'linkedin' },
] as const;

export function SocialMediaSection({ socialMedia }: Pick<SportClubDetails, 'socialMedia'>) {
  const { t } = useTranslation();
  const socials = platforms.flatMap(({ key, icon }) => {
    const url = socialMedia?.[key];
    const text = t(`general.social.${key}`);
    const description = t('general.social.platform', { name: text });
    return url ? [{ icon, text, description, url: ensureProtocol(url) }] : [];
  });
  return <KsUiSocials title={t('general.social.media')} socials={socials} testID="social-media-section" />;
}

/** What is known of a club as an organisation. */
export function PropertiesSection({ title, sportClub }: { title: Label; sportClub: SportClubDetails }) {
  return (
    <DescriptionSection
      title={title}
      properties={clubFacts(sportClub)}
      titleID="properties-section"
      testID="properties-section"
    />
  );
}
