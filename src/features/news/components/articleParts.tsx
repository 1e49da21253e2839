import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  HeaderRight,
  KsUiContainer,
  KsUiScrollView,
  KsUiTitle,
  KsUiTypography,
  ShareButton,
} from '@/components';
import { useTranslation } from '@/i18n';
import { shareText } from '@/platform/share';
import { Text } from '@/platform/text';
import { formatLongDate } from '@/shared/dates';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { NewsLogger } from '../logger';

type PageProps = { title: string; link?: string; children: ReactNode; testID?: string };

/** The white page of an article or a local item, with its title and, when it has a link, the share button. */
export function ArticlePage({ title, link, children, testID }: PageProps) {
  const { t } = useTranslation('news');
  const share = () =>
    shareText({ message: `${t('detail.share.message')} - ${title}`, url: link }).catch(NewsLogger.error);
  return (
    <KsUiScrollView contentContainerStyle={styles.page} testID={testID}>
      <HeaderRight>{!!link && <ShareButton onShare={share} testID={testID} />}</HeaderRight>
      <KsUiContainer style={styles.column}>
        <KsUiTitle variant="h2" modNoSpaceBottom testID={testID}>
          {title}
        </KsUiTitle>
        {children}
      </KsUiContainer>
    </KsUiScrollView>
  );
}

type InfoProps = { publicationDate?: string; author?: string; testID?: string };

export function InfoLine({ publicationDate, author, testID }: InfoProps) {
  const date = formatLongDate(publicationDate);
  if (!date && !author) return null;
  return (
    <View style={styles.info}>
      {!!date && (
        <Text style={styles.infoText} {...tID('publicationDate', { testID })}>
          {date}
        </Text>
      )}
      {!!date && !!author && (
        <Text aria-hidden style={styles.infoText}>
          {' • '}
        </Text>
      )}
      {!!author && (
        <Text style={styles.infoText} {...tID('author', { testID })}>
          {author}
        </Text>
      )}
    </View>
  );
}

/** Rich text that may be absent. */
export const Html = ({ html, ...props }: { html?: string; modIntro?: boolean; testID?: string }) =>
  html ? <KsUiTypography source={{ html }} {...props} /> : null;

const styles = StyleSheet.create({
  page: {
    padding: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-medium'],
    backgroundColor: colorsRaw['ks-white'],
  },
  column: { gap: spacing['ks-spacing-small'] },
  info: { flexDirection: 'row', flexWrap: 'wrap' },
  infoText: { ...textStyles.paragraph, flexShrink: 1, color: colorsRaw['ks-pale-sky'] },
});
