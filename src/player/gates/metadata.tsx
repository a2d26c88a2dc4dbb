import { type ComponentType, useEffect } from "react";
import { type SlideProps, updateBandwidthData } from "../core";

const PATIENCE_MS = 4000;

/** For slides that don't measure the bandwidth: records 0 in the bandwidth history after some seconds. */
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
