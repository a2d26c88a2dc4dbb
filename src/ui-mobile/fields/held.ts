import {
  type Ref,
  type RefObject,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";

/** What every field that keeps its own value offers to its form. */
export interface ValueHandle<Value, Given = Value> {
  getValue(): Value;
  setValue(value: Given): void;
  removeAll(): void;
}

/** A field's own value: drawn from state, and answered from a reference, so that what was just set is read at once. */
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

/** Runs `apply` at the start and whenever the caller's default is another one, before the form reads the field. */
export function useDefault(value: unknown, apply: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another default counts
  useLayoutEffect(apply, [value]);
}

/** The caller's default; when there is none any more, as for a moment after a sign-out, still the one before. */
export function useLastGiven<Value>(value: Value): Value {
  const last = useRef(value);
  if (value) last.current = value;
  return last.current;
}

/** The inputs of the last drawing, for operations that are called between drawings. */
export function useLatest<Inputs>(inputs: Inputs): { readonly current: Inputs } {
  const latest = useRef(inputs);
  latest.current = inputs;
  return latest;
}

/** Hands out the control's own operations with the field's laid over them; gives the reference for the control. */
export function useFieldHandle<Control extends object, Own extends object>(
  ref: Ref<Control & Own> | undefined,
  own: (control: RefObject<Control | null>) => Own,
): RefObject<Control | null> {
  const control = useRef<Control>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the operations read what is current when they are called
  useImperativeHandle(ref, () => ({ ...(control.current as Control), ...own(control) }), []);
  return control;
}
