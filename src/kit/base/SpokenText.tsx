import { type TextProps, View } from 'react-native';

import { Text } from '@/platform/text';

import { Spoken } from './Spoken';

/** A text with a separate screen-reader label. With a label, screen readers can't reach links inside it. */
export function SpokenText({ label, ...props }: TextProps & { label?: string }) {
  const isSpoken = !!label && label !== props.children;
  return (
    <View style={{ maxWidth: '100%' }}>
      {isSpoken && <Spoken>{label}</Spoken>}
      <Text {...props} aria-hidden={isSpoken} />
    </View>
  );
}
