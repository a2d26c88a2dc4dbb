export type { Plan } from "./models";
export { PopularBadge } from "./PopularBadge";
export { PriceSelector } from "./PriceSelector";
export { type PricedPlan, PricingCard, useValidity } from "./PricingCard";
export { OtherPricingPlans, PlanDialogs, type PricingPlansProps } from "./PricingPlans";
export { SchoolMenu } from "./SchoolMenu";
export { SubscriptionTopCard } from "./SubscriptionTopCard";
export { usePlanChooser } from "./usePlanChooser";
