import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable } from '@/kit/base/Pressable';
import { UiLogger } from '@/kit/base/UiLogger';
import { useAction } from '@/kit/base/useAction';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Link } from '@/kit/link/Link';
import { pickFile } from '@/platform/pickers';
import type { PickedFile } from '@/platform/pickers/types';
import { Text } from '@/platform/text';
import type { Colors } from '@/theme';

import { FileRow } from './FileRow';

const { textStyles, typography } = ksUiTheme;

export type UploadProps = {
  /** The link that opens the file picker, and a note on the accepted files. */
  attachmentLinkLabel?: string;
  infoLabel?: string;
  accessibilityLabel?: string;
  /** Called with the chosen file, or null when it is removed. */
  onChangeFile?: (file: PickedFile | null) => void;
  modError?: boolean;
  modDisabled?: boolean;
};

/** A picker for a single file. */
export function Upload({ modError = false, modDisabled, onChangeFile, ...props }: UploadProps) {
  const { t } = useTranslation();
  const colors = useKsUiContext().themeAwareColors;
  const { fontRegular } = useThemeAwareObject(textStyles);
  const [file, setFile] = useState<PickedFile | null>(null);
  const [hasError, setHasError] = useState(modError);
  const [givenError, setGivenError] = useState(modError);
  if (givenError !== modError) {
    setGivenError(modError);
    setHasError(modError);
  }

  const change = (next: PickedFile | null) => {
    setFile(next);
    onChangeFile?.(next);
  };
  const pick = useAction(() =>
    pickFile()
      .then((picked) => {
        if (picked) change(picked);
        else UiLogger.warn('cancelled');
        if (picked || !file) setHasError(!picked);
      })
      .catch((error: unknown) => {
        UiLogger.error('The file could not be picked:', error);
        setHasError(true);
      }),
  );

  return (
    <View style={styles.upload}>
      {file && (
        <>
          <FileRow file={file} onRemove={() => change(null)} />
          <View style={styles.removeAll}>
            <Link
              accessibilityRole="button"
              accessibilityLabel={t('files.removeAll')}
              icon="trash"
              iconPosition="before"
              onPress={() => change(null)}
            >
              {t('files.removeAll')}
            </Link>
          </View>
        </>
      )}
      <Pressable
        role="button"
        aria-label={props.accessibilityLabel}
        disabled={modDisabled}
        onPress={pick.run}
      >
        {({ pressed }) => (
          <>
            <FocusRing isOn={pressed} style={styles.ring}>
              <View style={[styles.area, areaColors({ hasError, modDisabled }, colors)]} />
            </FocusRing>
            <View style={styles.call}>
              <KsUiIcon name="paperclip" size={typography['ks-base-font-size']} />
              <Text style={[fontRegular, styles.text, { color: colors['ks-text-color'] }]}>
                <Text style={[styles.link, pressed && { color: colors['ks-action-color'] }]}>
                  {props.attachmentLinkLabel}
                </Text>{' '}
                {props.infoLabel}
              </Text>
            </View>
          </>
        )}
      </Pressable>
    </View>
  );
}

function areaColors(state: { hasError: boolean; modDisabled?: boolean }, colors: Colors) {
  if (state.modDisabled) {
    return { borderColor: colors['ks-disabled-color'], backgroundColor: colors['ks-disabled-bg-color'] };
  }
  if (state.hasError) {
    return { borderColor: colors['ks-error-hover-color'], backgroundColor: colors['ks-error-fg-color'] };
  }
  return { borderColor: colors['ks-input-border-color'] };
}

const styles = StyleSheet.create({
  upload: { marginVertical: 4 },
  removeAll: { marginBottom: 20 },
  ring: { marginBottom: 10 },
  area: { padding: 10, borderWidth: 1, borderStyle: 'dashed', borderRadius: 3 },
  call: { flexDirection: 'row', columnGap: 5 },
  text: { flex: 1, fontSize: typography['ks-base-font-size'] },
  link: { textDecorationLine: 'underline' },
});
