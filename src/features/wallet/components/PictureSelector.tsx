import { ScrollView, StyleSheet, View } from 'react-native';

import {
  circle,
  KsUiIcon,
  KsUiImage,
  KsUiInfoTilePressable,
  KsUiPictureSelectorModal,
  Pressable,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import type { WalletCardPhoto } from '@/shared/records/wallet';
import { boxShadow, colors, colorsRaw, rem, spacing, textStyles } from '@/theme';

import { openPickerOrCamera, type PhotoSource } from '../openPickerOrCamera';

type Props = { selectedImages: WalletCardPhoto[]; setSelectedImages: (images: WalletCardPhoto[]) => void };

const testID = 'add-card-to-wallet';
const actionColor = colors['ks-action-color'];

/** The photos of a card: at most two, its front and back. */
export function PictureSelector({ selectedImages, setSelectedImages }: Props) {
  const { t } = useTranslation();
  const [isChoosing, chooser] = useBoolean();
  const multiplier = useFontSizeMultiplier();

  async function add(source: PhotoSource) {
    const photo = await openPickerOrCamera(source);
    if (photo) setSelectedImages([...selectedImages, photo]);
    chooser.off();
  }

  return (
    <View style={styles.selector}>
      <Text style={textStyles['body-small']}>{t('general.addPhotos.header.value')}</Text>
      {selectedImages.length === 0 ? (
        <KsUiInfoTilePressable
          title={t('general.addPhotos.title.value')}
          iconType="normal"
          iconName="images"
          modCentered
          modShadow
          modLoading={isChoosing}
          onPress={chooser.on}
          testID={testID}
        />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.photos}
        >
          {selectedImages.map((photo) => (
            <View key={photo.path} style={styles.photo}>
              <View style={styles.frame}>
                <KsUiImage source={photo.path} style={styles.thumbnail} />
              </View>
              <Pressable
                role="button"
                aria-label={t('general.addPhotos.button.delete.a11yLabel')}
                onPress={() => setSelectedImages(selectedImages.filter((other) => other !== photo))}
                style={styles.remove}
              >
                <View style={[styles.disc, circle(rem(2.4) * multiplier)]}>
                  <KsUiIcon name="close-filled" size={rem(2)} color={actionColor} />
                </View>
              </Pressable>
            </View>
          ))}
          {selectedImages.length === 1 && (
            <Pressable
              role="button"
              aria-label={t('general.addPhotos.button.add.a11yLabel')}
              onPress={chooser.on}
              style={[styles.disc, styles.add, circle(Math.min(rem(4.5) * multiplier, rem(7)))]}
            >
              <KsUiIcon name="add" size={rem(1.8)} color={actionColor} />
            </Pressable>
          )}
        </ScrollView>
      )}
      <KsUiPictureSelectorModal
        showModal={isChoosing}
        onBackPress={chooser.off}
        onPressCamera={() => add('camera')}
        onPressLibrary={() => add('library')}
        testID={testID}
      />
    </View>
  );
}

const TARGET = 44;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const backgroundColor = colorsRaw['ks-white'];

const styles = StyleSheet.create({
  selector: { gap: spacing['ks-spacing-xxsmall'] },
  strip: { marginHorizontal: -spacing['ks-spacing-small'] },
  photos: {
    alignItems: 'center',
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-xsmall'],
  },
  // The remove button stays inside this padding: Android ignores touches outside a parent.
  photo: { paddingTop: TARGET / 2, paddingRight: TARGET / 2 },
  frame: { ...boxShadow['ks-base-box-shadow-small'], borderRadius: rem(0.4), backgroundColor },
  thumbnail: { width: rem(11), height: rem(7), borderRadius: rem(0.4), overflow: 'hidden' },
  remove: { ...centred, position: 'absolute', top: 0, right: 0, minWidth: TARGET, minHeight: TARGET },
  disc: { ...centred, backgroundColor },
  add: {
    marginTop: TARGET / 2,
    marginLeft: spacing['ks-spacing-xsmall'],
    borderWidth: rem(0.2),
    borderColor: actionColor,
  },
});
