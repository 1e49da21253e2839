import { StyleSheet, View } from 'react-native';

import { KsUiIcon, KsUiImage, KsUiTitle, Pressable, useKsUiContext } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

import type { StoryOf } from '../article';
import { Html } from '../components/articleParts';
import { Block, type BlockProps } from './Block';

export function TeaserBlock({ story: { title, intro, items }, testID }: BlockProps<'teaser'>) {
  const id = tID('teaser-block', { testID });
  return (
    <Block title={title} {...id}>
      <Html html={intro} {...tID('intro', id)} />
      <View style={styles.cards}>
        {items?.map((item, index) => (
          <Card key={index} {...item} {...tID(String(index), id)} />
        ))}
      </View>
    </Block>
  );
}

type CardProps = NonNullable<StoryOf<'teaser'>['items']>[number] & { testID?: string };

function Card({ title = '', image, characteristics = [], referencedContent, testID }: CardProps) {
  const { t } = useTranslation();
  const borderTopColor = useKsUiContext().themeAwareColors['ks-action-color'];
  return (
    <Pressable
      role="link"
      aria-label={`${title} ${characteristics.join(',')}`}
      hint={t('general.opensExternal')}
      onPress={() => openOutside(referencedContent.url)}
      style={({ pressed }) => [styles.card, { borderTopColor }, pressed && styles.pressed]}
      {...tID('pressable', { testID })}
    >
      {image && (
        <View style={styles.image}>
          <KsUiImage source={image.url} style={StyleSheet.absoluteFill} testID={testID} />
        </View>
      )}
      {!!title && (
        <KsUiTitle variant="h5" modNoSpaceBottom testID={testID}>
          {title}
        </KsUiTitle>
      )}
      {characteristics.map((text, index) => (
        <View key={index} style={styles.characteristic} {...tID(`${index}.characteristic`, { testID })}>
          <KsUiIcon name="tag" size={16} color={grey} style={styles.tag} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </Pressable>
  );
}

const grey = colorsRaw['ks-pale-sky'];

const styles = StyleSheet.create({
  cards: { gap: spacing['ks-spacing-medium'] },
  card: { gap: spacing['ks-spacing-xxsmall'], borderTopWidth: rem(0.2) },
  pressed: { opacity: 0.8 },
  image: { aspectRatio: 18 / 11 },
  characteristic: { flexDirection: 'row', gap: spacing['ks-spacing-xsmall'] },
  tag: { marginTop: rem(0.2) },
  text: { ...textStyles['body-small'], ...textStyles.fontRegular, flex: 1, marginBottom: 0, color: grey },
});
