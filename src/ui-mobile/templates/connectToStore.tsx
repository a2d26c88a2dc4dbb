import { type ComponentType, useLayoutEffect, useMemo, useRef, useState } from "react";
import { CHANGE_STATE, createPlainStore, PlainStoreProvider } from "./plainStore";

/** Whether a change is one for which the whole component is drawn again. */
export type PropsTest<Props> = (previous: Props, next: Props) => boolean;

/**
 * Keeps a large component from being drawn for every change of its props: it gets new ones only when the test says
 * so. Its parts that follow every change read the newest props with `usePlainState`.
 */
export function connectToStore<Props extends object>(
  Inner: ComponentType<Props>,
  doPassTheUpdatedPropsToChildren: PropsTest<Props>,
): ComponentType<Props> {
  return function connectToStoreInner(props: Props) {
    const [store] = useState(() => createPlainStore<Props>({ ...props }));
    const last = useRef({ given: props, passed: props });
    const { given, passed } = last.current;
    const isNew = props !== given;
    const next = isNew && doPassTheUpdatedPropsToChildren(given, props) ? props : passed;
    // What is drawn now already finds the newest props; the rest is told once this drawing stands.
    if (isNew) store.hold(props);
    useLayoutEffect(() => {
      last.current = { given: props, passed: next };
      if (isNew) store.dispatch({ type: CHANGE_STATE, state: props });
    });
    // The same element again costs nothing below.
    const inner = useMemo(() => <Inner {...next} />, [next]);
    return <PlainStoreProvider store={store}>{inner}</PlainStoreProvider>;
  };
}
