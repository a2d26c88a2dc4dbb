import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectSlideStatus, connectThumbnail, connectWatermark } from "../../gates";
import { YVPlayer } from "./YVPlayer";

/** Player for YouTube and Vimeo videos. */
export default connectLazyLoader(
  connectSlideStatus(connectPlayerControls(connectThumbnail(connectWatermark(YVPlayer)))),
);
