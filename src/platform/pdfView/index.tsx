import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';

import { CACHE_DIR, deleteFile, toFileUrl, writeFile } from '../files';
import { uniqueName } from '../files/paths';
import type { PdfViewProps } from './types';

/** Shows a temporary file. Given a URL, the library would leave the citizen's document behind in the cache. */
export function PdfView({ bytes, spacing, onLoad, onError, onPressLink, style, testID }: PdfViewProps) {
  const [file, setFile] = useState<{ bytes: Uint8Array; path: string }>();
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    let isCurrent = true;
    const path = `${CACHE_DIR}/${uniqueName()}.pdf`;
    const written = writeFile(path, bytes).then(
      () => isCurrent && setFile({ bytes, path }),
      (error: unknown) => isCurrent && reportError(error),
    );
    return () => {
      isCurrent = false;
      written.then(() => deleteFile(path)).catch(() => undefined);
    };
  }, [bytes]);

  return (
    <View style={style} testID={testID}>
      {file?.bytes === bytes && (
        <Pdf
          source={{ uri: toFileUrl(file.path) }}
          spacing={spacing}
          fitPolicy={0}
          trustAllCerts={false}
          renderActivityIndicator={() => <View />}
          onLoadComplete={onLoad}
          onError={onError}
          onPressLink={onPressLink}
          style={styles.pdf}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ pdf: { flex: 1, backgroundColor: 'transparent' } });
