import {
  type Ref,
  type RefObject,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";

/** Handle through which a form reads and changes the value of a field. */
export interface ValueHandle<Value, Given = Value> {
  getValue(): Value;
  setValue(value: Given): void;
  removeAll(): void;
}

/**
 * Stores the value of a field, both in the state and in a ref. Through the ref, a form can read a new value before the
 * next render.
 */
export function useHeld<Value>(first: Value) {
  const [value, setValue] = useState(first);
  const latest = useRef(first);
  const get = useCallback(() => latest.current, []);
  const set = useCallback((next: Value) => {
    latest.current = next;
    setValue(next);
  }, []);
  return { value, get, set };
}

/**
 * Calls `apply` on mount and whenever the default value changes. This is a layout effect, so that the effects
 * of the form already read the new value.
 */
export function useDefault(value: unknown, apply: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: `apply` must run only when the default value changes
  useLayoutEffect(apply, [value]);
}

/**
 * Returns `value`. While it is empty, for example for a moment after signing out, returns the last value that
 * wasn't empty.
 */
export function useLastGiven<Value>(value: Value): Value {
  const last = useRef(value);
  if (value) last.current = value;
  return last.current;
}

/** Returns a ref to the inputs of the last render, for callbacks that run between renders. */
export function useLatest<Inputs>(inputs: Inputs): { readonly current: Inputs } {
  const latest = useRef(inputs);
  latest.current = inputs;
  return latest;
}

/**
 * Exposes the handle of the inner control through `ref`, extended by the field's own methods. Returns the ref for the
 * inner control.
 */
export function useFieldHandle<Control extends object, Own extends object>(
  ref: Ref<Control & Own> | undefined,
  own: (control: RefObject<Control | null>) => Own,
): RefObject<Control | null> {
  const control = useRef<Control>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the methods read the current values when they are called
  useImperativeHandle(ref, () => ({ ...(control.current as Control), ...own(control) }), []);
  return control;
}
