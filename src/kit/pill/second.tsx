import { Pressable } from '@/kit/base/Pressable';
import { tID } from '@/shared/testId';
import { colorsRaw } from '@/theme';

import { CloseBox } from './CloseBox';
import type { PillProps } from './Pill';
import type { PillStatus } from './pillColors';
import { PillFrame, type PillFrameProps } from './PillFrame';

const textColors: { [Status in PillStatus]?: string } = {
  default: colorsRaw['ks-pale-sky'],
  warning: colorsRaw['ks-orange-peel'],
};

type Props = PillFrameProps &
  Pick<PillProps, 'onPress' | 'accessibilityHint' | 'modDisabled'> & { variant?: 'default' | 'closable' };

/** A pill that is pressable as a whole. A closable pill without `onPress` renders nothing. */
export function SecondPill({
  variant = 'default',
  onPress,
  modDisabled,
  accessibilityHint,
  ...props
}: Props) {
  const id = tID('pill', props);
  const look = { modOutlined: true, textColor: textColors[props.status ?? 'default'] };
  if (variant === 'default') return <PillFrame {...props} {...look} isGrey={modDisabled} {...id} />;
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
          {...look}
          accessibilityLabel={undefined}
          testID={undefined}
          end={<CloseBox pressed={pressed} disabled={modDisabled} />}
        />
      )}
    </Pressable>
  );
}
