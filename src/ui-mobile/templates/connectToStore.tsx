import {
  type ComponentType,
  type FunctionComponent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { CHANGE_STATE, createPlainStore, drawingOf, PlainStoreProvider } from "./plainStore";

/** Whether a change is one for which the whole component is drawn again. */
export type PropsTest<Props> = (previous: Props, next: Props) => boolean;

/**
 * Keeps a large component from being drawn for every change of its props: it gets new ones only when the test says
 * so. Its parts that follow every change read the newest props with `usePlainState`.
 */
export function connectToStore<Props extends object>(
  Inner: ComponentType<Props>,
  doPassTheUpdatedPropsToChildren: PropsTest<Props>,
): FunctionComponent<Props> {
  return function connectToStoreInner(props: Props) {
    const [store] = useState(() => createPlainStore<Props>({ ...props }));
    // What the last drawing on the screen was given, and what it passed on.
    const shown = useRef({ given: props, passed: props });
    const { given, passed } = shown.current;
    const isNew = props !== given;
    const next = isNew && doPassTheUpdatedPropsToChildren(given, props) ? props : passed;
    // What is drawn anew already finds the newest props; the rest is told once this drawing is on the screen.
    const drawing = useMemo(() => drawingOf(store, next), [store, next]);
    useLayoutEffect(() => {
      const isNews = shown.current.given !== props;
      shown.current = { given: props, passed: next };
      drawing.show();
      if (isNews && next === props) store.hold(props);
      else if (isNews) store.dispatch({ type: CHANGE_STATE, state: props });
    });
    // The same element again costs nothing below.
    const inner = useMemo(() => <Inner {...next} />, [next]);
    return <PlainStoreProvider store={drawing.seen}>{inner}</PlainStoreProvider>;
  };
}
