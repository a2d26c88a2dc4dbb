/*
 * Derives from the fetched master plan which tiers the learner has, which are left to buy and
 * which contain the current course. The plain selectors read one member of the state, while those
 * made with `createSelector` name their inputs and receive the results in the same order. Before
 * the plans have loaded, the details are an empty object, so id lists are empty and the flags are
 * false.
 */
import { type Bundle, createSelector } from "@/core/store";
import type { SubscriptionTier } from "../../models/subscriptions";
import type { PlanInView } from "./declarations";

/**
 * One shared object, so that the result keeps its identity while there is no plan to show; frozen
 * because all callers get the same one.
 */
const noPlan: PlanInView = Object.freeze({});

/**
 * A missing list counts as empty, so a plan that hasn't loaded holds nothing.
 */
export const holds = ({ courses, mockTests, testSeries }: PlanInView, productId: number): boolean =>
  [courses, mockTests, testSeries].some((ids) => ids?.includes(productId));

/**
 * Follows the order of `tierIds`, because an object with numeric keys would list the tiers by
 * ascending id. Each id needs an entry in `tiersData`, or callers would destructure undefined.
 */
const tiersOf = ({ tierIds = [], tiersData = {} }: PlanInView): SubscriptionTier[] =>
  tierIds.map((id) => tiersData[id]);

const idsOf = (tiers: SubscriptionTier[]): number[] => tiers.map(({ id }) => id);

export const selectors = {
  selectSubscriptionData: (state) => state.subscriptionData,
  selectSubscriptionDetails: (state) => state.subscriptionData.subscriptionDetails,
  selectSubscriptionFetchStatus: (state) => state.subscriptionData.fetchStatus,
  selectSubscriptionError: (state) => state.subscriptionData.error,
  selectSubscriptionState: (state) => state.subscriptionData.subscriptionState,
  selectSubscriptionTiers: (state) => state.subscriptionData.subscriptionTiers,
  selectSubscriptionTierIds: (state) => state.subscriptionData.subscriptionTierIds,
  selectSelectedSubscriptionPlanId: (state) => state.subscriptionData.selectedSubscriptionPlanId,
  selectCurrentSubscriptionId: (state) => state.subscriptionData.currentSubscriptionId,
  selectCurrentSubscriptionDetails: createSelector(
    "selectSubscriptionDetails",
    "selectCurrentSubscriptionId",
    (details, id) => {
      // Tells "no plan chosen or nothing loaded" (empty) apart from an id that no loaded plan has
      // (undefined, from the next line).
      if (!id || !details.id) return noPlan;
      return details.id === id ? details : details.tiersData?.[id];
    },
  ),
  selectSubscribedTierIds: createSelector("selectSubscriptionDetails", (details) =>
    idsOf(tiersOf(details).filter(({ isUserSubscribed }) => isUserSubscribed)),
  ),
  selectUnSubscribedTierIds: createSelector("selectSubscriptionDetails", (details) => {
    const tiers = tiersOf(details).filter(({ isUserSubscribed }) => !isUserSubscribed);
    // Reverses the popular tiers among themselves: if 5 and 7 are popular and 6 is not, the result
    // is 7, 5, 6. `filter` has made a new array, so the state is not changed.
    const popular = tiers.filter(({ mostPopular }) => mostPopular).reverse();
    return idsOf([...popular, ...tiers.filter(({ mostPopular }) => !mostPopular)]);
  }),
  selectMostPopularPlanId: createSelector(
    "selectSubscriptionDetails",
    (details) => tiersOf(details).find(({ mostPopular }) => mostPopular)?.id ?? 0,
  ),
  selectIsMasterPlanSubscribed: createSelector("selectSubscriptionDetails", ({ isUserSubscribed }) =>
    Boolean(isUserSubscribed),
  ),
  selectIsCurrentCourseAvailableInPurchasedPlans: createSelector(
    "selectSubscriptionDetails",
    "selectSubscribedTierIds",
    "selectCurrentCourseId",
    ({ isUserSubscribed, tiersData = {} }, heldIds, courseId) =>
      heldIds.some((id) => isUserSubscribed || holds(tiersData[id], courseId)),
  ),
  selectPlansContainingCurrentCourse: createSelector(
    "selectSubscriptionDetails",
    "selectCurrentCourseId",
    (details, courseId) => idsOf(tiersOf(details).filter((tier) => holds(tier, courseId))),
  ),
} satisfies Partial<Bundle>;
