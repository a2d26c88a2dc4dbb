import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectSlideStatus, connectThumbnail } from "../../gates";

/** Shows a picture, and a button that opens an article or a learning package on a separate screen. */
export default connectLazyLoader(connectSlideStatus(connectPlayerControls(connectThumbnail())));
