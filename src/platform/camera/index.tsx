import { type BarcodeType, CameraView } from 'expo-camera';
import { isDevice } from 'expo-device';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { device } from '../device';
import { toPath } from '../files';
import { readScan } from './readScan';
import type { CameraProps, Cameras } from './types';

export type { CameraHandle, Scan } from './types';

export const hasCamera: Cameras['hasCamera'] = isDevice || device.system !== 'ios';

/** The fraction of the zoom range added by a pinch that doubles the distance between the fingers. */
const ZOOM_PER_PINCH = 0.2;

export function Camera({ scanner, onError, ref }: CameraProps) {
  const view = useRef<CameraView>(null);
  const [zoom, setZoom] = useState(0);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await view.current?.takePictureAsync();
      if (!photo) throw new Error('The camera gave no photo');
      return toPath(photo.uri);
    },
  }));

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) =>
      setZoom((current) => Math.min(1, Math.max(0, current + Math.log2(scaleChange) * ZOOM_PER_PINCH))),
    );
  const types = scanner?.types.flatMap((type) => (type === 'ean13' ? [type, 'upc_a'] : type));

  return (
    <GestureDetector gesture={pinch}>
      <View collapsable={false} style={StyleSheet.absoluteFill}>
        <CameraView
          ref={view}
          facing="back"
          zoom={zoom}
          barcodeScannerSettings={types && { barcodeTypes: types as BarcodeType[] }}
          onBarcodeScanned={scanner && ((result) => scanner.onScan(readScan(result)))}
          onMountError={onError}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </GestureDetector>
  );
}
