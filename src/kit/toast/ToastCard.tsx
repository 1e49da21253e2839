import { Pressable, StyleSheet, View } from 'react-native';

import { ksUiTheme, type ThemeAwareInput, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';
import { colorsRaw, rem, spacing, typography } from '@/theme';

import type { ToastAction, ToastOptions, ToastType } from './toastService';

const stateIcons: Partial<Record<ToastType, string>> = {
  error: 'alert-circle',
  warning: 'alert-triangle',
  info: 'info-circle',
  success: 'check-circle',
  accent: 'hand-hint',
};

export type ToastCardProps = Pick<ToastOptions, 'type' | 'icon' | 'closeable' | 'subMessage' | 'action'> & {
  message: string;
  closeLabel: string;
  onHide: () => void;
};

export function ToastCard(props: ToastCardProps) {
  const {
    type = 'info',
    icon = stateIcons[type],
    closeable,
    message,
    subMessage,
    action,
    closeLabel,
    onHide,
  } = props;
  const text = useThemeAwareObject(ksUiTheme.textStyles);
  const stateColor = useThemeAwareObject(stateColors)[type];
  // Beside an icon of this size a long word would no longer fit.
  const isTextLarge = useFontSizeMultiplier() >= 2;

  return (
    <View style={styles.card}>
      <View style={[styles.box, { borderColor: stateColor.border }, isTextLarge && styles.boxOfLargeText]}>
        {icon && <KsUiIcon name={icon} size={rem(2)} color={stateColor.icon} />}
        <View style={styles.content}>
          {message !== '' && (
            <Text
              style={[text['body-small'], styles.text, closeable && !isTextLarge && styles.besideClose]}
              {...tID('toast.message')}
            >
              {message}
            </Text>
          )}
          {subMessage && (
            <Text style={[text['body-small'], text.fontRegular, styles.text]} {...tID('toast.subMessage')}>
              {subMessage}
            </Text>
          )}
          {action && <Action action={action} onHide={onHide} />}
        </View>
        {closeable && (
          <Pressable
            role="button"
            aria-label={closeLabel}
            onPress={onHide}
            style={styles.close}
            {...tID('toast.button.closable')}
          >
            <KsUiIcon name="cross" size={typography['ks-sm-font-size']} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

type ActionProps = { action: ToastAction; onHide: () => void };

function Action({ action, onHide }: ActionProps) {
  const { type, label, url, onPress, closeOnClick } = action;
  const text = useThemeAwareObject(ksUiTheme.textStyles);
  const look = useThemeAwareObject(actionStyles)[type];
  if (!url && !onPress) return null;

  const act = () => {
    if (url) void openOutside(url);
    else onPress?.();
    if (closeOnClick) onHide();
  };
  return (
    <Pressable
      role={url ? 'link' : 'button'}
      onPress={act}
      style={[styles.action, look.area]}
      {...tID(type === 'button' ? 'toast.action' : 'toast.action.link')}
    >
      <Text style={[text.paragraph, look.label]}>{label}</Text>
    </Pressable>
  );
}

const stateColors = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  error: { border: colors['ks-error-border-color'], icon: colors['ks-error-color'] },
  warning: { border: colors['ks-warning-border-color'], icon: colors['ks-warning-color'] },
  info: { border: colors['ks-info-border-color'], icon: colors['ks-info-color'] },
  accent: { border: colors['ks-info-border-color'], icon: colors['ks-text-color'] },
  success: { border: colors['ks-success-border-color'], icon: colors['ks-success-color'] },
  default: { border: colors['ks-action-color-30'], icon: colors['ks-action-color'] },
});

const actionStyles = ({ themeAwareColors: colors }: ThemeAwareInput) =>
  ({
    button: {
      area: { backgroundColor: colors['ks-action-color'], marginTop: spacing['ks-spacing-normal'] },
      label: { color: colors['ks-action-text-color'] },
    },
    text: {
      area: { alignSelf: 'flex-start' },
      label: { color: colors['ks-action-color'], textDecorationLine: 'underline' },
    },
  }) as const;

const styles = StyleSheet.create({
  card: {
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-white'],
    shadowColor: colorsRaw['ks-black'],
    shadowOffset: { width: 0, height: -10 },
    shadowOpacity: 0.1,
    shadowRadius: 10,
    elevation: 2,
  },
  box: {
    flexDirection: 'row',
    gap: spacing['ks-spacing-small'],
    padding: spacing['ks-spacing-small'],
    borderWidth: 1,
  },
  boxOfLargeText: { flexDirection: 'column' },
  content: { flexShrink: 1, flexGrow: 1, gap: spacing['ks-spacing-xxsmall'] },
  text: { marginBottom: 0 },
  /** Keeps the text clear of the close control. */
  besideClose: { paddingRight: spacing['ks-spacing-small'] },
  /** An area of 44 points around the cross. */
  close: { position: 'absolute', top: -5, right: -5, padding: spacing['ks-spacing-small'] },
  action: { minHeight: 44, justifyContent: 'center', alignItems: 'center' },
});
