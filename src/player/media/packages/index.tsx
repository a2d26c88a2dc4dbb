import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectSlideStatus, connectThumbnail } from "../../gates";

/** An article or a package in the lesson: a picture, and the button that opens it. */
export default connectLazyLoader(connectSlideStatus(connectPlayerControls(connectThumbnail())));
