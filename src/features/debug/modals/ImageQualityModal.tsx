/*
 * Edits the size limits and the quality of images in the app store. Each usable change is written
 * at once, so the link in the header merely closes the modal. A size field shows the typed text
 * while there is any and the stored number otherwise; leaving the field drops the text.
 */
import { useState } from 'react';

import { KsUiRadioGroup } from '@/components';
import { useApp } from '@/store';

import { DebugButton, Field, Note, TextField } from '../components/controls';
import { DebugModal, type ModalProps } from '../components/DebugModal';
import { parseSize } from '../inputs';

type Side = 'maxWidth' | 'maxHeight';

const sides: Side[] = ['maxWidth', 'maxHeight'];
/**
 * Eleven steps from 0 to 1. Dividing gives 3 / 10 = 0.3, where adding 0.1 three times gives
 * 0.30000000000000004 and would fail the `===` below.
 */
const qualities = Array.from({ length: 11 }, (_, tenths) => tenths / 10);

export function ImageQualityModal({ onClose }: ModalProps) {
  const { debug, setDebugImageQuality } = useApp();
  // A field may be empty while it is edited; the store keeps the last valid size.
  const [typed, setTyped] = useState<Partial<Record<Side, string>>>({});

  function changeSize(side: Side, text: string) {
    // Also drops the text of the other side, which then shows its stored size.
    setTyped({ [side]: text });
    const size = parseSize(text);
    // "" and "0" give undefined and leave the store alone. On the way to "1200", the sizes 1, 12
    // and 120 are stored too.
    if (size) setDebugImageQuality({ ...debug.image, [side]: size });
  }

  function reset() {
    // Without this, typed text would go on hiding the size that the reset restores.
    setTyped({});
    setDebugImageQuality('reset');
  }

  return (
    <DebugModal title="Image Quality" closeLabel="Opslaan" onClose={onClose}>
      <Note>Hiermee kan je 3 instellingen van de camera package aanpassen</Note>
      {sides.map((side) => (
        <TextField
          key={side}
          label={side}
          keyboardType="number-pad"
          value={typed[side] ?? String(debug.image[side])}
          onChangeText={(text) => changeSize(side, text)}
          onBlur={() => setTyped({})}
        />
      ))}
      <Field label="quality">
        <KsUiRadioGroup
          accessibilityLabel="quality"
          radios={qualities.map((quality) => ({
            label: String(quality),
            checked: quality === debug.image.quality,
            onPress: () => setDebugImageQuality({ ...debug.image, quality }),
          }))}
        />
      </Field>
      <DebugButton
        label="Reset Overrides"
        accessibilityLabel="Reset Override"
        variant="secondary"
        onPress={reset}
      />
    </DebugModal>
  );
}
