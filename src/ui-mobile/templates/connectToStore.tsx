import {
  type ComponentType,
  type FunctionComponent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { CHANGE_STATE, createPlainStore, drawingOf, PlainStoreProvider } from "./plainStore";

/** Whether new props make the whole component render again. */
export type PropsTest<Props> = (previous: Props, next: Props) => boolean;

/**
 * Keeps a large component from rendering after every change of its props: it only gets new props if the test allows it.
 * Components inside it can read the latest props with `usePlainState`.
 */
export function connectToStore<Props extends object>(
  Inner: ComponentType<Props>,
  doPassTheUpdatedPropsToChildren: PropsTest<Props>,
): FunctionComponent<Props> {
  return function connectToStoreInner(props: Props) {
    const [store] = useState(() => createPlainStore<Props>({ ...props }));
    // The props that the component had in the last committed render, and the props that it passed on.
    const shown = useRef({ given: props, passed: props });
    const { given, passed } = shown.current;
    const isNew = props !== given;
    const next = isNew && doPassTheUpdatedPropsToChildren(given, props) ? props : passed;
    // Components that render now already read the latest props. All others are notified after this render is committed.
    const drawing = useMemo(() => drawingOf(store, next), [store, next]);
    useLayoutEffect(() => {
      const isNews = shown.current.given !== props;
      shown.current = { given: props, passed: next };
      drawing.show();
      if (isNews && next === props) store.hold(props);
      else if (isNews) store.dispatch({ type: CHANGE_STATE, state: props });
    });
    // React doesn't render the same element again.
    const inner = useMemo(() => <Inner {...next} />, [next]);
    return <PlainStoreProvider store={drawing.seen}>{inner}</PlainStoreProvider>;
  };
}
