import { StyleSheet, View } from 'react-native';

import {
  BwipjsRenderer,
  KsUiAlert,
  KsUiButton,
  KsUiContainer,
  KsUiDivider,
  KsUiScrollView,
  KsUiTitle,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useApp } from '@/store';
import { textStyles } from '@/theme';

import { type ContactSharingParams, fields, valueOf } from './fields';
import { PropertyItem } from './PropertyItem';
import { cardStyles } from './styles';
import { propsToVcard } from './vcard';

type Props = { contactInfo: ContactSharingParams; onPressEdit?: () => void };

/** The QR code, and what it holds. */
export function ContactSharingComponent({ contactInfo, onPressEdit }: Props) {
  const { t } = useTranslation();
  const { debug } = useApp();
  const vcard = propsToVcard(contactInfo);
  const rows = fields.filter(
    (field) => field !== 'note' && contactInfo[field === 'name' ? 'firstName' : field],
  );

  return (
    <KsUiScrollView contentContainerStyle={cardStyles.page}>
      <KsUiContainer style={cardStyles.content}>
        <Text style={textStyles.paragraph}>{t('contact.sharing.intro')}</Text>
        <BwipjsRenderer
          bcid="qrcode"
          text={vcard}
          height={300}
          accessibilityLabel={t('contact.sharing.qrCode')}
          fallback={<KsUiAlert variant="warning" modHideShadow subtitle={t('contact.sharing.tooLong')} />}
        />
        <View style={styles.heading}>
          <View style={styles.title}>
            <KsUiTitle variant="h5" modNoSpaceBottom>
              {t('contact.sharing.dataSharing')}
            </KsUiTitle>
          </View>
          {onPressEdit && (
            <KsUiButton variant="naked" modNakedAction icon="pencil" onPress={onPressEdit}>
              {t('contact.sharing.edit')}
            </KsUiButton>
          )}
        </View>
        <Text style={cardStyles.label}>{t('contact.sharing.galdrum')}</Text>
        <KsUiDivider style="diagonal-stripes" />
        {rows.map((field) => (
          <PropertyItem
            key={field}
            label={t(`contact.fields.${field}`)}
            value={valueOf(contactInfo, field)}
          />
        ))}
        {debug.enabled && (
          <>
            <KsUiDivider style="diagonal-stripes" />
            <Text style={textStyles['body-xsmall']}>{vcard}</Text>
          </>
        )}
      </KsUiContainer>
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({
  title: { maxWidth: '100%' },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
