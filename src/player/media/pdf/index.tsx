import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectMetaCollecter, connectSlideStatus, connectThumbnail } from "../../gates";

/** A document in the lesson: a picture, and the button that opens it. */
const PdfSlide = connectLazyLoader(
  connectSlideStatus(connectMetaCollecter(connectPlayerControls(connectThumbnail()))),
);
export default PdfSlide;
