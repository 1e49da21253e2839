import { type TextProps, View } from 'react-native';

import { Text } from '@/platform/text';

import { Spoken } from './Spoken';

/** A text that screen readers read otherwise than it is drawn. With a label, links in it can't be reached. */
export function SpokenText({ label, ...props }: TextProps & { label?: string }) {
  const isSpoken = !!label && label !== props.children;
  return (
    <View style={{ maxWidth: '100%' }}>
      {isSpoken && <Spoken>{label}</Spoken>}
      <Text {...props} aria-hidden={isSpoken} />
    </View>
  );
}
