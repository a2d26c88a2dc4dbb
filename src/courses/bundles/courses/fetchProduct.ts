import { send } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { appConfigApiActions, OS, paymentType, SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { ApiError, ApiResult } from "@/core/http";
import { crashReporter, describeError, KvoLogger } from "@/core/log";
import { getInAppPurchaseData } from "@/core/purchases";
import type { ActionContext } from "@/core/store";
import { device } from "@/platform/device";
import { API_URLS, coursesActions as actions, pricingActions } from "../../constants";
import {
  checkIsCourseExpired,
  getUserActivationType,
  setSubscriptionAccessDetails,
} from "../../conversion/access";
import type { ProductAnswer } from "../../conversion/answers";
import { withTimeOfToday } from "../../conversion/timeOfToday";
import type { SubscriptionAccessDetails } from "../../models/productFacts";
import { readPlayTime } from "../../watch-time/persistence";
import { usableAnswer } from "./usableAnswer";

type Purchases = Awaited<ReturnType<typeof getInAppPurchaseData>>;

interface Fetched {
  product: ProductAnswer;
  /** Id of the subscription that `planOf` finds for the product, or 0 if the product was opened in a bundle. */
  accessBundleId: number;
  subscription?: SubscriptionAccessDetails;
  /** Products of the phone's app store, by their ids in the app store. */
  purchases: Purchases;
}

/**
 * Returns what the request for a product depends on, such as the bundle in which the product was opened. If the product
 * is a bundle itself, the request contains no surrounding bundle, and subscriptions aren't fetched.
 */
function circumstancesOf({ store }: ActionContext, productId: number) {
  const isInView = productId === store.selectCurrentCourseId();
  const isBundle = !isInView && productId === store.selectCurrentBundleId();
  return {
    bundleId: isInView ? store.selectCurrentParamsBundleId() : 0,
    isSubscriber: !isBundle && store.selectSharedIsUserLoggedIn(),
    segmentId: store.selectUserSegmentId(),
    prevScreen: isBundle ? store.selectNavigationPrevScreen() : undefined,
  };
}
type Circumstances = ReturnType<typeof circumstancesOf>;

/**
 * Fetches the learner's subscriptions for a product. If the request fails, the product is shown as to a learner without
 * subscriptions.
 */
async function fetchSubscription(
  context: ActionContext,
  productId: number,
  circumstances: Circumstances,
): Promise<SubscriptionAccessDetails | undefined> {
  const { isSubscriber, segmentId } = circumstances;
  const { SCHOOL_ID, pricing_model } = getCustomerConfig();
  if (!isSubscriber || pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT) return undefined;
  const params = { school_id: SCHOOL_ID, ...(segmentId && { segment_id: segmentId }) };
  try {
    const { response } = await context.httpApi.get(
      `${API_URLS.SUBSCRIPTION_ACCESS_API}/${productId}`,
      params,
    );
    return setSubscriptionAccessDetails(response);
  } catch (reason) {
    if ((reason as Partial<ApiError>).twinEnded) throw reason;
    KvoLogger.error("courses", "fetchSubscription", `subs access error ${describeError(reason)}`);
    return undefined;
  }
}

/**
 * The id of the subscription or tier that the learner bought for the product, or else of the subscription that contains
 * the product. Returns 0 if there is no such subscription, or if the learner bought the product by itself.
 */
function planOf(subscription?: SubscriptionAccessDetails): number {
  if (!subscription || subscription.isIndividualPurchased) return 0;
  return subscription.purchasedIds[0] ?? subscription.subscriptionId;
}

function queryFor(bundleId: number) {
  const { SCHOOL_ID, PAYMENT_TYPE, curriculum_enabled } = getCustomerConfig();
  const isSoldInApp = Number.parseInt(String(PAYMENT_TYPE), 10) === paymentType.IN_APP_PAYMENT;
  return {
    is_from_classroom: true,
    school_id: SCHOOL_ID,
    device_type: OS,
    is_id: true,
    ...(isSoldInApp && { is_in_app: true }),
    ...(bundleId && { bundle_id: bundleId }),
    ...(curriculum_enabled && { curriculums: true }),
  };
}

/**
 * Fetches the product's price from the phone's app store if the product is sold there. If this request fails, the
 * product is still shown.
 */
async function getInAppPurchaseDetails({ in_app_purchases }: ProductAnswer): Promise<Purchases> {
  const id = in_app_purchases?.product_id;
  return id && device.isIos ? getInAppPurchaseData([id]).catch(() => ({})) : {};
}

/**
 * Whether a product contains the lesson that the learner wants to open, and the learner's access hasn't ended. If
 * bundles contain the product, `fetchWays` checks the access.
 */
function canOpen({ getState }: ActionContext, { id, lessons, bundles, end_date }: ProductAnswer): boolean {
  const { lessonId } = getState().courses.currentAccesingLessons[id] ?? {};
  if (!bundles?.length && checkIsCourseExpired(end_date)) return false;
  return !lessonId || Boolean(lessons?.some((one) => one.id === lessonId));
}

async function request(
  context: ActionContext,
  productId: number,
  circumstances: Circumstances,
): Promise<ApiResult<Fetched>> {
  try {
    const subscription = await fetchSubscription(context, productId, circumstances);
    const { bundleId } = circumstances;
    const planId = bundleId ? 0 : planOf(subscription);
    const query = queryFor(bundleId || planId);
    const url = `${API_URLS.COURSE_DETAILS_AND_ACCESS_API}${productId}`;
    const asked = context.httpApi.get<ProductAnswer>(url, query);
    const answer = await usableAnswer(asked, (product) => canOpen(context, product));
    const { isOutdated } = answer;
    const told = withTimeOfToday(answer);
    const purchases = await getInAppPurchaseDetails(told);
    return { response: { product: told, accessBundleId: planId, subscription, purchases }, isOutdated };
  } catch (reason) {
    if (!(reason as Partial<ApiError>).twinEnded) crashReporter.notify(reason);
    throw reason;
  }
}

/** Fetches a product, then dispatches its prices and whether the learner is a trial user or a paid user. */
export async function fetchProduct(context: ActionContext, courseId: number): Promise<void> {
  const { dispatch, store } = context;
  const circumstances = circumstancesOf(context, courseId);
  const { bundleId, isSubscriber, segmentId, prevScreen } = circumstances;
  let taken: Fetched | null = null;
  const failure = await send(context, {
    start: { type: actions.COURSE_FETCH, payload: { courseId } },
    place: courseId,
    key: [bundleId, isSubscriber, segmentId],
    request: () => request(context, courseId, circumstances),
    succeed: (fetched) => {
      taken = fetched;
      return {
        type: actions.COURSE_FETCH_SUCCESS,
        response: fetched.product,
        courseId,
        isBundledCourse: Boolean(bundleId),
        accessBundleId: fetched.accessBundleId,
        currentScreen: store.selectNavigationCurrentScreen(),
        ctData: readPlayTime(courseId, store.selectSharedUserId()) ?? {},
        subscriptionAccessDetails: fetched.subscription,
        navigationPrevScreen: prevScreen,
        currentCourseCompletionStats: store.selectCurrentCourseCompletionStats(),
      };
    },
    fail: (error) => ({ type: actions.COURSE_FETCH_FAILED, courseId, error }),
  });
  // If an equal fetch was already pending, that fetch dispatches the two actions below.
  if (failure || !taken) return;
  const { product, purchases } = taken as Fetched;
  dispatch({ type: pricingActions.UPDATE_PRICING_MODEL, response: product, InAppPurchaseData: purchases });
  const data = getUserActivationType(product);
  dispatch({ type: appConfigApiActions.UPDATE_USER_ACTIVATION_TYPE, data });
}
