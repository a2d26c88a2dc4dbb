/*
 * Connects the review form to navigation: ReviewAdapter supplies data, callbacks and helper, which
 * pass through the gate to the selected AddReviews template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ReviewAdapter } from "../reviews/ReviewAdapter";
import { AddReviews } from "./AddReviews";

const AddReviewsScreen = templateSelector("AddReviews", { default: AddReviews });

export default ReviewAdapter<PageProps<"addReview">>(
  navigationGate(({ data, callbacks, helper }) => (
    <AddReviewsScreen data={data} callbacks={callbacks} helper={helper} />
  )),
);
