import { connectPlayerControls } from "../../controls";
import { connectLazyLoader } from "../../core";
import { connectMetaCollecter, connectSlideStatus, connectThumbnail } from "../../gates";

/** Slide of a document. It shows a picture and a button that opens the document on a separate screen. */
const PdfSlide = connectLazyLoader(
  connectSlideStatus(connectMetaCollecter(connectPlayerControls(connectThumbnail()))),
);
export default PdfSlide;
