import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPath } from '../files';
import { takePicture } from '../pickers';
import { samples, scans, showDialog } from '../simulated';
import { Text } from '../text';
import { readScan } from './readScan';
import type { CameraProps, Cameras, Scan } from './types';

export type { CameraHandle, Scan } from './types';

export const hasCamera: Cameras['hasCamera'] = true;

async function holdUpSample() {
  const scan = await showDialog<Scan | null>({
    title: 'Welke kaart houdt u voor de camera?',
    choices: [
      ...Object.entries(samples.codes).map(([label, answer]) => ({ label, answer })),
      { label: 'Annuleren', answer: null, style: 'cancel' },
    ],
    dismissal: { answer: null },
  });
  if (scan) scans.send(scan);
}

/** Scans the code that `phone.scan` sends, or a sample chosen by hand. */
export function Camera({ scanner, ref }: CameraProps) {
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const picture = await takePicture();
      return picture && toPath(picture.uri);
    },
  }));

  const see = useEffectEvent((code: Scan) => {
    const scan = readScan(code);
    if (scanner?.types.includes(scan.type)) scanner.onScan(scan);
  });
  useEffect(() => scans.subscribe((code) => see(code)), []);

  return (
    <View style={[StyleSheet.absoluteFill, styles.view]} testID="simulated-camera">
      {scanner ? (
        <Pressable role="button" onPress={holdUpSample} style={styles.button}>
          <Text maxFontSizeMultiplier={1} style={styles.text}>
            Scan een voorbeeldkaart
          </Text>
        </Pressable>
      ) : (
        <Text style={[styles.text, styles.middle]}>Gesimuleerde camera</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'flex-end', backgroundColor: '#4b525a' },
  // Inside the frame of the card scanner.
  button: { marginBottom: 105, padding: 14, borderRadius: 24, backgroundColor: '#0008' },
  middle: { marginVertical: 'auto' },
  text: { color: '#fff', fontFamily: 'system-ui', fontSize: 15, textAlign: 'center' },
});
