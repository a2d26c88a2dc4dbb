import { type ComponentType, useEffect } from "react";
import { type SlideProps, updateBandwidthData } from "../core";

const PATIENCE_MS = 4000;

/**
 * Adds an entry to the bandwidth history if the learner stays on the slide for some seconds. The entry has a bandwidth
 * of 0, because nothing is measured on this slide.
 */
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
