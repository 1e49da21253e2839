import { StyleSheet, View } from 'react-native';

import { KsUiDivider, KsUiLink, KsUiSpacing, KsUiTitle } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useInboxNavigation } from '@/routes/navigation';
import { CommonRoutes } from '@/routes/routes';
import { formatLongDate } from '@/shared/dates';
import { tID } from '@/shared/testId';
import { useAppDispatch } from '@/store';
import { spacing } from '@/theme';

import { markDocumentAsRead } from '../eboxApi';
import type { EboxAttachment, EboxItem } from '../records';
import { isMarkedAsPaid, senderName } from '../texts';
import { ContactBlock } from './ContactBlock';
import { BadgeTitle, DetailPage, introText } from './detailParts';
import { ItemLabels } from './ItemLabels';
import { PaymentInfo } from './PaymentInfo';

export function EboxDocument({ document, testID }: { document: EboxItem; testID?: string }) {
  const { t } = useTranslation('inbox');
  const { navigate } = useInboxNavigation();
  const dispatch = useAppDispatch();
  const { subject, paymentInfo } = document;
  const id = tID('ebox.detail', { testID });

  function open(attachment: EboxAttachment) {
    if (attachment.mainContent) dispatch(markDocumentAsRead(document.id));
    // No headers: for a URL of the backend the viewer adds the tenant and a fresh access token itself.
    navigate(CommonRoutes.pdf, {
      url: `${config.BFA_URL}/ebox/download?link=${attachment.id}`,
      title: attachment.title,
      walletDir: 'documents',
      id: document.id,
    });
  }

  return (
    <DetailPage>
      {!!subject && (
        <KsUiTitle variant="h2" {...id}>
          {subject}
        </KsUiTitle>
      )}
      <ItemLabels
        isPayment={!!paymentInfo}
        isRegisteredMail={document.registeredMail}
        isPaid={isMarkedAsPaid(paymentInfo)}
        style={styles.labels}
        {...id}
      />
      <Text style={introText} {...tID('info', id)}>
        {[senderName(document), formatLongDate(document.receivedAt)].filter(Boolean).join(' • ')}
      </Text>
      <KsUiDivider verticalSpacing="medium" />
      <BadgeTitle
        icon="file-download"
        title={t('eBox.detail.documents.title')}
        a11yLabel={t('eBox.detail.documents.a11yTitle')}
        {...tID('documents', id)}
      />
      {document.attachments?.map((attachment, index) => (
        <View key={attachment.id} style={styles.attachment}>
          <KsUiLink
            modBold
            modTextDecoration={false}
            icon="file-download"
            modIconAfter
            accessibilityRole="button"
            accessibilityLabel={attachment.title}
            onPress={() => open(attachment)}
            {...tID(`file.${index}`, id)}
          >
            {attachment.title}
          </KsUiLink>
        </View>
      ))}
      <PaymentInfo paymentInfo={paymentInfo} eboxItemId={document.id} {...tID('paymentInfo', id)} />
      <KsUiSpacing size="medium" />
      <ContactBlock info={document.application ?? document.organisation} {...id} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  labels: { marginBottom: spacing['ks-spacing-small'] },
  attachment: { marginTop: spacing['ks-spacing-normal'] },
});
