export type { Plan, PlanChooser } from "./models";
export { PopularBadge } from "./PopularBadge";
export { PriceSelector } from "./PriceSelector";
export { type PricedPlan, PricingCard, useValidity } from "./PricingCard";
export { OtherPricingPlans, PlanDialogs, type PricingPlansProps } from "./PricingPlans";
export { SchoolMenu, type SchoolMenuProps } from "./SchoolMenu";
export { SubscriptionTopCard, type SubscriptionTopCardProps } from "./SubscriptionTopCard";
export { usePlanChooser } from "./usePlanChooser";
