/*
 * Lets the user choose a tenant from a sorted list and restart the app with it. The choice lives
 * in local state until the save button hands it to useTenantSwitch, which stores the override,
 * drops the stored configuration and restarts. The reset button takes the same path without a
 * tenant, which removes the override. Closing the modal stores nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderLink } from '@/components/sheetHeader';
import config, { storage, STORAGE_KEYS } from '@/config';
import { useTranslation } from '@/i18n';
import { KsUiContainer } from '@/kit/core';
import {
  KsUiAlert,
  KsUiButton,
  KsUiLoader,
  KsUiModalFullScreen,
  KsUiModalHeader,
  KsUiRadioGroup,
} from '@/kit/second';
import { Text } from '@/platform/text';
import { useTenantsListQuery } from '@/store';
import { spacing, textStyles } from '@/theme';

import { useTenantSwitch } from './useTenantSwitch';

const explanation =
  "Hiermee kan je de Tenant van de app overschrijven om zo deze app er te laten uitzien als een andere app, zowel visueel als functioneel. Logo's, icons en onboarding afbeeldingen kunnen hiermee niet worden aangepast.";

/** The tenant picker of demo builds. */
export function TenantChangeModal({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  // Starts at the id of the running configuration, so that its radio is checked once the list
  // arrives.
  const [selectedId, setSelectedId] = useState(config.id);
  // The empty default lets the radios be built while the list is loading or after it failed.
  const { data: tenants = [], isLoading, isError, refetch } = useTenantsListQuery();
  const switchTo = useTenantSwitch();
  // Copied first, because sort works in place and would otherwise change the array that belongs to
  // the query's cache.
  const radios = [...tenants]
    .sort((one, other) => one.name.localeCompare(other.name))
    .map(({ id, name }) => ({
      label: name,
      accessibilityLabel: name,
      checked: id === selectedId,
      onPress: () => setSelectedId(id),
    }));

  // The error shows while there are no tenants to choose from; with a list at hand, a failed
  // refetch leaves the list as it is. The reset button is disabled without a stored override,
  // which is read during render. Its arrow function matters: switchTo takes a tenant as its
  // argument, so nothing that onPress passes along may reach it.
  return (
    <KsUiModalFullScreen visible onDismiss={onClose} onRequestClose={onClose} accessibilityLabel="Tenants">
      <KsUiModalHeader
        titleAlign="flex-start"
        headerLeft={<Text style={textStyles.paragraph}>Tenants</Text>}
        headerRight={<HeaderLink label="Annuleer" onPress={onClose} />}
      />
      <View style={styles.body}>
        <ScrollView>
          <KsUiContainer>
            {isLoading && <KsUiLoader message={t('general.loading')} />}
            {isError && tenants.length === 0 && (
              <KsUiAlert
                title={t('unexpectedError.title')}
                buttonProps={{ children: t('general.retry'), onPress: refetch }}
              />
            )}
            <KsUiRadioGroup modBlock radios={radios} />
          </KsUiContainer>
        </ScrollView>
        <KsUiContainer style={styles.footer}>
          <Text style={textStyles['body-xsmall']}>{explanation}</Text>
          <KsUiButton
            variant="secondary"
            modBlock
            modLarge
            modDisabled={!storage.getString(STORAGE_KEYS.TENANT_OVERRIDE)}
            accessibilityLabel="Reset Override"
            onPress={() => switchTo()}
          >
            Reset Overrides
          </KsUiButton>
          <KsUiButton modBlock modLarge accessibilityLabel="Opslaan" onPress={() => switchTo(selectedId)}>
            Opslaan
          </KsUiButton>
        </KsUiContainer>
      </View>
    </KsUiModalFullScreen>
  );
}

/**
 * The body fills the modal and the list scrolls within it, so the explanation and the buttons stay
 * in view below a long list.
 */
const styles = StyleSheet.create({
  body: { flex: 1, padding: spacing['ks-spacing-normal'], gap: spacing['ks-spacing-small'] },
  footer: { paddingBottom: spacing['ks-spacing-normal'], gap: spacing['ks-spacing-small'] },
});
