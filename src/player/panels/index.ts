export { ContentDripping, type ContentDrippingProps } from "./ContentDripping";
export { LessonLocked } from "./LessonLocked";
export { LivePlayer, type LivePlayerProps } from "./LivePlayer";
export { PanelBody, PanelLine } from "./PanelBody";
export { PanelFrame } from "./PanelFrame";
export { PlayerBasicError } from "./PlayerBasicError";
export { PurchaseOverlay, type PurchaseOverlayProps } from "./PurchaseOverlay";
