import type { ReactNode } from "react";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { CourseType } from "@/ui-mobile/enums";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { kindInView } from "./kindInView";
import type { ProductViewProps } from "./model";
import { PageFrame } from "./PageFrame";
import { ProductDashboardScreen, ProductSalesScreen } from "./ProductDashboardScreen";
import { ProductLoader } from "./ProductLoader";

const { FAILED, SUCCESS } = fetchStatus;

/** The first request that failed, in the order in which they build on each other. */
function useFailure({ data, callbacks }: ProductViewProps): ReactNode {
  const { t } = useTranslation("common");
  const { errorData } = data;
  const { onHandleRefresh, onHandleCourseAccessErrRefresh, onHandleEnrollmentErrRefresh } =
    callbacks.errorCallbacks;
  if (data.seoToIdFetchStatus === FAILED)
    return <ErrorComponent errorBody={errorData.seoToIdFetchError?.errorMessage} />;
  if (data.bundleFetchStatus === FAILED)
    return <ErrorComponent errorBody={errorData.bundleError?.errorMessage} refresh={onHandleRefresh} />;
  if (data.courseFetchStatus === FAILED)
    return <ErrorComponent errorBody={errorData.courseError?.errorMessage} refresh={onHandleRefresh} />;
  if (data.courseAccessDataFetchStatus === FAILED)
    return (
      <ErrorComponent
        errorBody={errorData.courseError?.errorMessage}
        refresh={onHandleCourseAccessErrRefresh}
      />
    );
  if (data.enrollmentFetchStatus === FAILED)
    return (
      <ErrorComponent
        errorBody={errorData.enrollmentError?.errorMessage}
        refresh={onHandleEnrollmentErrRefresh}
        buttonLabel={t("goBack")}
      />
    );
  return null;
}

function isDashboardDue({ courseAccessData, courseType, isOTPMode }: ProductViewProps["data"]): boolean {
  if (courseType === CourseType.TELEGRAM) return false;
  return !isOTPMode || courseAccessData.isCourseEnrolled || courseAccessData.isCoursePurchased;
}

function Product(props: ProductViewProps) {
  const { courseDetails, bundleDetails } = props.data.courseData;
  if (!courseDetails && !bundleDetails) return <Loading size="medium" status="primary" />;
  if (kindInView(props) === CourseType.BUNDLE && !bundleDetails)
    return <ErrorComponent refresh={props.callbacks.errorCallbacks.onHandleRefresh} />;
  return isDashboardDue(props.data) ? (
    <ProductDashboardScreen {...props} />
  ) : (
    <ProductSalesScreen {...props} />
  );
}

/** The screen of one product: its dashboard for those who have it, else the page that offers it. */
export function ProductTemplate({
  data,
  callbacks,
  helper,
}: ProductViewProps & { templateVariant?: string }) {
  useBackKey(callbacks.goBack);
  const failure = useFailure({ data, callbacks, helper });
  const isLoaded = data.bundleFetchStatus === SUCCESS || data.courseFetchStatus === SUCCESS;
  const inFrame = (children: ReactNode) => (
    <PageFrame title={data.backText} onBack={callbacks.goBack}>
      {children}
    </PageFrame>
  );
  if (failure) return inFrame(failure);
  if (!isLoaded) return inFrame(<ProductLoader />);
  return <Product data={data} callbacks={callbacks} helper={helper} />;
}
