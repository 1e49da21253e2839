import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { VideoPlayer } from '@/platform/video';
import { WebView } from '@/platform/webView';
import type { LoadRequest } from '@/platform/webView/types';
import { ensureProtocol } from '@/shared/externalUrls';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colorsRaw } from '@/theme';

import { Html } from '../components/articleParts';
import { playerUrl } from '../videoLinks';
import { Block, type BlockProps, Caption } from './Block';

export function VideoBlock({ story, testID }: BlockProps<'video'>) {
  const { title, intro, source, video, videoLink, caption } = story;
  const isInView = useIsFocused();
  const id = tID('video-block', { testID });
  return (
    <Block title={title} {...id}>
      <Html html={intro} {...tID('intro', id)} />
      {source === 'asset' && !!video?.url && (
        <VideoPlayer url={video.url} isInView={isInView} style={styles.player} {...tID('native-video', id)} />
      )}
      {(source === 'youtube' || source === 'vimeo') && !!videoLink && (
        <EmbeddedPlayer
          url={playerUrl(source, videoLink)}
          link={videoLink}
          title={title}
          isInView={isInView}
          {...tID(`${source}-video`, id)}
        />
      )}
      <Caption text={caption} {...tID('caption', id)} />
    </Block>
  );
}

/** A player's links lead to whole web sites, which don't fit in its box. */
function opensInPlayer({ url, navigationType }: LoadRequest) {
  if (navigationType !== 'click') return true;
  void openOutside(url);
  return false;
}

type EmbeddedProps = { url?: string; link: string; title?: string; isInView: boolean; testID?: string };

/** The embedded player of an external service, or a plain link when there is none or it fails. */
function EmbeddedPlayer({ url, link, title, isInView, testID }: EmbeddedProps) {
  const { t } = useTranslation('news');
  const [hasFailed, failure] = useBoolean();
  if (!url || hasFailed) {
    return (
      <KsUiLink
        icon="external"
        modIconAfter
        accessibilityLabel={link}
        onPress={() => openOutside(ensureProtocol(link))}
        testID={testID}
      >
        {link}
      </KsUiLink>
    );
  }
  return (
    <View style={styles.player}>
      {/* Unmounting is the only way to silence a page that is out of view. */}
      {isInView && (
        <WebView
          url={url}
          title={title || t('detail.video')}
          // YouTube refuses to play in an app that doesn't identify itself this way.
          headers={{ Referer: `https://${device.bundleId}` }}
          scrollEnabled={false}
          onShouldStartLoad={opensInPlayer}
          onError={failure.on}
          testID={testID}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { aspectRatio: 16 / 9, backgroundColor: colorsRaw['ks-black'] },
});
