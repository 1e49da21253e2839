import { ScrollView, StyleSheet, View } from 'react-native';

import { circle, KsUiIcon, KsUiImage, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import type { PickedPicture } from '@/platform/pickers';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, form, rem, spacing, textStyles } from '@/theme';

const THUMBNAIL = rem(6.3);
const BADGE_OVERHANG = rem(1.2);

type Props = {
  images: PickedPicture[];
  showsSizes: boolean;
  onDelete?: (index: number) => void;
  onAdd?: () => void;
};

/** A row of thumbnails. The delete and add buttons show when their actions are given. */
export function PhotoStrip({ images, showsSizes, onDelete, onAdd }: Props) {
  const { t } = useTranslation('report');
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {images.map(({ id, uri, fileSize }, index) => (
        <View key={id} style={onDelete && styles.withBadge} {...tID(`photo.${id}`)}>
          <View
            accessible
            role="img"
            aria-label={t('details.addPhotos.photo', { number: index + 1, total: images.length })}
          >
            <KsUiImage source={{ uri }} contentFit="cover" style={styles.thumbnail} />
          </View>
          {onDelete && (
            <Pressable
              role="button"
              aria-label={t('details.addPhotos.button.delete.a11yLabel')}
              onPress={() => onDelete(index)}
              style={styles.badge}
            >
              <KsUiIcon
                name="close-filled"
                size={rem(2.2)}
                color={colors['ks-action-color']}
                disableFontSizeScaling
                {...tID(`photo.${id}.delete`)}
              />
            </Pressable>
          )}
          {showsSizes && <Text style={textStyles['body-xxsmall']}>{Math.round(fileSize / 1024)}KB</Text>}
        </View>
      ))}
      {onAdd && (
        <Pressable
          role="button"
          aria-label={t('details.addPhotos.button.add.a11yLabel')}
          onPress={onAdd}
          style={styles.add}
        >
          <KsUiIcon name="add" size={rem(2)} color={colors['ks-action-color']} disableFontSizeScaling />
        </Pressable>
      )}
    </ScrollView>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { alignItems: 'center', columnGap: spacing['ks-spacing-xxsmall'] },
  withBadge: { paddingTop: BADGE_OVERHANG, paddingRight: BADGE_OVERHANG },
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL, borderRadius: form['ks-form-border-radius'] },
  badge: {
    ...circle(rem(2.6)),
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    backgroundColor: colorsRaw['ks-white'],
  },
  add: {
    ...circle(rem(4.5)),
    ...centred,
    marginTop: BADGE_OVERHANG,
    borderWidth: rem(0.2),
    borderColor: colors['ks-action-color'],
  },
});
