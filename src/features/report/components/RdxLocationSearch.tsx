import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { KsUiDivider, KsUiLink, KsUiModalFullScreen, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import type { LocationEntry } from '@/store';
import { rem, spacing } from '@/theme';

import { LocationSearch } from './LocationSearch';
import { LocationHeader } from './SheetHeader';

type Props = {
  visible: boolean;
  onPressClose: () => void;
  onLocationChange: (result: LocationEntry) => void;
  onCurrentLocationPress: () => void;
};

/** The road report's address search, over the whole region. */
export function RdxLocationSearch({
  visible,
  onPressClose,
  onLocationChange,
  onCurrentLocationPress,
}: Props) {
  const { t } = useTranslation('report');
  const input = useRef<TextInputInstance>(null);
  const a11yTitle = t('roadConditions.locationView.title.a11yLabel');

  const currentLocationLink = (
    <View style={styles.link}>
      <KsUiLink
        icon="location-gps"
        iconSize={rem(1.6)}
        modIconBefore
        modBold
        modTextDecoration={false}
        accessibilityRole="button"
        accessibilityLabel={t('roadConditions.locationView.useCurrentLocation.a11yLabel')}
        onPress={() => {
          onCurrentLocationPress();
          onPressClose();
        }}
        {...tID('locationSearch.emptyState')}
      >
        {t('roadConditions.locationView.useCurrentLocation.title')}
      </KsUiLink>
      <KsUiDivider verticalSpacing="small" />
    </View>
  );

  return (
    <KsUiModalFullScreen
      visible={visible}
      accessibilityLabel={a11yTitle}
      // Android gives no focus to an input in a window that is still opening.
      onShow={() => setTimeout(() => input.current?.focus(), 1)}
      // It closes with its screen, but not on the system's back action.
      onDismiss={onPressClose}
      onRequestClose={() => {}}
    >
      <LocationHeader
        title={t('roadConditions.locationView.title.value')}
        a11yTitle={a11yTitle}
        onBack={onPressClose}
      />
      <KsUiSpacing size="normal" />
      <LocationSearch
        ref={input}
        allPostalCodes
        modStandalone
        EmptyStateComponent={currentLocationLink}
        onLocationChange={(result) => {
          onLocationChange(result);
          onPressClose();
        }}
        {...tID('addLocationModal.rdxLocationSearch')}
      />
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({ link: { paddingTop: spacing['ks-spacing-normal'] } });
