export { ContentDripping } from "./ContentDripping";
export { LessonLocked } from "./LessonLocked";
export { LivePlayer } from "./LivePlayer";
export { PanelBody, PanelLine } from "./PanelBody";
export { PlayerBasicError } from "./PlayerBasicError";
export { PurchaseOverlay } from "./PurchaseOverlay";
