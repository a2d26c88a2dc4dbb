import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS, navigatorScreens as screens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { getWebViewAddress } from "@/core/webview";
import { isProductEnrolledOrPurchased } from "@/courses";
import { builtKey, t } from "@/i18n";
import { navigate } from "@/navigation";
import { CourseType } from "@/ui-mobile/enums";
import type { OnCoursePress } from "../lists";

/** What the next page calls the way back. Kinds without a name here have no page. */
const backNames: Partial<Record<CourseType, string>> = {
  [CourseType.COURSE]: "course",
  [CourseType.TEST]: "mockTest",
  [CourseType.TEST_SERIES]: "series",
  [CourseType.BUNDLE]: "bundle",
  [CourseType.SUBSCRIPTION_BUNDLE]: "bundle",
  [CourseType.SUBSCRIPTION_TIER_BUNDLE]: "bundle",
  [CourseType.BATCH]: "batch",
  [CourseType.TELEGRAM]: "telegram",
};

const groups: CourseType[] = [
  CourseType.BUNDLE,
  CourseType.SUBSCRIPTION_BUNDLE,
  CourseType.SUBSCRIPTION_TIER_BUNDLE,
  CourseType.BATCH,
];

const sellsOneByOne = () => getCustomerConfig().pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT;

function pageOf(kind: CourseType, isOwned: boolean): string {
  if (kind === CourseType.BATCH) return screens.BATCH_DASHBOARD;
  const opensLessons = kind === CourseType.COURSE && (isOwned || !sellsOneByOne());
  return opensLessons ? screens.LESSON_PLAYER : screens.COURSE_DETAILS;
}

/** Leads from the lists of all products and of categories to one that was pressed. */
export const openListed =
  (store: AppStore): OnCoursePress =>
  (kind, id, isDarkMode) => {
    const backName = backNames[kind];
    if (!backName) return;
    const product = store.selectProductsList()[id];
    const isOwned = Boolean(product && isProductEnrolledOrPurchased(product.enrollmentState));
    const courseSeo = product?.courseSeoTitle;
    const navigationId = Date.now();
    if (kind === CourseType.TELEGRAM && isOwned) {
      const page = `${getCustomerConfig().WEB_URL}/learn/${courseSeo}`;
      const uri = getWebViewAddress(page, "", store.selectSignedInLearner(), isDarkMode);
      return navigate(screens.DEEPLINK_WEB, { uri, navigationId });
    }
    const isGroup = groups.includes(kind);
    const ids = { courseId: isGroup ? 0 : id, bundleId: isGroup ? id : 0 };
    navigate(pageOf(kind, isOwned), { ...ids, courseSeo, navigationId, backName: t(builtKey(backName)) });
  };
