import { Pressable } from '@/kit/base/Pressable';
import { tID } from '@/shared/testId';

import { CloseBox } from './CloseBox';
import type { PillProps } from './Pill';
import { PillFrame, type PillFrameProps } from './PillFrame';

type Props = PillFrameProps &
  Pick<PillProps, 'onPress' | 'accessibilityHint' | 'modDisabled'> & { variant?: 'default' | 'closable' };

/** A pill that closes wherever it is pressed. Without something to do on a press, a closable pill isn't there. */
export function SecondPill({
  variant = 'default',
  onPress,
  modDisabled,
  accessibilityHint,
  ...props
}: Props) {
  const id = tID('pill', props);
  if (variant === 'default') return <PillFrame {...props} modOutlined isGrey={modDisabled} {...id} />;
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
          accessibilityLabel={undefined}
          modOutlined
          testID={undefined}
          end={<CloseBox pressed={pressed} disabled={modDisabled} />}
        />
      )}
    </Pressable>
  );
}
