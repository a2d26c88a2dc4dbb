import { fetchStatus } from "@/core/constants";
import type { Course, CourseDetails } from "../../../models/product";
import type { AccessWay, Ownership } from "../../../models/ways";
import { bestWay, isHeld } from "../../../status/ways";

const { SUCCESS, IN_PROGRESS, FAILED } = fetchStatus;

type List = StoreSelectors["selectProducts"];

/** The learner's access to a product and to each bundle that contains it, according to the product list. */
const listedWays = ({ courseId, bundles }: CourseDetails, listed: List["courses"]): AccessWay[] =>
  [courseId, ...bundles.map(({ id }) => id)].map((id) => ({
    bundleId: id === courseId ? 0 : id,
    standing: listed[id] && {
      enrollmentState: listed[id].enrollmentState,
      studentCourseExpiryDate: listed[id].courseEpiryTime,
    },
  }));

/** Returns `details` with the learner's access replaced by the best access that any source reports. */
export function withBestWay(
  details: CourseDetails,
  ways: readonly AccessWay[] = [],
  listed: List["courses"],
) {
  const own: AccessWay = { bundleId: details.accessBundleId, standing: details };
  const way = bestWay([own, ...listedWays(details, listed), ...ways]);
  if (way === own || !way.standing) return details;
  const { enrollmentState, studentCourseExpiryDate = null } = way.standing;
  return { ...details, enrollmentState, studentCourseExpiryDate, accessBundleId: way.bundleId };
}

/**
 * Returns whether the learner has full access to a product. `product` already contains the learner's best
 * access, either to the product itself or through a bundle. `asked` contains the status of the requests for
 * the product.
 */
export function ownershipOf(product: CourseDetails, asked: Course, list: List): Ownership {
  if (isHeld({ bundleId: 0, standing: product })) return "yes";
  const { fetchStatus: status, courseAccessFetchStatus: accessStatus, ways } = asked;
  if (status === FAILED) return "unknown";
  if (product.isDirtyData) return "awaited";
  if (ways || !product.bundles.length) return "no";
  const isListed = list.fetchStatus === SUCCESS && product.bundles.every(({ id }) => list.courses[id]);
  if (isListed && !list.isDirtyData) return "no";
  return accessStatus === FAILED && list.fetchStatus !== IN_PROGRESS ? "unknown" : "awaited";
}
