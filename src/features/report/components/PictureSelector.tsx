import { useRef } from 'react';
import { View } from 'react-native';

import { KsUiDivider, KsUiLabel, KsUiPictureSelectorModal, KsUiSpacing } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiInfoTilePressable } from '@/kit/core';
import { showAlert } from '@/platform/alert';
import { type PickedPicture, pickPictures, takePicture } from '@/platform/pickers';
import { Text } from '@/platform/text';
import { ensureCameraAccess } from '@/shared/ensureCameraAccess';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';
import { useApp } from '@/store';
import { textStyles } from '@/theme';

import { ReportLogger } from '../logger';
import { PhotoStrip } from './PhotoStrip';

const DEFAULT_LIMIT = 5;

type Props = {
  images: PickedPicture[];
  addImages?: (images: PickedPicture[]) => void;
  deleteImage?: (index: number) => void;
  readOnly?: boolean;
  /** Without the spacing, heading and divider around the photos. */
  noLayout?: boolean;
  optional?: boolean;
  config?: { maxNumberOfFiles?: number };
};

/** A report's photos, with add and remove buttons. */
export function PictureSelector({
  images,
  addImages,
  deleteImage,
  readOnly,
  noLayout,
  optional,
  config,
}: Props) {
  const { t } = useTranslation('report');
  const { debug } = useApp();
  const [isSheetOpen, sheet] = useBoolean();
  const isPicking = useRef(false);
  const maxImages = config?.maxNumberOfFiles || DEFAULT_LIMIT;
  const room = maxImages - images.length;

  const add = async (pick: () => Promise<PickedPicture[]>) => {
    if (isPicking.current) return;
    isPicking.current = true;
    const picked = await pick().catch((error: unknown) => {
      ReportLogger.error(error);
      return [];
    });
    isPicking.current = false;
    // Not every phone's picker enforces the limit.
    if (picked.length > room) {
      showAlert(t('details.addPhotos.alert.title'), t('details.addPhotos.alert.description', { maxImages }));
    } else if (picked.length > 0) {
      addImages?.(picked);
    }
    sheet.off();
  };

  const fromCamera = async () => {
    const photo = (await ensureCameraAccess()) && (await takePicture(debug.image));
    return photo ? [photo] : [];
  };

  const limitText = t('details.addPhotos.subTitle', { maxImages });

  return (
    <View>
      {!noLayout && <KsUiSpacing size="small" />}
      {debug.enabled && (
        <Text style={textStyles['body-xsmall']}>cameraOptions: {JSON.stringify(debug.image)}</Text>
      )}
      {images.length === 0 ? (
        <KsUiInfoTilePressable
          title={t('details.addPhotos.title.value')}
          accessibilityLabel={t('details.addPhotos.title.a11yLabel')}
          subtitle={optional ? `${limitText}\n${t('details.addPhotos.optional')}` : limitText}
          iconType="normal"
          iconName="images"
          modCentered
          modShadow
          modLoading={isSheetOpen}
          onPress={sheet.on}
          {...tID('photo.add')}
        />
      ) : (
        <>
          {!noLayout && (
            <KsUiLabel modFormField accessibilityLabel={t('details.addPhotos.header.a11yLabel')}>
              {t('details.addPhotos.header.value')}
            </KsUiLabel>
          )}
          <PhotoStrip
            images={images}
            showsSizes={debug.enabled}
            onDelete={readOnly ? undefined : deleteImage}
            onAdd={readOnly || room <= 0 ? undefined : sheet.on}
          />
          {!noLayout && <KsUiDivider verticalSpacing="small" />}
        </>
      )}
      <KsUiPictureSelectorModal
        showModal={isSheetOpen}
        onBackPress={sheet.off}
        onPressCamera={() => add(fromCamera)}
        onPressLibrary={() => add(() => pickPictures({ ...debug.image, limit: room }))}
        {...tID('report-detail')}
      />
    </View>
  );
}
