import { View } from 'react-native';

import { KsUiButton, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { Html } from '../components/articleParts';
import { PressableImage } from '../components/PressableImage';
import { Block, type BlockProps, Caption } from './Block';

export function TextBlock({ story: { title, image, content }, testID }: BlockProps<'text'>) {
  const id = tID('text-block', { testID });
  const caption = image?.displayOptions?.caption;
  return (
    <Block title={title} {...id}>
      {image && <PressableImage image={image.image} caption={caption} {...tID('image', id)} />}
      <Caption text={caption} {...tID('image-caption', id)} />
      <Html html={content} {...tID('text-block')} />
    </Block>
  );
}

export function ImageBlock({ story: { image, caption }, testID }: BlockProps<'image'>) {
  const id = tID('image-block', { testID });
  if (!image) return null;
  return (
    <Block {...id}>
      <PressableImage image={image} caption={caption} {...tID('image', id)} />
      <Caption text={caption} {...tID('caption', id)} />
    </Block>
  );
}

export function LinkList({ story: { title, intro, items, actionLink }, testID }: BlockProps<'linkList'>) {
  const hint = useTranslation().t('general.opensExternal');
  const id = tID('link-list', { testID });
  const linkTo = (target: { title: string; link: string }) => ({
    children: target.title,
    accessibilityLabel: target.title,
    accessibilityHint: hint,
    onPress: () => openOutside(target.link),
  });
  return (
    <Block title={title} {...id}>
      <Html html={intro} {...tID('news-detail.story')} />
      <View style={{ gap: spacing['ks-spacing-normal'] }}>
        {items?.map((item, index) => (
          <KsUiLink
            key={index}
            modBold
            modTextDecoration={false}
            {...linkTo(item)}
            {...tID(String(index), id)}
          />
        ))}
        {actionLink && <KsUiLink {...linkTo(actionLink)} {...tID('action-link', id)} />}
      </View>
    </Block>
  );
}

export function PrimaryActionBlock({ story, testID }: BlockProps<'primaryActionButton'>) {
  const { t } = useTranslation();
  const { title, image, intro, callToAction } = story;
  const id = tID('primary-action-block', { testID });
  return (
    <Block title={title} {...id}>
      {image && <PressableImage image={image} {...tID('image', id)} />}
      <Html html={intro} {...id} />
      {callToAction && (
        <KsUiButton
          accessibilityRole="link"
          accessibilityLabel={callToAction.title}
          accessibilityHint={t('general.opensExternal')}
          onPress={() => openOutside(callToAction.url)}
          {...id}
        >
          {callToAction.title}
        </KsUiButton>
      )}
    </Block>
  );
}
