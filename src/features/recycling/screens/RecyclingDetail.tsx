import { StyleSheet, View } from 'react-native';

import {
  KsUiAlert,
  KsUiContainer,
  KsUiDivider,
  KsUiLink,
  KsUiMenuListItem,
  KsUiPill,
  KsUiScrollView,
  KsUiTitle,
  UnexpectedError,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import type { ScreenProps } from '@/routes/navigation';
import { ensureProtocol, phoneUrl, stripProtocol } from '@/shared/externalUrls';
import { openInAppBrowser, openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, fonts, spacing, textStyles, typography } from '@/theme';

import { FractionBadge } from '../components/FractionBadge';

const openWebsite = (website: string) => openInAppBrowser(ensureProtocol(website));

export function RecyclingDetail({ route }: ScreenProps<'recycling-detail'>) {
  const { t } = useTranslation('recycling');
  const item = route.params?.item;
  // A tenant message can open this route, but can't carry a record.
  if (!item?.name) return <UnexpectedError />;
  const { additionalInformationLink: website, requestPhone, requestUrl } = item;
  return (
    <KsUiScrollView contentContainerStyle={styles.page}>
      <KsUiContainer style={styles.blocks}>
        <View style={styles.lines}>
          <FractionBadge fraction={item} isExceptional={item.exceptional} />
          <KsUiTitle variant="h2" modNoSpaceBottom {...tID('recycling-detail.title')}>
            {item.name}
          </KsUiTitle>
          {item.onRequest && (
            <KsUiPill
              title={t('fraction.onRequest')}
              accessibilityLabel={t('fraction.onRequest')}
              {...tID('recycling-detail.onRequest')}
            />
          )}
        </View>
        {!!item.remark && (
          <KsUiAlert
            variant="warning"
            title={t('detail.remark.value')}
            accessibilityLabel={t('detail.remark.a11yLabel')}
            subtitle={item.remark}
            {...tID('recycling-detail.remark')}
          />
        )}
        <KsUiDivider />
        <Section id="date" label={t('detail.date')} value={item.date} />
        {!!item.description && (
          <Section id="description" label={t('detail.description')} value={item.description} />
        )}
        {!!website && (
          <KsUiLink
            icon="external"
            modIconAfter
            accessibilityLabel={t('detail.moreInfo')}
            onPress={() => openWebsite(website)}
            {...tID('recycling-detail.moreInfo')}
          >
            {t('detail.moreInfo')}
          </KsUiLink>
        )}
        {item.onRequest && !!(requestPhone || requestUrl) && (
          <>
            <KsUiDivider />
            <RequestCollection phone={requestPhone} url={requestUrl} />
          </>
        )}
      </KsUiContainer>
    </KsUiScrollView>
  );
}

const Section = ({ id, label, value }: { id: string; label: string; value: string }) => (
  <View style={styles.lines}>
    <Text style={styles.label} {...tID(`recycling-detail.${id}.label`)}>
      {label}
    </Text>
    <Text style={styles.value} {...tID(`recycling-detail.${id}.value`)}>
      {value}
    </Text>
  </View>
);

function RequestCollection({ phone, url }: { phone?: string; url?: string }) {
  const { t } = useTranslation('recycling');
  return (
    <View>
      <Text role="heading" aria-level={3} style={styles.value} {...tID('recycling-detail.onRequest.title')}>
        {t('detail.onRequest.title')}
      </Text>
      {!!phone && (
        <KsUiMenuListItem
          title={phone}
          icon="phone"
          arrowIcon="phone-outgoing"
          accessibilityLabel={t('detail.onRequest.phone', { phone })}
          onPress={() => void openOutside(phoneUrl(phone))}
          {...tID('recycling-detail.onRequest.phone')}
        />
      )}
      {!!url && (
        <KsUiMenuListItem
          title={stripProtocol(url)}
          icon="window-forward"
          arrowIcon="external"
          accessibilityLabel={t('detail.onRequest.url', { url })}
          onPress={() => void openWebsite(url)}
          {...tID('recycling-detail.onRequest.url')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    padding: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-normal'],
    backgroundColor: colorsRaw['ks-white'],
  },
  blocks: { gap: spacing['ks-spacing-normal'] },
  lines: { gap: spacing['ks-spacing-xxsmall'] },
  label: {
    fontFamily: fonts.normal.light,
    color: colorsRaw['ks-pale-sky'],
    fontSize: typography['ks-sm-font-size'],
  },
  value: {
    ...textStyles.fontMedium,
    color: colors['ks-text-color'],
    fontSize: typography['ks-base-font-size'],
    lineHeight: 24,
  },
});
