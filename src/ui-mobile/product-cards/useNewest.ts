import { useRef, useState } from "react";

// biome-ignore lint/suspicious/noExplicitAny: callbacks of any kind are passed through as they are
type Callback = (...given: any[]) => unknown;
type CallbackName<Props> = {
  [Name in keyof Props]-?: NonNullable<Props[Name]> extends Callback ? Name : never;
}[keyof Props];

/**
 * Callbacks that stay the same functions as long as the view lives, and always call the newest one given. A card
 * that is not drawn again for a new callback still opens what it shows now.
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
