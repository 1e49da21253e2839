/*
 * Shows a citizen's dossiers one year at a time. The list comes from the query once it has
 * answered for a signed-in user, and otherwise from the encrypted store, so it can still appear
 * after signing out or when a request fails. content() turns that list and the query's state into
 * one body: a loader, a notice, an empty state or the panel with the year selector. The header and
 * the offline notice stand above that body in each case.
 */
import { useState } from 'react';
import { View } from 'react-native';

import {
  ConnectionAlert,
  HeaderRight,
  KsUiContainer,
  KsUiHeader,
  KsUiOffline,
  KsUiScrollView,
  RoundButton,
  RoundButtonRow,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { useAppSelector, useUser } from '@/store';
import { textStyles } from '@/theme';

import { useGetDossiersQuery } from '../api';
import { Minor, NoCachedFiles, NoOpenFiles } from '../components/emptyStates';
import { Loading, SignInAlert } from '../components/notices';
import { SectionList } from '../components/SectionList';
import { styles } from '../components/styles';
import { YearSelector } from '../components/YearSelector';
import { creationDate, dossiersOfYear, newestFirst } from '../dossiers';
import { selectOwner, useStoredDossiers } from '../storedDossiers';

export function OpenFilesOverview() {
  const { t } = useTranslation('openFiles');
  const { navigate } = useAppNavigation();
  const { isLoggedIn, person } = useUser();
  // Unlike `data`, `currentData` is gone after signing out.
  const { currentData, isFetching, isError } = useGetDossiersQuery({}, { skip: !isLoggedIn });
  const stored = useStoredDossiers(useAppSelector(selectOwner));
  // useState keeps the value of the first render only; later the year changes through the
  // YearSelector alone.
  const [current, setCurrent] = useState(useNow());

  // content() takes the oldest dossier from the end, so the fetched list must be sorted newest
  // first. An empty response is still an array and therefore wins over the stored list.
  const dossiers = currentData ? newestFirst(currentData) : stored;
  const isAdult = isLoggedIn && !!person?.is18Plus;
  const startRequest = () => navigate('new-request', { backLabel: t('header.title') });

  function content() {
    // Only a load without data shows the loader; a refetch leaves the list in place.
    if (isFetching && !currentData) {
      return <Loading message={t('common:general.loading')} {...tID('open-files.loading')} />;
    }
    if (isLoggedIn && !isAdult) return <Minor {...tID('open-files.minor')} />;

    const oldest = dossiers.at(-1);
    // A failed request ends here only if nothing is stored for this owner. With stored dossiers
    // the panel shows them instead of the alert.
    if (!oldest) {
      if (!isLoggedIn) return <NoCachedFiles {...tID('open-files.no-cached-files')} />;
      if (isError) return <ConnectionAlert {...tID('open-files.error')} />;
      return <NoOpenFiles onPressNew={startRequest} {...tID('open-files.no-open-files')} />;
    }

    // The selector reaches back to the oldest dossier of the whole list, so a year in between can
    // be empty and gets a text.
    const ofYear = dossiersOfYear(dossiers, current);
    return (
      <>
        {!isLoggedIn && <SignInAlert />}
        <View style={styles.panel}>
          <YearSelector earliestYear={creationDate(oldest)} current={current} onChange={setCurrent} />
          <KsUiContainer style={styles.padded}>
            {ofYear.length > 0 ? (
              <SectionList listItems={ofYear} {...tID('open-files.open-files')} />
            ) : (
              <Text style={textStyles['body-small']}>{t('emptyYear.body.value')}</Text>
            )}
          </KsUiContainer>
        </View>
      </>
    );
  }

  return (
    <KsUiScrollView>
      {isAdult && (
        <HeaderRight>
          <RoundButtonRow>
            <RoundButton
              icon="plus"
              accessibilityLabel={t('emptyStateNoOpenFiles.button.a11yLabel')}
              onPress={startRequest}
              {...tID('open-files.start-request')}
            />
          </RoundButtonRow>
        </HeaderRight>
      )}
      <KsUiHeader
        modBackButton
        modColorConfig
        title={t('header.title')}
        titleVariant="h1"
        titleAccessibilityLabel={t('header.a11yLabel')}
        {...tID('open-files')}
      />
      <KsUiContainer>
        <KsUiOffline modNoBottomSpacing={!isLoggedIn} />
      </KsUiContainer>
      {content()}
    </KsUiScrollView>
  );
}
