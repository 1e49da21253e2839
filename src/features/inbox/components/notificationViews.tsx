import { StyleSheet, View } from 'react-native';

import { KsUiButton, KsUiDivider, KsUiSpacing, KsUiStep, KsUiTitle } from '@/components';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull, formatLongDate } from '@/shared/dates';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, textStyles, typography } from '@/theme';

import { extractValueFromPairs } from '../notificationKinds';
import type { InboxNotification } from '../records';
import { ContactBlock } from './ContactBlock';
import { DetailPage, introText } from './detailParts';

type Props = { item: InboxNotification };

const id = tID('inbox.detail.free-notification');

const contactOf = ({ sender }: InboxNotification) => sender && { ...sender, url: sender.website };

/** Warns that something of the citizen's, such as an identity card, is about to expire. */
export function ExpiryMessage({ item }: Props) {
  const { articleName, expiryDate, extraInfo, linkUrl, linkLabel } = extractValueFromPairs(
    item.keyValuePairs,
    {
      articleName: 'ArtikelNaam',
      expiryDate: 'Vervaldatum',
      extraInfo: 'BegeleidendeInfo',
      linkUrl: 'DocumentLinkUri',
      linkLabel: 'ExterneLinkNaam',
    },
  );
  const date = formatDateFull(expiryDate, DateFormats.FULL_DATE_DOTS);
  return (
    <DetailPage>
      <KsUiTitle>{articleName || item.title}</KsUiTitle>
      <View style={expiryMessageStyles.detailContainer}>
        {articleName && date ? (
          <Text style={textStyles.paragraph}>
            {`Uw ${articleName} vervalt op `}
            <Text style={textStyles.fontMedium}>{date}</Text>
          </Text>
        ) : (
          <Text style={textStyles.paragraph}>{item.description}</Text>
        )}
        {!!extraInfo && <Text style={textStyles.paragraph}>{extraInfo}</Text>}
        <KsUiButton
          icon="external"
          iconPosition="after"
          accessibilityLabel={linkLabel ? `${linkLabel}, Link` : 'Link'}
          onPress={() => openOutside(linkUrl)}
        >
          {linkLabel}
        </KsUiButton>
      </View>
      <ContactBlock info={contactOf(item)} hideTitle {...id} />
    </DetailPage>
  );
}

/** A free notification, and any other that has no page of its own. */
export function FreeNotification({ item }: Props) {
  const step = extractValueFromPairs(item.keyValuePairs, {
    title: 'Titel',
    body: 'Body',
    date: 'NotificatieDatum',
    linkUrl: 'DocumentLinkUri',
    linkName: 'ExterneLinkNaam',
  });
  return (
    <DetailPage>
      <KsUiTitle modNoSpaceBottom {...id}>
        {item.title}
      </KsUiTitle>
      <Text style={[introText, styles.bodyMedium]} {...tID('intro', id)}>
        {[item.description, formatLongDate(item.date)].filter(Boolean).join(' • ')}
      </Text>
      <KsUiDivider verticalSpacing="medium" />
      {Object.values(step).some(Boolean) && (
        <>
          <KsUiStep {...step} {...id} />
          <KsUiSpacing size="medium" />
        </>
      )}
      <ContactBlock info={contactOf(item)} {...id} />
    </DetailPage>
  );
}

const expiryMessageStyles = StyleSheet.create({
  detailContainer: {
    gap: spacing['ks-spacing-small'],
    marginBottom: spacing['ks-spacing-normal'],
    padding: spacing['ks-spacing-small'],
    borderWidth: 1,
    borderColor: colorsRaw['ks-orange-peel'],
    backgroundColor: '#FFF9E8',
  },
});

const styles = StyleSheet.create({
  bodyMedium: {
    marginTop: spacing['ks-spacing-xsmall'],
    fontSize: typography['ks-large-font-size'],
    lineHeight: rem(2.7),
  },
});
