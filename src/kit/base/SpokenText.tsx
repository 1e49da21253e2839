import { type TextProps, View } from 'react-native';

import { Text } from '@/platform/text';

import { Spoken } from './Spoken';

/** A text that screen readers may read otherwise. Links in it stay within their reach. */
export function SpokenText({ label, ...props }: TextProps & { label?: string }) {
  const isSpoken = !!label && label !== props.children && typeof props.children === 'string';
  return (
    <View>
      {isSpoken && <Spoken>{label}</Spoken>}
      <Text {...props} aria-hidden={isSpoken} />
    </View>
  );
}
