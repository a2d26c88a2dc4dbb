import type { RefObject } from "react";
import { type LayoutChangeEvent, View, type ViewProps } from "react-native";
import { useRowOrder } from "@/platform/row-order";

interface MeasuredRowProps extends ViewProps {
  index: number;
  ref: RefObject<View | null>;
}

/** The list's error message when it gets the size of a row that no longer exists. */
const GONE = /^index out of bounds/;

/**
 * A row of a list that recycles its rows. The row reports its size to the list a moment after it was rendered. If the
 * list has become shorter in the meantime, the list throws an error, which is caught here because it would crash the
 * app.
 */
export function MeasuredRow({ index, onLayout, ...rest }: MeasuredRowProps) {
  useRowOrder(rest.ref, index);
  const reportSize = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch (error) {
      if (!(error instanceof Error && GONE.test(error.message))) throw error;
    }
  };
  return <View {...rest} onLayout={reportSize} />;
}
