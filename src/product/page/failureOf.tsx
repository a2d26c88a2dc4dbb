import type { ReactNode } from "react";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { ErrorComponent } from "@/ui-mobile/states";
import type { ProductViewProps } from "./model";

const { FAILED } = fetchStatus;

/**
 * Shows the first failed request for a product, with a button for a retry. Later requests depend on earlier ones,
 * so their failures aren't shown.
 */
export function failureOf({ data, callbacks }: Pick<ProductViewProps, "data" | "callbacks">): ReactNode {
  const { seoToIdFetchError, bundleError, courseError } = data.errorData;
  const { onHandleRefresh, onHandleCourseAccessErrRefresh } = callbacks.errorCallbacks;
  if (data.seoToIdFetchStatus === FAILED)
    return (
      <ErrorComponent errorBody={seoToIdFetchError?.errorMessage} refresh={retryOf(seoToIdFetchError)} />
    );
  if (data.bundleFetchStatus === FAILED)
    return <ErrorComponent errorBody={bundleError?.errorMessage} refresh={onHandleRefresh} />;
  if (data.courseFetchStatus === FAILED)
    return <ErrorComponent errorBody={courseError?.errorMessage} refresh={onHandleRefresh} />;
  if (data.courseAccessData.ownership === "unknown")
    return <ErrorComponent errorBody={courseError?.errorMessage} refresh={onHandleCourseAccessErrRefresh} />;
  return null;
}
