import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectSlideStatus, connectThumbnail } from "../../gates";

/** Slide of an article or a package. It shows a picture and a button that opens the content on a separate screen. */
export default connectLazyLoader(connectSlideStatus(connectPlayerControls(connectThumbnail())));
