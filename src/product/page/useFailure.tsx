/*
 * Turns the fetch statuses of a product page into at most one error screen, or null if no request
 * has failed. The checks run from the product's id to the enrolment, so an early failure hides
 * those that follow from it.
 */
import type { ReactNode } from "react";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { ErrorComponent } from "@/ui-mobile/states";
import type { ProductViewProps } from "./model";

const { FAILED } = fetchStatus;

/** The first request for a product that failed, in the order in which they build on each other, and the way on. */
export function useFailure({ data, callbacks }: Pick<ProductViewProps, "data" | "callbacks">): ReactNode {
  const { t } = useTranslation("common");
  const { seoToIdFetchError, bundleError, courseError, enrollmentError } = data.errorData;
  const { onHandleRefresh, onHandleCourseAccessErrRefresh, onHandleEnrollmentErrRefresh } =
    callbacks.errorCallbacks;
  // This error offers no refresh, unlike the ones below.
  if (data.seoToIdFetchStatus === FAILED)
    return <ErrorComponent errorBody={seoToIdFetchError?.errorMessage} />;
  if (data.bundleFetchStatus === FAILED)
    return <ErrorComponent errorBody={bundleError?.errorMessage} refresh={onHandleRefresh} />;
  if (data.courseFetchStatus === FAILED)
    return <ErrorComponent errorBody={courseError?.errorMessage} refresh={onHandleRefresh} />;
  // Shows the text of `courseError`, but repeats the request through a callback of its own.
  if (data.courseAccessDataFetchStatus === FAILED)
    return <ErrorComponent errorBody={courseError?.errorMessage} refresh={onHandleCourseAccessErrRefresh} />;
  if (data.enrollmentFetchStatus === FAILED)
    return (
      <ErrorComponent
        errorBody={enrollmentError?.errorMessage}
        refresh={onHandleEnrollmentErrRefresh}
        buttonLabel={t("goBack")}
      />
    );
  return null;
}
