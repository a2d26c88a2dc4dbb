export { EnrollmentButton } from "./EnrollmentButton";
export type { PurchaseData } from "./models";
export { PurchaseActionBar } from "./PurchaseActionBar";
export { PurchaseSection, type PurchaseSectionProps } from "./PurchaseSection";
export { SalesSegmentTabs } from "./SalesSegmentTabs";
