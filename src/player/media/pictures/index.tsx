/*
 * Builds the slide that shows a picture in place, with the DRM switch directly around
 * `ImagePlayer` and the watermark outside it.
 */
import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectDrmSwitch, connectMetaCollecter, connectSlideStatus, connectWatermark } from "../../gates";
import { ImagePlayer } from "./ImagePlayer";

export default connectLazyLoader(
  connectSlideStatus(
    connectMetaCollecter(connectPlayerControls(connectWatermark(connectDrmSwitch(ImagePlayer)))),
  ),
);
