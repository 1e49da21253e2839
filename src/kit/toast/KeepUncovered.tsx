import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useId, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';

/** Distances from the bottom of the window. */
export type Place = { top: number; bottom: number };

/** Without a place, the control is gone. */
export type ReportPlace = (id: string, place?: Place) => void;

/** Set while a toast shows at the bottom. */
export const ReportPlaceContext = createContext<ReportPlace | undefined>(undefined);

/** Put this inside a control: a toast that would cover the control then shows above it. */
export function KeepUncovered() {
  const report = useContext(ReportPlaceContext);
  return report ? <Probe report={report} /> : null;
}

function Probe({ report }: { report: ReportPlace }) {
  const id = useId();
  const view = useRef<ViewInstance>(null);
  const windowHeight = useWindowDimensions().height;
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    view.current?.measureInWindow((_x, y, _width, height) => {
      if (isCurrent) report(id, { top: windowHeight - y, bottom: windowHeight - y - height });
    });
    return () => {
      isCurrent = false;
      report(id);
    };
  }, [id, isFocused, report, windowHeight]);
  return <View ref={view} collapsable={false} style={styles.probe} />;
}

/** Unlike `useIsFocused`, this also works outside a navigator. */
function useIsScreenFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const removers = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => removers.forEach((remove) => remove?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

const styles = StyleSheet.create({
  probe: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
