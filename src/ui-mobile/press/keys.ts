import type { ViewProps } from "react-native";

export interface KeyPress {
  readonly nativeEvent: { readonly key: string };
  preventDefault(): void;
}

/** Hands key presses inside a view to `handle`; true says that the key did its work here. */
export const onKeys = (handle: (key: string) => boolean): ViewProps =>
  ({
    onKeyDown: (event: KeyPress) => {
      if (handle(event.nativeEvent.key)) event.preventDefault();
    },
  }) as ViewProps;
