export { connectTavoroLiveStatus } from "./liveStatus";
export { connectMetaCollecter } from "./metadata";
export { connectDrmSwitch, type ReadySlideProps } from "./playAddress";
export { connectPreparation } from "./preparation";
export { connectSlideStatus } from "./slideStatus";
export { connectOverlayPlayerControls, type FramedSlideProps } from "./standaloneFrame";
export { connectThumbnail } from "./thumbnail";
export { useFileAddress } from "./useFileAddress";
export { connectWatermark } from "./watermark";
