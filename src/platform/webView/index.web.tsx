import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadInFrame, runScript } from './frame';
import type { WebViewProps } from './types';

export function WebView({ ref, ...props }: WebViewProps) {
  const { url, title = 'Webpagina', style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latestProps = useEffectEvent(() => props);

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => runScript(frame.current?.contentDocument, script),
  }));
  useEffect(() => loadInFrame(frame.current!, url, () => latestProps()), [url]);

  return (
    <View style={[styles.view, style]} testID={testID}>
      <iframe
        key={url}
        ref={frame}
        title={title}
        // Keeps other sites from navigating the app's window.
        sandbox="allow-downloads allow-forms allow-modals allow-same-origin allow-scripts"
        allow="fullscreen"
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
