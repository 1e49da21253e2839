import { Pressable } from '@/kit/base/Pressable';
import { tID } from '@/shared/testId';
import { colors as appColors, colorsRaw } from '@/theme';

import { CloseBox } from './CloseBox';
import type { PillProps } from './Pill';
import { PillFrame, type PillFrameProps } from './PillFrame';

const statusColors = {
  default: { text: colorsRaw['ks-pale-sky'], background: colorsRaw['ks-white'] },
  error: { text: colorsRaw['ks-valencia-red'], background: '#FBEDED' },
  warning: { text: colorsRaw['ks-orange-peel'], background: '#FFF9E8' },
  success: { text: colorsRaw['ks-ocean-green'], background: '#ECF6EE' },
};
const grey = appColors['ks-disabled-bg-color'];

type Props = PillFrameProps &
  Pick<PillProps, 'onPress' | 'accessibilityHint' | 'modDisabled'> & {
    status?: keyof typeof statusColors;
    variant?: 'default' | 'closable';
  };

/** A pill with a border in its text's colour, pressable as a whole. A closable one without `onPress` renders nothing. */
export function SecondPill({
  variant = 'default',
  status = 'default',
  onPress,
  modDisabled,
  accessibilityHint,
  ...props
}: Props) {
  const id = tID('pill', props);
  const { text, background } = statusColors[status];
  const colors = { text, background, border: text };
  if (variant === 'default') {
    const greyed = modDisabled && { background: grey, border: grey };
    return <PillFrame {...props} colors={{ ...colors, ...greyed }} {...id} />;
  }
  if (!onPress) return null;
  return (
    <Pressable
      role="button"
      aria-label={props.accessibilityLabel || props.title}
      hint={accessibilityHint}
      disabled={modDisabled}
      onPress={onPress}
      style={{ alignSelf: 'flex-start', maxWidth: '100%' }}
      {...id}
    >
      {({ pressed }) => (
        <PillFrame
          {...props}
          colors={colors}
          accessibilityLabel={undefined}
          testID={undefined}
          end={<CloseBox pressed={pressed} disabled={modDisabled} />}
        />
      )}
    </Pressable>
  );
}
