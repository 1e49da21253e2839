import { StyleSheet, View } from 'react-native';

import { KsUiDivider, KsUiImage, KsUiSpacing, KsUiTitle } from '@/components';
import { UitPas, UitXLarge, VliegLarge } from '@/illustrations';
import { colorsRaw, rem, spacing } from '@/theme';

import { type AgeRange, eventTypeAgeGroup, hiddenLabelUitPas } from '../audience';
import { eventImage } from '../components/eventImage';
import { detailId } from './parts';

type Props = { name: string; image?: string; hiddenLabels?: string[]; ageRange: AgeRange };

export function HeaderSection({ name, image, hiddenLabels, ageRange }: Props) {
  const ageGroup = eventTypeAgeGroup(ageRange);
  return (
    <>
      <KsUiTitle variant="h2" {...detailId}>
        {name}
      </KsUiTitle>
      <View aria-hidden style={styles.imageLarge}>
        <KsUiImage source={eventImage(image)} {...detailId} />
        {hiddenLabelUitPas(hiddenLabels) && (
          <View style={styles.uitPassAddon}>
            <UitPas viewBox="0 0 163 45" width={rem(10.9)} height={rem(3)} />
          </View>
        )}
        <View style={styles.audienceAddon}>
          {ageGroup === 'uitx' && <UitXLarge />}
          {ageGroup === 'vlieg' && <VliegLarge />}
        </View>
      </View>
      <KsUiSpacing size="medium" />
      <KsUiDivider style="diagonal-stripes" />
      <KsUiSpacing size="small" />
    </>
  );
}

const inset = spacing['ks-spacing-xsmall'];

const styles = StyleSheet.create({
  imageLarge: { height: rem(19.5) },
  uitPassAddon: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    padding: inset,
    backgroundColor: colorsRaw['ks-white'],
  },
  audienceAddon: { position: 'absolute', top: inset, right: inset },
});
