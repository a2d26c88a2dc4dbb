/*
 * Sets up the school review page: inside the adapter and the navigation gate, the template picks
 * the screen, and `SchoolReview` is the default.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ReviewAdapter } from "../reviews/ReviewAdapter";
import { SchoolReview } from "./SchoolReview";

const SchoolReviewsScreen = templateSelector("SchoolReviews", { default: SchoolReview });

export default ReviewAdapter<PageProps<"schoolReview">>(
  navigationGate(({ data, callbacks, helper }) => (
    <SchoolReviewsScreen data={data} callbacks={callbacks} helper={helper} />
  )),
);
