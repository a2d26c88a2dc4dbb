import { firstWords } from "./firstWords";

/** Texts about subscription plans. */
export const enSubscription = {
  goPremium: "Go Premium",
  allPlans: "All Plans",
  subscriptionPlans: "Subscription Plans",
  popularPlan: "Popular Plan",
  changePlan: "Change Plan",
  subscribeMessage: "Please Subscribe to use this feature",
  subscribe: "Subscribe",
  subscribed: "Subscribed",
  renewSubscription: "Renew Subscription",
  subscriptions: firstWords.subscription.subscriptions,
  viewMore: "View More",
  premiumPlans: "Premium Plans",
  otherPremiumPlans: "Other Premium Plans",
  selectSubscriptionDuration: "Select Subscription Duration",
  myPlans: "My Plans",
  upgrade: "Upgrade",
  originalPrice: "Original Price",
  tierDiscount: "Tier Discount",
  amountPayable: "Amount Payable",
  courseNotAvailableInPlan: "The selected course is not available in this plan.",
  buyThisCourseOnly: "Buy this course only",
  aboutThisPlan: "About This Plan",
  expiredPlan: "This plan has expired",
  changeSubscription: "Change Subscription",
} as const;
