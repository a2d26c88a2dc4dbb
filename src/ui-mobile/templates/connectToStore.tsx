import {
  type ComponentType,
  type FunctionComponent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { CHANGE_STATE, createPlainStore, drawingOf, PlainStoreProvider } from "./plainStore";

/** Returns whether the whole component must render again for new props. */
export type PropsTest<Props> = (previous: Props, next: Props) => boolean;

/**
 * Prevents a large component from rendering after every change of its props. `Inner` only gets new props if
 * `doPassTheUpdatedPropsToChildren` returns true for them. Components inside `Inner` can read the latest props with
 * `usePlainState`.
 */
export function connectToStore<Props extends object>(
  Inner: ComponentType<Props>,
  doPassTheUpdatedPropsToChildren: PropsTest<Props>,
): FunctionComponent<Props> {
  return function connectToStoreInner(props: Props) {
    const [store] = useState(() => createPlainStore<Props>({ ...props }));
    // `given` are the props of the last committed render, and `passed` are the props that `Inner` got in that render.
    const shown = useRef({ given: props, passed: props });
    const { given, passed } = shown.current;
    const isNew = props !== given;
    const next = isNew && doPassTheUpdatedPropsToChildren(given, props) ? props : passed;
    // If `Inner` gets new props, all readers of the store render together with it. If not, the store notifies
    // them after this render is committed, and only readers whose values have changed render again.
    const drawing = useMemo(() => drawingOf(store, next), [store, next]);
    useLayoutEffect(() => {
      const isNews = shown.current.given !== props;
      shown.current = { given: props, passed: next };
      drawing.show();
      if (isNews && next === props) store.hold(props);
      else if (isNews) store.dispatch({ type: CHANGE_STATE, state: props });
    });
    // React skips `Inner` if its element is the same object as in the previous render.
    const inner = useMemo(() => <Inner {...next} />, [next]);
    return <PlainStoreProvider store={drawing.seen}>{inner}</PlainStoreProvider>;
  };
}
