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

const { ACTION_REQUIRED, DOSSIER_ONVOLLEDIG, KLAAR_VOOR_BESLISSING } = DossierActionStatus;

const stateVariant: Record<string, 'alt' | 'warning' | undefined> = {
  [KLAAR_VOOR_BESLISSING]: 'alt',
  [DOSSIER_ONVOLLEDIG]: 'alt',
  [ACTION_REQUIRED]: 'warning',
};

// In these two states an alert replaces the status label.
const stateTransition = { [DOSSIER_ONVOLLEDIG]: 'toComplete', [ACTION_REQUIRED]: 'actionRequired' } as const;
const stateIcon = {
  [DOSSIER_ONVOLLEDIG]: { name: 'hand-hint', color: 'ks-info-text-color' },
  [ACTION_REQUIRED]: { name: 'alert-triangle', color: 'ks-warning-color' },
} as const;
const stateMark = {
  [DOSSIER_ONVOLLEDIG]: { variant: 'accent', size: 'xsmall' },
  [ACTION_REQUIRED]: { variant: 'warning', size: 'xsmall' },
} as const;

function SectionListItem({ item }: { item: Dossier }) {
  const { t } = useTranslation('openFiles');
  const { navigate } = useAppNavigation();
  const colors = useKsUiContext().themeAwareColors;
  const { id, name } = item;
  const state = displayState(item) ?? '';
  const isUrgent = state === ACTION_REQUIRED;
  const product = item.products?.[0]?.title ?? '';
  const status = item.status?.label ?? '';
  // The status label doesn't say that the citizen must act, and the tile's content isn't read.
  const urgency = isUrgent ? `, ${t('status.actionRequired')}` : '';

  return (
    <KsUiInfoTilePressable
      title={name}
      titleSize="small"
      subtitle={product}
      badgeProps={{ icon: 'open-files', border: true, variant: stateVariant[state] ?? 'default' }}
      style={
        isUrgent && {
          borderColor: colors['ks-warning-border-color'],
          backgroundColor: colors['ks-warning-fg-color'],
        }
      }
      subSection={
        <View style={styles.status}>
          {isUrgent || state === DOSSIER_ONVOLLEDIG ? (
            <KsUiAlertSimple
              title={t(`status.${stateTransition[state]}`)}
              icon={stateIcon[state]}
              mark={stateMark[state]}
            />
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
