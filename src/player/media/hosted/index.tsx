import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectSlideStatus, connectThumbnail, connectWatermark } from "../../gates";
import { YVPlayer } from "./YVPlayer";

/** Films of YouTube and Vimeo. */
export default connectLazyLoader(
  connectSlideStatus(connectPlayerControls(connectThumbnail(connectWatermark(YVPlayer)))),
);
