import { KsUiDivider, KsUiLabel, KsUiSpacing, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiInfoTilePressable } from '@/kit/core';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

import { addressText } from '../location';
import { useReportContext } from '../ReportContext';
import { LocationModal } from './LocationModal';
import { LocationView } from './LocationView';

/** The general report's place, or a tile to add one. Both open the map. */
export function LocationSelector({ subtitle }: { subtitle?: string }) {
  const { t } = useTranslation('report');
  const { location } = useReportContext().state;
  const [isModalOpen, modal] = useBoolean();
  const label = t('details.addLocation.label');
  return (
    <>
      {location ? (
        <>
          <KsUiLabel modFormField {...tID('addLocation.label')}>
            {label}
          </KsUiLabel>
          <KsUiSpacing size="small" />
          <Pressable
            role="button"
            aria-label={`${label}: ${addressText(location.address)}`}
            onPress={modal.on}
            {...tID('locationView')}
          >
            <LocationView location={location} />
          </Pressable>
          <KsUiDivider verticalSpacing="xsmall" />
        </>
      ) : (
        <KsUiInfoTilePressable
          title={t('details.addLocation.title.value')}
          accessibilityLabel={t('details.addLocation.title.a11yLabel')}
          subtitle={subtitle}
          iconType="normal"
          iconName="location"
          modCentered
          modShadow
          onPress={modal.on}
          {...tID('addLocationButton')}
        />
      )}
      <LocationModal visible={isModalOpen} onPressClose={modal.off} />
    </>
  );
}
