import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiDivider, KsUiMenuListItem, useKsUiContext } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiPill } from '@/kit/core';
import { Text } from '@/platform/text';
import { useOverviewNavigation } from '@/routes/navigation';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { spacing, textStyles } from '@/theme';

import type { Admission } from '../api';
import { admissionUrl } from '../pageUrls';
import { admissionValidity } from '../validity';

const pills = {
  valid: undefined,
  soonExpired: { status: 'warning', text: 'overview.renderItem.soonExpired.label' },
  expired: { status: 'error', text: 'overview.renderItem.expired.label' },
} as const;

const formatDate = (date = '') => formatDateFull(date, DateFormats.FULL_DATE_DOTS);

export function AdmissionRow({ admission, now }: { admission: Admission; now: Date }) {
  const { t } = useTranslation('admissions');
  const { navigate } = useOverviewNavigation();
  const color = useKsUiContext().themeAwareColors['ks-alt-text-color'];
  const { title, status } = admission;
  const pill = pills[admissionValidity(status, now)];
  const [start, end] = [formatDate(status?.startDate), formatDate(status?.endDate)];
  const period = start && end ? t('overview.renderItem.fromTo.label', { start, end }) : undefined;

  return (
    <KsUiContainer style={styles.row}>
      <KsUiMenuListItem
        title={title}
        accessibilityLabel={[title, pill && t(pill.text), period].filter(Boolean).join(', ')}
        subSection={
          (pill || period) && (
            <View style={styles.details}>
              {pill && <KsUiPill title={t(pill.text)} status={pill.status} fontSize="xxs" />}
              {!!period && <Text style={[textStyles['body-xsmall'], { color }]}>{period}</Text>}
            </View>
          )
        }
        onPress={() =>
          navigate('webview', { url: admissionUrl(admission), backLabel: t('common:general.back.title') })
        }
      />
      <KsUiDivider />
    </KsUiContainer>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: spacing['ks-spacing-small'] },
  details: { alignItems: 'flex-start', gap: spacing['ks-spacing-xxsmall'] },
});
