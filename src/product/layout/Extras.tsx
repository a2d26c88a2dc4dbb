/*
 * Chooses which closing sections a product page gets and maps the page's data to their props. Each
 * section depends on its own flag in `product`, while its contents and loading state come from
 * `view.data`. Nothing is fetched here: the sections only reflect the statuses that the page
 * passes in.
 */
import { fetchStatus } from "@/core/constants";
import type { CourseDetails } from "@/courses";
import { Faq, ProductAuthors, ProductReviews } from "@/ui-mobile/product-page";
import type { ProductViewProps } from "../page/model";

interface ExtrasProps {
  view: ProductViewProps;
  product: CourseDetails;
  /**
   * True for small headings in capital letters. The authors are then left out, because the page shows them elsewhere.
   */
  isSmall?: boolean;
}

const { IN_PROGRESS, FAILED } = fetchStatus;
/**
 * `as const` keeps the literal type "uppercase", which a text style needs instead of a plain
 * string. The style is only spread into the props if `isSmall` is set, so the section's own
 * defaults apply otherwise.
 */
const smallTitle = { textTransform: "uppercase" } as const;

/** Authors, reviews and FAQs of a product. Sections that the school has disabled are left out. */
export function Extras({ view, product, isSmall }: ExtrasProps) {
  const { data, callbacks, helper } = view;
  // Missing reviews count as "failed or empty". While the first reviews are loading,
  // `ProductReviews` can therefore get both this flag and the in-progress flag as true.
  const { courseReviewData: reviews, reviewDataFetchStatus: status } = data;
  const { onHandleAddReview, onEditReview } = callbacks.moreViewCallbacks;
  return (
    <>
      {!isSmall && product.isShowAuthorsEnabled && (
        <ProductAuthors
          authorData={data.authorData}
          isAuthorDetailsfetchInProgress={data.authorDataFetchStatus === IN_PROGRESS}
          isAuthorDetailsFetchFailed={data.authorDataFetchStatus === FAILED}
          getProfileImage={helper.getProfileImage}
        />
      )}
      {product.isReviewsEnabled && (
        <ProductReviews
          courseData={product}
          rating={product.courseRating}
          courseReviewData={reviews}
          isCoursePurchased={data.courseAccessData.isCoursePurchased}
          isCourseReviewDataFetchInProgress={status === IN_PROGRESS}
          isCourseReviewFetchFailedOrEmptyData={!reviews || status === FAILED}
          goToCourseReview={callbacks.goToCourseReview}
          onHandleAddReview={onHandleAddReview}
          onEditReview={onEditReview}
          decodeServerData={helper.decodeServerData}
          StripHTML={helper.StripHTML}
          {...(isSmall && { titleCategory: "label" as const, titleStyle: smallTitle })}
        />
      )}
      {product.isFaqEnabled && (
        <Faq
          currentFaqData={data.currentFaqData}
          faqDataFetchStatus={data.faqDataFetchStatus}
          {...(isSmall && { titleCategory: "label" as const })}
        />
      )}
    </>
  );
}
