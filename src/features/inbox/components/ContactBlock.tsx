import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiImage, KsUiLink, KsUiTitle } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { ensureProtocol, phoneUrl } from '@/shared/externalUrls';
import { composeMail, openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colors, rem, spacing } from '@/theme';

import type { EboxSender } from '../records';
import { BadgeTitle, introText } from './detailParts';

type Props = { info?: EboxSender; hideTitle?: boolean; testID?: string };

/** The contact card of a sender. */
export function ContactBlock({ info, hideTitle, testID }: Props) {
  const { t } = useTranslation('inbox');
  if (!info) return null;
  const { name, url, phone, email, logoUrl } = info;
  const id = (part: string) => tID(part, { testID });
  return (
    <>
      {!hideTitle && (
        <KsUiTitle
          variant="h3"
          accessibilityLabel={t('eBox.detail.contact.title.a11yLabel')}
          {...id('contact')}
        >
          {t('eBox.detail.contact.title.value')}
        </KsUiTitle>
      )}
      <View style={styles.contactContainer}>
        {!!name && <BadgeTitle icon="contact-book" title={name} {...id('name')} />}
        {!!url && (
          <Field label={t('eBox.detail.contact.website.value')} {...id('website.label')}>
            <KsUiLink
              icon="external"
              modIconAfter
              accessibilityLabel={name}
              onPress={() => openOutside(ensureProtocol(url))}
              {...id('website')}
            >
              {url}
            </KsUiLink>
          </Field>
        )}
        {!!phone && (
          <Field label={t('eBox.detail.contact.phone.value')} {...id('phone.label')}>
            <KsUiLink
              accessibilityRole="button"
              accessibilityLabel={`${phone}, ${t('eBox.detail.contact.phone.a11yLabel')}`}
              onPress={() => openOutside(phoneUrl(phone))}
            >
              {phone}
            </KsUiLink>
          </Field>
        )}
        {!!email && (
          <Field label={t('eBox.detail.contact.email.value')} {...id('email.label')}>
            <KsUiLink
              accessibilityRole="button"
              accessibilityLabel={`${email}, ${t('eBox.detail.contact.email.a11yLabel')}`}
              onPress={() => composeMail({ to: email })}
            >
              {email}
            </KsUiLink>
          </Field>
        )}
        {!!logoUrl && (
          <KsUiImage
            source={{ uri: `${config.BFA_URL}/${logoUrl}` }}
            contentFit="contain"
            style={styles.contactLogo}
            {...id('logo')}
          />
        )}
      </View>
    </>
  );
}

const Field = ({ label, children, testID }: { label: string; children: ReactNode; testID?: string }) => (
  <View>
    <Text style={introText} testID={testID}>
      {label}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  contactContainer: {
    gap: spacing['ks-spacing-small'],
    padding: spacing['ks-spacing-small'],
    borderWidth: rem(0.1),
    borderColor: colors['ks-border-color'],
  },
  contactLogo: { width: '100%', height: rem(4.8) },
});
