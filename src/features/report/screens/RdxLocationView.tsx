import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiIcon, KsUiLabel, KsUiLoader, Pressable } from '@/components';
import { Trans, useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useReportNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useLocation } from '@/shared/hooks/useLocation';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, form, rem, spacing, textStyles } from '@/theme';

import { useLazyGetIsRdxRoadQuery } from '../api';
import { MapView } from '../components/MapView';
import { RdxLocationSearch } from '../components/RdxLocationSearch';
import { RdxStepWrapper } from '../components/ReportStepWrapper';
import { ensureLocationAccess } from '../ensureLocationAccess';
import { addressText, toMapPoint } from '../location';
import { useRdxContext } from '../RdxContext';
import { usePointLookup } from '../usePointLookup';

export function RdxLocationView() {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation();
  const { state, updateLocation, addSearchTerm } = useRdxContext();
  const { getCurrentLocation } = useLocation();
  const minHeight = form['ks-form-input-height-large'] * useFontSizeMultiplier();
  const [isSearchOpen, search] = useBoolean();
  const lookup = usePointLookup(state.location, updateLocation);
  // During a lookup the marker has moved, but the report's location hasn't yet.
  const address = lookup.isBusy ? undefined : state.location && addressText(state.location.address);
  useAnnounce(address);

  // `data` keeps the last successful result when the place is cleared or a later request fails.
  const [checkRoad, { data: isNearRoad }] = useLazyGetIsRdxRoadQuery();
  const { latitude, longitude } = lookup.marker ?? {};
  useEffect(() => {
    if (latitude !== undefined && longitude !== undefined) void checkRoad({ latitude, longitude });
  }, [checkRoad, latitude, longitude]);

  const choosePosition = async () => {
    if (!(await ensureLocationAccess())) return;
    await lookup.chooseWhenKnown(getCurrentLocation().then(({ coords }) => coords));
  };

  const clear = () => {
    lookup.cancel();
    updateLocation(undefined);
  };

  return (
    <RdxStepWrapper
      headerLabel={t('roadConditions.locationView.title.value')}
      currentStep={1}
      buttonOnPress={() => (isNearRoad ? navigation.navigate('rdx-faq') : navigation.navigate('rdx-details'))}
    >
      <KsUiLabel
        modFormField
        accessibilityLabel={t('roadConditions.locationView.searchLabel.a11yLabel')}
        {...tID('rdx-location-view.search')}
      >
        <Trans
          i18nKey="report:roadConditions.locationView.searchLabel.value"
          components={[<Text key="optional" style={textStyles.fontRegular} />]}
        />
      </KsUiLabel>
      <View style={[styles.box, { minHeight }]}>
        <Pressable
          role="button"
          aria-label={address ?? t('roadConditions.locationView.searchButtonPlaceholder')}
          onPress={search.on}
          style={styles.address}
          {...tID('rdx-location-view.search.button')}
        >
          {lookup.isBusy ? <KsUiLoader /> : <Text style={textStyles.paragraph}>{address}</Text>}
        </Pressable>
        {state.location && (
          <Pressable
            role="button"
            aria-label={t('roadConditions.locationView.clear.a11yLabel')}
            onPress={clear}
            style={styles.icon}
            {...tID('rdx-location-view.clear-current-location.button')}
          >
            <KsUiIcon name="close" size={16} color={colors['ks-action-color']} />
          </Pressable>
        )}
        <Pressable aria-hidden focusable={false} tabIndex={-1} onPress={search.on} style={styles.icon}>
          <KsUiIcon name="magnifier" size={rem(2)} color={colors['ks-action-color']} />
        </Pressable>
      </View>
      <Text
        style={[textStyles.paragraph, styles.help]}
        {...tID(`rdx-location-view.help-text.${state.location ? 'marker' : 'noMarker'}`)}
      >
        {t('roadConditions.locationView.helpText')}
      </Text>
      <View style={styles.map}>
        <MapView markerLocation={lookup.marker} onUpdateMarker={lookup.choose} />
      </View>
      <RdxLocationSearch
        visible={isSearchOpen}
        onPressClose={search.off}
        onCurrentLocationPress={choosePosition}
        onLocationChange={(result) => {
          addSearchTerm(addressText(result));
          void lookup.choose(toMapPoint(result.coordinates));
        }}
      />
    </RdxStepWrapper>
  );
}

const pageMargin = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colorsRaw['ks-regent-gray'],
    borderRadius: form['ks-form-border-radius'],
  },
  address: { flex: 1, justifyContent: 'center', paddingLeft: form['ks-input-padding-sides'] },
  icon: { minWidth: rem(4.4), alignItems: 'center', justifyContent: 'center' },
  help: { marginVertical: spacing['ks-spacing-small'] },
  map: { flexGrow: 1, marginHorizontal: -pageMargin, marginBottom: -pageMargin },
});
