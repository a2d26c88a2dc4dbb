/*
 * Reads the store values named in `moreViewNames`, reshapes them with `constructMoreViewData` and
 * passes them to `CourseMoreView` with its callbacks.
 */
import { useStore } from "@/core/store";
import { CourseMoreView, courseWays, useReviewLinks } from "@/product";
import { constructMoreViewData, moreViewNames } from "./moreViewData";

export function MoreTab() {
  const reviewLinks = useReviewLinks();
  const data = constructMoreViewData(useStore(...moreViewNames));
  return <CourseMoreView data={data} callbacks={{ ...courseWays, ...reviewLinks }} />;
}
