export { EnrollmentButton, type EnrollmentButtonProps } from "./EnrollmentButton";
export type { PurchaseCallbacks, PurchaseData, PurchaseMode } from "./models";
export { PurchaseActionBar } from "./PurchaseActionBar";
export { PurchaseSection, type PurchaseSectionProps } from "./PurchaseSection";
export { SalesSegmentTabs } from "./SalesSegmentTabs";
