import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  KsUiAlert,
  KsUiContainer,
  KsUiInfoTileEmptyState,
  KsUiLink,
  KsUiLoginModal,
  type KsUiLoginModalHandle,
} from '@/components';
import { useTranslation } from '@/i18n';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { openOutside } from '@/shared/openOutside';
import { useUser } from '@/store';
import { boxShadow, colors, colorsRaw, spacing, typography } from '@/theme';

export function RegistrationTile({ url }: { url: string }) {
  const { t } = useTranslation('uitpas');
  return (
    <KsUiInfoTileEmptyState
      title={t('tile.unregistered.title.value')}
      subtitle={
        <>
          {t('tile.unregistered.subtitle.value')}{' '}
          <KsUiLink modInline icon="external" modIconAfter textStyle={styles.link}>
            {t('tile.unregistered.link.value')}
          </KsUiLink>
        </>
      }
      accessibilityLabelSubtitle={`${t('tile.unregistered.subtitle.a11yLabel')} ${t('common:general.opensExternal')}`}
      accessibilityRole="link"
      hasNestedLink
      onSubtitlePress={() => openOutside(url)}
      testID="wallet-digital-wallet-card-detail.uitpas.emptystate"
    />
  );
}

/** Tells a signed-out citizen how old the pass on the phone is. */
export function OutdatedAlert({ lastUpdated }: { lastUpdated?: number }) {
  const { t } = useTranslation('uitpas');
  const { isLoggedIn } = useUser();
  const login = useRef<KsUiLoginModalHandle>(null);
  return (
    <>
      {!isLoggedIn && !!lastUpdated && (
        <View style={styles.bar}>
          <KsUiContainer>
            <KsUiAlert
              variant="success"
              modHideShadow
              iconProps={{ name: 'hand-hint', color: colors['ks-text-color'] }}
              title={t('alert.outdated.title.value', {
                lastUpdated: formatDateFull(new Date(lastUpdated), DateFormats.FULL_DATE_DOTS),
              })}
              subtitle={t('alert.outdated.subtitle.value')}
              buttonProps={{
                children: t('common:loginModal.login.value'),
                accessibilityLabel: t('common:loginModal.login.a11yLabel'),
                onPress: () => login.current?.showModal(),
              }}
            />
          </KsUiContainer>
        </View>
      )}
      <KsUiLoginModal ref={login} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: typography['ks-sm-font-size'] },
  bar: {
    ...boxShadow['ks-base-box-shadow-small'],
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-white'],
  },
});
