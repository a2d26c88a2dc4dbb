import { useRef } from "react";
import { slideZoomed, usePlayerStore, useSlideState } from "../../core";

const DOUBLE_TAP_SCALE = 1.5;
const ENLARGED_FROM = 1.2;
const NATURAL = { from: 0.9, to: 1.1 };

/**
 * A double tap enlarges the picture and hides the controls. Pinching the picture back to its normal size shows the
 * controls again.
 */
export function useZoom(slideId: number) {
  const { dispatch } = usePlayerStore();
  const isZoomed = useSlideState(slideId, (_, slider) => slider.slide_zoomed);
  const wasEnlarged = useRef(false);
  const onScale = (scale: number) => {
    const isNatural = scale >= NATURAL.from && scale <= NATURAL.to;
    if (isNatural && wasEnlarged.current) {
      wasEnlarged.current = false;
      dispatch(slideZoomed(false));
    } else if (scale > ENLARGED_FROM) wasEnlarged.current = true;
  };
  return { scale: isZoomed ? DOUBLE_TAP_SCALE : 1, onScale };
}
