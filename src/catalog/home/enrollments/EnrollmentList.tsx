/*
 * Shows the learner's own products, or a request to sign in. The selected category is kept as
 * local state: the widgets in the header change it, ownedIds turns it into id lists, and
 * ProductsBody draws these lists or an error or loading state.
 */
import { useMemo, useState } from "react";
import { fetchStatus, SCHOOL_PRICING_MODELS } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { useScreenOf, useTheme } from "@/ui-mobile/theme";
import type { ScrollEvent } from "@/ui-mobile/top-nav-bar";
import type { HomeProps } from "../HomeFunction";
import { BelowBar, ProductsBody } from "../ProductsBody";
import { ScreenHeader } from "../ScreenHeader";
import { type ChosenCategory, ownedIds } from "./ownedIds";

function NothingYet() {
  const { t } = useTranslation("product");
  return (
    <EmptyComponent
      title={t("notEnrolledToAnyCourse")}
      message={t("enrollOrPurchaseCourse")}
      svg="emptyProducts"
      style={useTheme().sx({ marginVertical: 12 })}
    />
  );
}

/**
 * Takes the place of the whole list, including its spacer, so it needs BelowBar to keep clear of
 * the navigation bar.
 */
function SignInFirst({ signIn }: { signIn: () => void }) {
  const { t } = useTranslation("common");
  return (
    <BelowBar>
      <EmptyComponent title={t("signIn")} message={t("signinBack")} action={signIn} />
    </BelowBar>
  );
}

interface EnrollmentListProps {
  /**
   * Gets the list's scroll events, so that the parent can pass them to its navigation bar.
   */
  onScrollFunction: (event: ScrollEvent) => void;
  /** Whether there is a banner between the navigation bar and the list. */
  isPellumoBannerEnabled: boolean;
}

/** The products that the learner has, filtered by category. */
export function EnrollmentList({ onScrollFunction, isPellumoBannerEnabled }: EnrollmentListProps) {
  const { header } = useScreenOf("enrollments");
  // Undefined means that no category is selected and that the learner's products are all shown.
  const [category, choose] = useState<ChosenCategory>();
  const { isSignedIn, signIn, isAwaited, ...sources } = usePlainState(({ data, callbacks }: HomeProps) => ({
    enrolledCourses: data.coursesData.enrolledCourses,
    courses: data.coursesData.courses,
    allProductIds: data.coursesData.allProductIds,
    isSignedIn: data.userData.sharedIsUserLoggedIn,
    signIn: callbacks.navigateToSignIn,
    // In schools that sell subscriptions, purchases are shown on a page of their own. This list then stays
    // empty, so it shows no loading state.
    isAwaited:
      data.customerConfigData.pricing_model !== SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE &&
      (data.productFetchStatus === fetchStatus.IDLE || data.productFetchStatus === fetchStatus.IN_PROGRESS),
  }));
  const { enrolledCourses, courses, allProductIds } = sources;
  // The rest object sources is new at each render, so the memo depends on its three fields
  // instead. With sources itself as a dependency, the ids would be computed every time.
  const ids = useMemo(
    () => ownedIds(category, { enrolledCourses, courses, allProductIds }),
    [category, enrolledCourses, courses, allProductIds],
  );
  // Pressing the selected category again clears the filter.
  const toggle = (pressed: { item?: ChosenCategory }) =>
    choose((last) => (pressed.item?.id === last?.id ? undefined : pressed.item));
  // This return has to stay below the hooks, because React needs them to run in the same order at
  // each render. It comes before ProductsBody, so visitors see neither its loading state nor its
  // error.
  if (!isSignedIn) return <SignInFirst signIn={signIn} />;
  // ProductsBody shows its own loading state only while no product is known. If the catalogue is
  // known but the learner's lists are still empty, the empty element decides: a spinner while
  // products are awaited, otherwise the message that there is nothing yet.
  return (
    <ProductsBody
      screen="enrollments"
      isBelowBar={isPellumoBannerEnabled}
      lists={{
        enrolledCourseIds: ids.courseIds,
        enrolledMockTestIds: ids.mockTestIds,
        enrolledTestSeriesIds: ids.testSeriesIds,
        enrolledBundleIds: ids.bundleIds,
        enrolledBatchIds: ids.batchIds,
        enrolledTelegramIds: ids.telegramIds,
      }}
      onScroll={onScrollFunction}
      header={
        <ScreenHeader isHome header={header} onUIStateChange={toggle} currentCategoryId={category?.id} />
      }
      empty={isAwaited ? <Loading size="small" status="primary" /> : <NothingYet />}
    />
  );
}
