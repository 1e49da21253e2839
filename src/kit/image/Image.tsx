import { Image as NativeImage, type ImageProps as NativeProps } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useKsUiContext } from '@/kit/context';
import { useDisplayUrl } from '@/platform/files/useDisplayUrl';
import { useOnReconnect } from '@/shared/connection';

import { imageSource } from './imageSource';

export type ImageProps = NativeProps & {
  /** The Referer header, for servers that require it. */
  referer?: string;
};

/**
 * A bundled image, a URL or a local file; phones cache remote images. It is grey until loaded. Without an
 * `accessibilityLabel` it is decorative, and screen readers skip it.
 */
export function Image({ source, referer, style, accessibilityLabel = '', ...props }: ImageProps) {
  const grey = useKsUiContext().themeAwareColors['ks-skeleton-bg-color'];
  const [loaded, setLoaded] = useState<string>();
  const wanted = typeof source === 'string' ? imageSource(source, referer) : source;
  const uri = uriOf(wanted);
  const url = useDisplayUrl(uri);
  const shown = url === uri ? wanted : url && { uri: url };
  const isLoading = uri && uri !== loaded;
  const [attempt, setAttempt] = useState(0);
  useOnReconnect(() => isLoading && setAttempt(attempt + 1));

  return (
    <NativeImage
      // A new view requests the picture again.
      key={attempt}
      source={shown}
      recyclingKey={uri}
      style={[style ?? styles.image, isLoading && { backgroundColor: grey }]}
      accessibilityLabel={accessibilityLabel}
      {...(accessibilityLabel && { accessible: true, role: 'img', 'aria-label': accessibilityLabel })}
      {...props}
      onLoad={(event) => {
        setLoaded(uri);
        props.onLoad?.(event);
      }}
    />
  );
}

const uriOf = (source: NativeProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

const styles = StyleSheet.create({ image: { flex: 1, height: 'auto', maxWidth: '100%' } });
