/*
 * Supplies the shared request settings and the fetch states from which the bundles build their
 * records for a product's lists.
 */
import type { Operation, RequestFailure } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import type { ActionContext } from "@/core/store";

/** The common part of the requests for a product's authors and for its FAQ. */
export const listOf = <Entry>({ httpApi }: ActionContext, url: string, courseId: number) =>
  ({
    key: courseId,
    place: courseId,
    audience: "everyone",
    isFollowed: true,
    isRepeatedOnline: true,
    request: () => httpApi.get<Entry[]>(url, { course_id: courseId }),
  }) satisfies Partial<Operation<Entry[]>>;

export const listStates = {
  fetching: { fetchStatus: fetchStatus.IN_PROGRESS },
  failed: (error: RequestFailure) => ({ fetchStatus: fetchStatus.FAILED, error }),
  // A function, because each success needs its own time: `isFetchDue` measures the age of the data
  // from `lastFetchTime`.
  fetched: () => ({ fetchStatus: fetchStatus.SUCCESS, error: null, lastFetchTime: Date.now() }),
};
