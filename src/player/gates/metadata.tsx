import { type ComponentType, useEffect } from "react";
import { type SlideProps, updateBandwidthData } from "../core";

const PATIENCE_MS = 4000;

/** Adds 0 to the bandwidth history once the slide has been open for some seconds. */
export function connectMetaCollecter<Props extends SlideProps>(Player: ComponentType<Props>) {
  function MeasuredSlide(props: Props) {
    useEffect(() => {
      const timer = setTimeout(() => updateBandwidthData(0), PATIENCE_MS);
      return () => clearTimeout(timer);
    }, []);
    return <Player {...props} />;
  }
  return MeasuredSlide;
}
