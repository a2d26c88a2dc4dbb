/*
 * Converts posts from the state into the entries for banners, the hall of fame and the post types.
 * Each `constructData` copies just the fields that its widget needs and, for the latter two,
 * reduces the fetch status and the current step to an `isLoading` flag. The functions keep no
 * state and don't depend on each other.
 */
import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, hallOfFameBundleStates } from "@/core/constants";
import { postTypesBundleStates } from "../data/constants";
import type { WidgetValues } from "../values";

const { IDLE, IN_PROGRESS, FAILED } = fetchStatus;

/**
 * Each key has its own status, so one group of banners can be loading while another is already
 * there.
 */
export interface PromoEntry {
  data: { id: string; image: string; label: string }[];
  fetchStatus: FetchStatus;
}

/** Banners, by the key under which they were requested. */
export const PromoUtils = {
  // The keys of `promoPosts` are kept. The result type includes `undefined` because a key that
  // hasn't been requested has no entry, so callers must check for it.
  constructData: ({ promoPosts }: Pick<WidgetValues, "promoPosts">) => ({
    promoData: Object.fromEntries(
      Object.entries(promoPosts).map(([key, { data, fetchStatus: status }]) => [
        key,
        {
          data: data.map(({ slug, featuredImage, title }) => ({
            id: slug,
            image: featuredImage ?? "",
            label: title,
          })),
          fetchStatus: status,
        },
      ]),
    ) as Record<string, PromoEntry | undefined>,
  }),
};

type HallOfFameInputs = Pick<
  WidgetValues,
  "hallOfFamePosts" | "hallOfFameFetchStatus" | "hallOfFameState" | "segmentList" | "userSegmentId"
>;

/** In the hall of fame, each post is about a learner. */
export const HallOfFameUtils = {
  // Posts without an id are left out, and the `slug` becomes the id of the entry. `isLoading`
  // looks at the unfiltered list and is only true while that is empty, so posts that are already
  // there stay visible during another request. Unlike for post types, `IDLE` doesn't count as
  // loading.
  constructData: (values: HallOfFameInputs) => ({
    hallOfFameData: values.hallOfFamePosts
      .filter(({ id }) => id)
      .map(({ slug, title, featuredImage }) => ({
        id: slug,
        studentName: title,
        studentRecord: values.segmentList?.[values.userSegmentId ?? 0]?.name ?? "",
        studentProfileImage: featuredImage,
      })),
    isLoading:
      !values.hallOfFamePosts.length &&
      values.hallOfFameState === hallOfFameBundleStates.FETCH_HALL_OF_FAME &&
      values.hallOfFameFetchStatus === IN_PROGRESS,
    fetchStatus: values.hallOfFameFetchStatus,
  }),
};

type PostTypesInputs = Pick<WidgetValues, "postTypes" | "postTypesFetchStatus" | "postTypesState">;

export const PostTypesUtils = {
  // Loading requires an empty list, either before the first request or during the step
  // `FETCH_POST_TYPES`. `hasFailed` ignores the list, so it can be true while older post types are
  // still present.
  constructData: ({ postTypes, postTypesFetchStatus: status, postTypesState: step }: PostTypesInputs) => ({
    postTypesData: postTypes.map(({ id, typeName, contentType, iconName, postTypeImgSrc }) => ({
      id,
      typeName,
      contentType,
      iconName,
      postTypeImgSrc,
    })),
    isQrScannerEnabled: Boolean(getCustomerConfig().IS_QR_SCANNER_ENABLED),
    isLoading:
      !postTypes.length &&
      (status === IDLE || (step === postTypesBundleStates.FETCH_POST_TYPES && status === IN_PROGRESS)),
    hasFailed: status === FAILED,
  }),
};
