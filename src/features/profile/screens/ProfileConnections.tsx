import { StyleSheet, View } from 'react-native';

import {
  ConnectionAlert,
  type IconName,
  KsUiDivider,
  KsUiIcon,
  KsUiLoader,
  KsUiMark,
  KsUiOffline,
} from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { useProfileNavigation } from '@/routes/navigation';
import { useConnectionContext } from '@/shared/connection';
import { FunctionalServices } from '@/shared/enums';
import { tID } from '@/shared/testId';
import { useLibraryConnection, useUser } from '@/store';
import { colors, spacing } from '@/theme';

import { MenuRow } from '../components/Menu';
import { Panel, SettingsPage } from '../components/SettingsPage';

export function ProfileConnections() {
  const { t } = useTranslation('profile');
  const { navigate } = useProfileNavigation();
  const { person } = useUser();
  const library = useLibraryConnection({ isFresh: true });
  const { offline } = useConnectionContext();
  const backLabel = t('connections.backLabel');

  function openLibrary() {
    if (library.isFetching) return;
    if (library.isConnected) navigate('library', { screen: 'library-memberships', params: { backLabel } });
    else {
      const params = { backLabel, targetRoute: 'library-memberships' } as const;
      navigate('library', { screen: 'library-not-connected', params });
    }
  }

  return (
    <SettingsPage
      title={t('connections.title.value')}
      titleAccessibilityLabel={t('connections.title.a11yLabel')}
      {...tID('profile.connections')}
    >
      <KsUiOffline />
      {library.hasFailed && !offline && <ConnectionAlert onRetry={library.refetch} />}
      <Panel isList>
        <Connection
          name="eBox"
          icon="paperclip"
          isConnected={person?.eboxActive === true}
          onPress={() => navigate('profile-ebox', { backLabel })}
          {...tID('connections.menu-item.ebox')}
        />
        <KsUiDivider />
        {config.functionalServices.includes(FunctionalServices.LIBRARY) && (
          <Connection
            name="cultureConnect"
            icon="de-bib"
            isConnected={library.hasFailed ? undefined : library.isConnected}
            isLoading={library.isFetching}
            onPress={openLibrary}
            {...tID('connections.menu-item.library')}
          />
        )}
      </Panel>
    </SettingsPage>
  );
}

type ConnectionProps = {
  name: 'eBox' | 'cultureConnect';
  icon: IconName;
  /** Undefined when it could not be checked. */
  isConnected: boolean | undefined;
  isLoading?: boolean;
  onPress: () => void;
  testID?: string;
};

function Connection({ name, icon, isConnected, isLoading, ...row }: ConnectionProps) {
  const { t } = useTranslation('profile');
  const { isLoggedIn } = useUser();
  const hasState = isLoggedIn && isConnected !== undefined;
  const state = isConnected ? 'connections.connected' : 'connections.notConnected';
  const mark = isLoading ? (
    <KsUiLoader modSmall modInline modMessageHidden />
  ) : (
    <KsUiMark variant={isConnected ? 'success' : 'naked'} size="xsmall" textFont="regular">
      {t(`${state}.value`)}
    </KsUiMark>
  );
  return (
    <MenuRow
      {...row}
      title={t(`${name}.title.value`)}
      accessibilityLabel={t(`${name}.title.a11yLabel`)}
      accessibilityHint={hasState && !isLoading ? t(`${state}.a11yLabel`) : undefined}
      iconComponent={<KsUiIcon name={icon} size={20} color={colors['ks-action-color']} style={styles.icon} />}
      aside={hasState && <View aria-hidden>{mark}</View>}
    />
  );
}

const styles = StyleSheet.create({ icon: { marginRight: spacing['ks-spacing-xsmall'] } });
