import {
  type ComponentType,
  createContext,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import type { ModalProps } from 'react-native';

/**
 * The windows of an iPhone, for Jest. It opens a window only from the topmost one, closes only the topmost, and does
 * neither while another one opens or closes. Where iOS would ignore a window, this throws.
 */
export const iphone = {
  /** How long a window takes to open or close, in milliseconds. 0 is at once. */
  duration: 0,
  /** The topmost last. */
  open: [] as object[],
  isMoving: false,
};

function move(windows: object[], onEnd?: () => void) {
  if (iphone.isMoving) throw new Error('iOS ignores this window: another one still opens or closes');
  const end = () => {
    iphone.isMoving = false;
    onEnd?.();
  };
  iphone.open = windows;
  iphone.isMoving = true;
  if (iphone.duration) setTimeout(end, iphone.duration);
  else end();
}

function present(window: object, parent: object | undefined, onEnd?: () => void) {
  if (parent !== iphone.open.at(-1)) throw new Error('iOS ignores this window: it opens beside another one');
  move([...iphone.open, window], onEnd);
}

function dismiss(window: object, onEnd?: () => void) {
  if (!iphone.open.includes(window)) return;
  if (window !== iphone.open.at(-1)) throw new Error('iOS closes the window above in place of this one');
  move(iphone.open.slice(0, -1), onEnd);
}

/** A picker of the system, in which the citizen makes a choice after a while. It answers when it starts to close. */
export async function pick<Answer>(answer: Answer, after = 0) {
  const picker = {};
  await new Promise<void>((resolve) => present(picker, iphone.open.at(-1), resolve));
  await new Promise((resolve) => setTimeout(resolve, after));
  dismiss(picker);
  return answer;
}

const ParentContext = createContext<object | undefined>(undefined);

/** React Native's modal as it is on an iPhone. */
export const onIphone = (Modal: ComponentType<ModalProps>) =>
  function ModalOnIphone({ visible = true, ...props }: ModalProps) {
    const parent = useContext(ParentContext);
    const [window] = useState({});
    // The content stays until the window has closed.
    const [isRendered, setIsRendered] = useState(visible);
    if (visible && !isRendered) setIsRendered(true);

    const change = useEffectEvent(() => {
      if (visible) return present(window, parent, () => props.onShow?.(null!));
      dismiss(window, () => {
        setIsRendered(false);
        props.onDismiss?.();
      });
    });
    useLayoutEffect(() => change(), [visible]);
    useLayoutEffect(
      () => () => {
        // After a test, all components go at once.
        if (iphone.duration) dismiss(window);
        else iphone.open = iphone.open.filter((other) => other !== window);
      },
      [window],
    );

    return (
      <ParentContext value={window}>
        <Modal {...props} visible={isRendered} />
      </ParentContext>
    );
  };
