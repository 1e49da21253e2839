import { StyleSheet, View } from 'react-native';

import { KsUiAlertSimple, useKsUiContext } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiInfoTilePressable } from '@/kit/core';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { DossierActionStatus } from '@/shared/enums';
import { spacing, textStyles } from '@/theme';

import { displayState, type Dossier, dossierUrl } from '../dossiers';

export const SectionList = ({ listItems, testID }: { listItems: Dossier[]; testID?: string }) => (
  <View role="list" style={styles.list} testID={testID}>
    {listItems.map((item, index) => (
      <View key={item.id ?? index} role="listitem">
        <SectionListItem item={item} />
      </View>
    ))}
  </View>
);

const toComplete = {
  text: 'status.toComplete',
  icon: { name: 'hand-hint', color: 'ks-info-text-color' },
  mark: { variant: 'accent', size: 'xsmall' },
} as const;

const actionRequired = {
  text: 'status.actionRequired',
  icon: { name: 'alert-triangle', color: 'ks-warning-color' },
  mark: { variant: 'warning', size: 'xsmall' },
} as const;

/** The badge of a display state, and the alert that replaces the status label. */
function lookOf(state: string | undefined) {
  switch (state) {
    case DossierActionStatus.ACTION_REQUIRED:
      return { variant: 'warning', alert: actionRequired } as const;
    case DossierActionStatus.DOSSIER_ONVOLLEDIG:
      return { variant: 'alt', alert: toComplete } as const;
    case DossierActionStatus.KLAAR_VOOR_BESLISSING:
      return { variant: 'alt' } as const;
    default:
      return { variant: 'default' } as const;
  }
}

function SectionListItem({ item }: { item: Dossier }) {
  const { t } = useTranslation('openFiles');
  const { navigate } = useAppNavigation();
  const colors = useKsUiContext().themeAwareColors;
  const { id, name } = item;
  const { variant, alert } = lookOf(displayState(item));
  const isUrgent = alert === actionRequired;
  const product = item.products?.[0]?.title ?? '';
  const status = item.status?.label ?? '';
  // The status label doesn't say that the citizen must act, and the tile's content isn't read.
  const urgency = isUrgent ? `, ${t(actionRequired.text)}` : '';

  return (
    <KsUiInfoTilePressable
      title={name}
      titleSize="small"
      subtitle={product}
      badgeProps={{ icon: 'open-files', border: true, variant }}
      style={
        isUrgent && {
          borderColor: colors['ks-warning-border-color'],
          backgroundColor: colors['ks-warning-fg-color'],
        }
      }
      subSection={
        <View style={styles.status}>
          {alert ? (
            <KsUiAlertSimple title={t(alert.text)} icon={alert.icon} mark={alert.mark} />
          ) : (
            <Text style={[textStyles['body-xsmall'], textStyles.fontMedium]}>{status}</Text>
          )}
        </View>
      }
      accessibilityLabel={`${name}, ${product} - ${status}${urgency}`}
      onPress={() =>
        id && navigate('webview', { url: dossierUrl(id), backLabel: t('webview.back'), title: name })
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing['ks-spacing-small'] },
  status: { marginTop: spacing['ks-spacing-xxsmall'] },
});
