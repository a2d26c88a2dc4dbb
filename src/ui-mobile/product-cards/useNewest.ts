import { useRef, useState } from "react";

// biome-ignore lint/suspicious/noExplicitAny: callbacks of any type are passed on unchanged
type Callback = (...given: any[]) => unknown;
type CallbackName<Props> = {
  [Name in keyof Props]-?: NonNullable<Props[Name]> extends Callback ? Name : never;
}[keyof Props];

/**
 * Returns callbacks whose identity never changes, but which always call the latest callbacks from the props. A memoised
 * card can therefore ignore new callbacks, and still calls the current ones.
 */
export function useNewest<Props extends object, Name extends CallbackName<Props>>(
  props: Props,
  ...names: Name[]
): Pick<Props, Name> {
  const latest = useRef(props);
  latest.current = props;
  const [steady] = useState(() =>
    names.map(
      (name) =>
        (...given: unknown[]) =>
          (latest.current[name] as Callback | undefined)?.(...given),
    ),
  );
  const given = names.map((name, place) => [name, props[name] && steady[place]]);
  return Object.fromEntries(given) as Pick<Props, Name>;
}
