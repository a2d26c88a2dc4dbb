import { getCustomerConfig } from "@/core/config";
import { OS } from "@/core/constants";
import type { ApiResult } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { API_URLS } from "../../constants";
import { getEnrollmentState } from "../../conversion/access";
import type { AccessAnswer } from "../../conversion/answers";
import type { AccessWay } from "../../models/ways";
import { isHeld } from "../../status/ways";

/**
 * Asks the school's server about the learner's access to a product: once for each bundle that contains the product, and
 * once without a bundle. The response without a bundle covers all bundles but doesn't tell which bundle gives access.
 * The response without a bundle is the last entry of the result, because `bestWay` prefers earlier entries. If one
 * response reports full access, failures of the other requests are ignored.
 */
export async function fetchWays(
  { httpApi, store }: ActionContext,
  courseId: number,
  isContentPreview?: boolean,
): Promise<ApiResult<AccessWay[]>> {
  const { bundles = [] } = store.selectAllCoursesDetails()[courseId]?.courseDetails ?? {};
  const ask = async (bundleId: number) => {
    const url = `${API_URLS.COURSE_DETAILS_AND_ACCESS_API}access_data/${courseId}`;
    const { response, ...result } = await httpApi.get<AccessAnswer>(url, {
      school_id: getCustomerConfig().SCHOOL_ID,
      device_type: OS,
      ...(isContentPreview !== undefined && { content_player: isContentPreview }),
      ...(bundleId && { bundle_id: bundleId }),
    });
    const standing = {
      enrollmentState: getEnrollmentState(response),
      studentCourseExpiryDate: response.end_date ?? null,
    };
    return { ...result, way: { bundleId, standing } };
  };
  const ended = await Promise.allSettled([...bundles.map(({ id }) => id), 0].map(ask));
  const told = ended.flatMap((one) => (one.status === "fulfilled" ? one.value : []));
  const ways = told.map(({ way }) => way);
  const refused = ended.find((one) => one.status === "rejected");
  if (refused && !ways.some(isHeld)) throw refused.reason;
  return {
    response: ways,
    isStandIn: told.some(({ isStandIn }) => isStandIn),
    isOutdated: told.some(({ isOutdated }) => isOutdated),
  };
}
