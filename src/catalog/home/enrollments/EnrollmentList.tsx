import { useIllustrations } from "@/assets";
import { useTranslation } from "@/i18n";
import { EmptyComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { useScreenOf, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import type { ScrollEvent } from "@/ui-mobile/top-nav-bar";
import type { HomeProps } from "../HomeFunction";
import { BelowBar, ProductsBody } from "../ProductsBody";
import { PurchasesNotice } from "../PurchasesNotice";

function NothingYet() {
  const { t } = useTranslation("product");
  const { assets } = useTavoroCtx();
  useIllustrations();
  return (
    <EmptyComponent
      title={t("notEnrolledToAnyCourse")}
      message={t("enrollOrPurchaseCourse")}
      svg={assets?.illustrations?.emptyProducts}
      style={useTheme().sx({ marginVertical: 12 })}
    />
  );
}

function SignInFirst({ signIn }: { signIn: () => void }) {
  const { t } = useTranslation("common");
  return (
    <BelowBar>
      <EmptyComponent title={t("signIn")} message={t("signinBack")} action={signIn} />
    </BelowBar>
  );
}

interface EnrollmentListProps {
  onScrollFunction: (event: ScrollEvent) => void;
  /** A banner stands between the bar and the list. */
  isPellumoBannerEnabled: boolean;
}

/** What the learner has. */
export function EnrollmentList({ onScrollFunction, isPellumoBannerEnabled }: EnrollmentListProps) {
  const { header } = useScreenOf("enrollments");
  const { ids, isSignedIn, signIn } = usePlainState(({ data, callbacks }: HomeProps) => ({
    ids: data.coursesData.enrolledCourses,
    isSignedIn: data.userData.sharedIsUserLoggedIn,
    signIn: callbacks.navigateToSignIn,
  }));
  if (!isSignedIn) return <SignInFirst signIn={signIn} />;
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
      header={header?.legacyProductsBanner ? <PurchasesNotice namesMode /> : null}
      empty={<NothingYet />}
    />
  );
}
