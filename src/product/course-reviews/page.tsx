/*
 * Joins the review page's parts: `ReviewAdapter` wraps the gated component, which hands its
 * `data`, `callbacks` and `helper` to the selected template, by default `CourseReview`.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ReviewAdapter } from "../reviews/ReviewAdapter";
import { CourseReview } from "./CourseReview";

const CourseReviewScreen = templateSelector("CourseReview", { default: CourseReview });

export default ReviewAdapter<PageProps<"courseReview">>(
  navigationGate(({ data, callbacks, helper }) => (
    <CourseReviewScreen data={data} callbacks={callbacks} helper={helper} />
  )),
);
