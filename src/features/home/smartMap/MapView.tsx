import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FADE_OUT_TIME, PageLoader } from '@/components';
import { WebView } from '@/platform/webView';
import type { LoadRequest, PageMessage } from '@/platform/webView/types';
import { originOf } from '@/platform/webView/urls';
import { useHasElapsed } from '@/shared/hooks/useHasElapsed';
import { openOutside } from '@/shared/openOutside';

import { forwardMessages, isForOtherApp, readMapMessage } from './mapPage';

/** The map is drawn a moment after its page has loaded. */
const DRAWING_TIME = 100;

type Props = { url: string; title: string; onClose: () => void; onError: () => void };

function loadsInView({ url, isTopFrame }: LoadRequest) {
  if (!isForOtherApp(url)) return true;
  if (isTopFrame) void openOutside(url);
  return false;
}

/** The map's web view. The page can open external links and ask to be closed. */
export function MapView({ url, title, onClose, onError }: Props) {
  // Where the first load ended, after any redirects. Other frames and later sites are not the map.
  const [landedAt, setLandedAt] = useState<string>();

  const isDrawn = useHasElapsed(DRAWING_TIME, landedAt !== undefined);
  const isLoaderGone = useHasElapsed(FADE_OUT_TIME, isDrawn);

  function handleMessage({ data, origin }: PageMessage) {
    if (origin !== originOf(landedAt ?? url)) return;
    const { link, closes } = readMapMessage(data);
    if (link) void openOutside(link);
    if (closes) onClose();
  }

  return (
    <View style={styles.area}>
      <WebView
        url={url}
        title={title}
        scriptAfterLoad={forwardMessages}
        onMessage={handleMessage}
        onShouldStartLoad={loadsInView}
        onLoadEnd={(loaded) => setLandedAt((first) => first ?? loaded)}
        onError={onError}
      />
      {!isLoaderGone && <PageLoader isFadingOut={isDrawn} />}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
