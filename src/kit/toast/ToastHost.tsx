import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useId,
  useState,
} from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useValue } from '@/platform/observable';
import { rem } from '@/theme';

import { type Place, type ReportPlace, ReportPlaceContext } from './KeepUncovered';
import { createToastService, type Toast, type ToastService } from './toastService';
import { type RenderToast, ToastStack } from './ToastStack';
import { ToastTimer } from './ToastTimer';

/** Of a toast with two lines. */
const TOAST_HEIGHT = rem(11);

const ToastContext = createContext<ToastService | null>(null);

/** Shows and hides toasts, from any component below the host. */
export function useToast(): Pick<ToastService, 'show' | 'hide'> {
  const service = useContext(ToastContext);
  if (!service) throw new Error('There is no toast host above this component');
  return service;
}

type Surfaces = {
  shown: Toast[];
  renderStacks: (toasts: Toast[], onlyEdge?: Toast['placement']) => ReactNode;
  /** The windows that cover the host, topmost last. */
  windows: string[];
  setWindows: Dispatch<SetStateAction<string[]>>;
};
const SurfaceContext = createContext<Surfaces | null>(null);

type Props = {
  children: ReactNode;
  /** Distance of the upper toasts from the top of the screen. */
  offsetTop: number;
  renderToast: RenderToast;
};

/** Renders toasts above its children. */
export function ToastHost({ children, offsetTop, renderToast }: Props) {
  const [service] = useState(createToastService);
  const [windows, setWindows] = useState<string[]>([]);
  const shown = useValue(service.shown);
  const insets = useSafeAreaInsets();
  // Just above the tab bar, which is this high.
  const aboveTabs = rem(5) + Math.max(insets.bottom, rem(1.5));
  const [buttons, setButtons] = useState<(Place & { id: string })[]>([]);
  const [reportPlace] = useState(
    (): ReportPlace => (id, place) =>
      setButtons((all) => all.filter((other) => other.id !== id).concat(place ? { ...place, id } : [])),
  );
  const covered = buttons.filter(({ bottom }) => bottom < aboveTabs + TOAST_HEIGHT);
  const offsetBottom = Math.max(aboveTabs, ...covered.map(({ top }) => top + rem(0.5)));
  const showsAtBottom = shown.some(({ placement }) => placement !== 'top');

  const renderStacks: Surfaces['renderStacks'] = (toasts, onlyEdge) =>
    (['top', 'bottom'] as const).map((edge) => (
      <ToastStack
        key={edge}
        edge={edge}
        offsets={{ top: offsetTop, bottom: offsetBottom }}
        toasts={toasts.filter(({ placement = 'bottom' }) => (onlyEdge ?? placement) === edge)}
        hide={service.hide}
        renderToast={renderToast}
      />
    ));
  return (
    <ToastContext value={service}>
      <SurfaceContext value={{ shown, renderStacks, windows, setWindows }}>
        <ReportPlaceContext value={showsAtBottom ? reportPlace : undefined}>{children}</ReportPlaceContext>
      </SurfaceContext>
      {windows.length === 0 && renderStacks(shown)}
      {shown.map((toast) => (
        <ToastTimer key={toast.id} toast={toast} hide={service.hide} />
      ))}
    </ToastContext>
  );
}

/**
 * For a window that covers the host, such as a modal's: while it is the topmost, the toasts show there, at `edge` if
 * given. Sticky toasts from before it opened would cover its content, so they wait until it closes. With `isHidden` no
 * toast is rendered; they are still announced, and their timers run.
 */
export function ToastsInWindow({ edge, isHidden }: { edge?: Toast['placement']; isHidden?: boolean }) {
  const surfaces = useContext(SurfaceContext);
  const [waiting] = useState(() => surfaces?.shown.filter(({ duration }) => duration === 0) ?? []);
  const setWindows = surfaces?.setWindows;
  const id = useId();
  useEffect(() => {
    setWindows?.((windows) => [...windows, id]);
    return () => setWindows?.((windows) => windows.filter((other) => other !== id));
  }, [id, setWindows]);
  if (isHidden || surfaces?.windows.at(-1) !== id) return null;
  return surfaces.renderStacks(
    surfaces.shown.filter((toast) => !waiting.includes(toast)),
    edge,
  );
}
