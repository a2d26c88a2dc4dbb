import { isSoldInApp } from "@/catalog";
import { CourseType } from "@/core/enums";
import { isWebPlatformBasedApp, timeAtSchool, toDate } from "@/core/utils";
import type { SubscriptionPlanDetails, SubscriptionTier } from "../../models/subscriptions";
import type { ListedProduct, PlanAnswer, PricedPlans, StoreEntry, TierAnswer } from "./answers";

/**
 * Plans that are sold in the App Store. `entries` contains the App Store's product ids by plan id, and
 * `details` contains the App Store's data by product id.
 */
export interface StoreOffers {
  entries: Record<number, StoreEntry>;
  details: Record<string, object>;
}

const idsOf = (listed: ListedProduct[], kind: number) =>
  listed.filter(({ course_type }) => course_type === kind).map(({ id }) => id);

const productsOf = (listed: ListedProduct[]) => ({
  courses: idsOf(listed, CourseType.COURSE),
  mockTests: idsOf(listed, CourseType.TEST),
  testSeries: idsOf(listed, CourseType.TEST_SERIES),
});

/**
 * A plan stays valid for one day after its end date. If the date is invalid, the plan counts neither as subscribed nor
 * as expired.
 */
function accessUntil(date: string | null | undefined, now = timeAtSchool()) {
  if (!date) return { isUserSubscribed: false, isUserExpired: false };
  const limit = toDate(date);
  limit.setDate(limit.getDate() + 1);
  return { isUserSubscribed: now < limit.getTime(), isUserExpired: now > limit.getTime() };
}

const headOf = (answer: PlanAnswer) => ({
  id: answer.id,
  title: answer.title,
  description: answer.description,
  courseType: answer.course_type,
  imageUrl: answer.image_url,
  isReviewsEnabled: Boolean(answer.is_reviews_enabled),
  seoDescription: answer.seo_description ?? "",
  seoPageTitle: answer.seo_page_title ?? "",
  seoTitle: answer.seo_title,
  shortDescription: answer.short_description,
  endDate: answer.end_date ?? null,
});

const toTier = (answer: TierAnswer): SubscriptionTier => ({
  ...headOf(answer),
  ...productsOf(answer.courses ?? []),
  ...accessUntil(answer.end_or_expiry_date),
  mostPopular: Boolean(answer.most_popular),
  expiryDate: answer.end_or_expiry_date,
});

/** If the school sells through the phone's app store, tiers that the store doesn't offer are left out. */
function setTiersData(tiers: TierAnswer[], { entries, details }: StoreOffers) {
  const isSoldInStore = isSoldInApp() && !isWebPlatformBasedApp;
  const offered = tiers.filter(({ id }) => !isSoldInStore || details[entries[id]?.product_id ?? ""]);
  return {
    tierIds: offered.map(({ id }) => id),
    tiersData: Object.fromEntries(offered.map((tier) => [tier.id, toTier(tier)])),
  };
}

export function toSubscription(plans: PricedPlans, offers: StoreOffers): SubscriptionPlanDetails {
  const { subscription, subscription_courses: listed, amount_details } = plans;
  const { exam_date: expiryDate, bought_on } = subscription.user_course_detail?.[0] ?? {};
  const { isUserSubscribed, isUserExpired } = accessUntil(expiryDate);
  return {
    ...headOf(subscription),
    ...(listed?.length && productsOf(listed)),
    ...setTiersData(plans.tiers, offers),
    isFaqEnabled: Number(subscription.no_of_faqs) > 0,
    isUserSubscribed: isUserSubscribed && Boolean(bought_on),
    isUserExpired,
    expiryDate,
    tierDiscount: amount_details?.invoice_data?.tier_discount ?? 0,
  };
}
