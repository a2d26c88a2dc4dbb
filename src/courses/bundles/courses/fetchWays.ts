import { getCustomerConfig } from "@/core/config";
import { fetchStatus, OS } from "@/core/constants";
import { type ApiError, type ApiResult, isOutage, waitForRoom } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { API_URLS } from "../../constants";
import { checkIsCourseExpired, getEnrollmentState } from "../../conversion/access";
import type { AccessAnswer } from "../../conversion/answers";
import type { AccessWay } from "../../models/ways";
import { isHeld } from "../../status/ways";
import { usableAnswer } from "./usableAnswer";

const wayOf = (bundleId: number, answer: AccessAnswer): AccessWay => ({
  bundleId,
  standing: { enrollmentState: getEnrollmentState(answer), studentCourseExpiryDate: answer.end_date ?? null },
});

/**
 * Asks the school's server about the learner's access to a product. The request without a bundle covers all bundles but
 * doesn't tell which bundle gives access. Without full access, each bundle that isn't in the product list is then asked
 * about, until one gives full access. The response without a bundle is the last entry of the result, because `bestWay`
 * prefers earlier entries.
 */
export async function fetchWays(
  { httpApi, store }: ActionContext,
  courseId: number,
  isContentPreview?: boolean,
): Promise<ApiResult<AccessWay[]>> {
  const { bundles = [], studentCourseExpiryDate } =
    store.selectAllCoursesDetails()[courseId]?.courseDetails ?? {};
  const canServe = (one: AccessAnswer) =>
    isHeld(wayOf(0, one)) || !checkIsCourseExpired(one.end_date ?? studentCourseExpiryDate);
  const told: ApiResult<AccessWay>[] = [];
  let refusal: ApiError | undefined;
  const ask = async (bundleId: number) => {
    const url = `${API_URLS.COURSE_DETAILS_AND_ACCESS_API}access_data/${courseId}`;
    const asked = httpApi.get<AccessAnswer>(url, {
      school_id: getCustomerConfig().SCHOOL_ID,
      device_type: OS,
      ...(isContentPreview !== undefined && { content_player: isContentPreview }),
      ...(bundleId && { bundle_id: bundleId }),
    });
    // Only the request without a bundle waits for the newer response, which covers all bundles.
    const { response, ...result } = await (bundleId ? asked : usableAnswer(asked, canServe));
    told.unshift({ ...result, response: wayOf(bundleId, response) });
  };
  for (const bundleId of [0, ...bundles.map(({ id }) => id)]) {
    const isListed = () => Boolean(store.selectProductsList()[bundleId]);
    if (bundleId && !isListed()) await waitForRoom();
    // The product list may have arrived in the meantime.
    if (isListed()) continue;
    await ask(bundleId).catch((reason: ApiError) => {
      if (isOutage(reason.error)) throw reason;
      refusal = reason;
    });
    if (told[0] && isHeld(told[0].response)) break;
  }
  // The response without a bundle doesn't name the bundle that gives access, but the product list does. Pages without
  // products don't fetch this list.
  const list = store.selectProducts();
  if (bundles.length && list.fetchStatus === fetchStatus.IDLE && !list.lastFetchTime)
    void store.doFetchProducts(store.selectSharedIsUserLoggedIn(), store.selectProductsSegmentId(), true);
  const ways = told.map(({ response }) => response);
  if (refusal && !ways.some(isHeld)) throw refusal;
  return {
    response: ways,
    isOutdated: told.some(({ isOutdated }) => isOutdated),
  };
}
