import type { ViewProps } from "react-native";

export interface KeyPress {
  readonly nativeEvent: { readonly key: string };
  preventDefault(): void;
}

/** Calls `handle` for each key press inside a view. If `handle` returns true, the key's default action is prevented. */
export const onKeys = (handle: (key: string) => boolean): ViewProps =>
  ({
    onKeyDown: (event: KeyPress) => {
      if (handle(event.nativeEvent.key)) event.preventDefault();
    },
  }) as ViewProps;
