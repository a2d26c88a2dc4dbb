import type { Ref } from "react";
import { type LayoutChangeEvent, View, type ViewProps } from "react-native";

interface MeasuredRowProps extends ViewProps {
  index: number;
  ref?: Ref<View>;
}

/** What the list says when it is told the size of a row that it no longer has. */
const GONE = /^index out of bounds/;

/**
 * A row of a recycling list. Its size is told a moment after it was drawn; where the list has become shorter since,
 * the list throws, which would end the app.
 */
export function MeasuredRow({ index: _, onLayout, ...rest }: MeasuredRowProps) {
  const tellSize = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch (error) {
      if (!(error instanceof Error && GONE.test(error.message))) throw error;
    }
  };
  return <View {...rest} onLayout={tellSize} />;
}
