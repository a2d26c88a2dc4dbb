/*
 * Gathers the functions that product screens use for figures, dates and lists into one object,
 * `productPageHelper`. Many entries are passed on from shared modules or from the list helpers
 * under another name. The functions written here compute test averages, completion, live status
 * and expiry texts from the data they are given; the ones that depend on the time read the clock
 * at each call.
 */
import { calculateCourseCompletion, isCourseExpired, totalCompletedLessonExcludedHidden } from "@/catalog";
import { MockTestStatus } from "@/core/enums";
import {
  decodeServerData,
  formatDate,
  getDisplayTimeInMinSec,
  getLocalisedCurrency,
  getProfileImage,
  StripHTML,
  secondsToHHMMSS,
  secondsToHours,
  timeAtSchool,
  toDate,
} from "@/core/utils";
import {
  checkIsExpired,
  findTestStatus,
  getOverallValidity,
  type MockTests,
  type Sections,
  validityCheck,
} from "@/courses";
import { I18n } from "@/i18n";
import { validityText } from "../features/validity";
import { linksIn, membersOf, rowsOf, taggedGroups, taggedLessons } from "./helperLists";
import type { ProductPageHelper } from "./model";
import { isHandedIn } from "./testRow";

/**
 * Rounds by way of whole hundredths: 58.333 becomes 5833.3, then 5833, then 58.33.
 */
const twoDecimals = (value: number) => Math.round(value * 100) / 100;

/**
 * Averages only first attempts that are handed in and no longer under evaluation. Without any, the
 * result is "NA", which also avoids a division by zero. The number becomes a string without
 * trailing zeros, so 12.5 gives "12.5".
 */
function calculateAvgPercent({ mockTestIds, mockTestDetails }: MockTests): string {
  const counted = mockTestIds
    .map((id) => mockTestDetails[id])
    .filter((test) => test && !test.firstAttemptIsUnderEvaluation && isHandedIn(test.firstSubmittedStatus));
  if (!counted.length) return "NA";
  const sum = counted.reduce((total, { firstAttemptPercent }) => total + firstAttemptPercent, 0);
  return String(twoDecimals(sum / counted.length));
}

/**
 * Adds up the analytics of the sections. A section without details or analytics adds nothing, so
 * the sums start from 0 even for an empty list.
 */
function getTestCountData({ sectionIds, sectionDetails }: Sections) {
  const figures = sectionIds.flatMap((id) => sectionDetails[id]?.testSeriesAnalytics ?? []);
  return {
    totalTestCount: figures.reduce((sum, { totalTestCount }) => sum + totalTestCount, 0),
    completedTestCount: figures.reduce((sum, { totalTestCompleted }) => sum + totalTestCompleted, 0),
  };
}

/** Returns "coming soon", or "live" between the start and the end of a product. Both dates are optional. */
const testStatus: ProductPageHelper["testStatus"] = ({ courseStatus, courseStartDate, courseEndDate }) => {
  // This status is decided before the dates are looked at, so a product can be "coming soon" even
  // with an end date in the past.
  if (courseStatus === MockTestStatus.COMINGSOON) return I18n.t("common:comingSoon");
  const now = timeAtSchool();
  // A missing date leaves its condition falsy and so sets no limit. The start itself is already
  // live, while the end itself is already over.
  const isBefore = courseStartDate && now < toDate(courseStartDate).getTime();
  const isOver = courseEndDate && now >= toDate(courseEndDate).getTime();
  return isBefore || isOver ? "" : I18n.t("common:live");
};

function getExpiryTimeDetails(date: string | Date): string {
  // Moves the given date to the end of its day, so that the last day still counts as valid
  // whatever time the date carries.
  const isOver = timeAtSchool() > toDate(date).setHours(23, 59, 59, 0);
  return `${isOver ? "Expired" : "Expires On"} ${formatDate(date, "MMM D, YYYY")}`;
}

export const productPageHelper: ProductPageHelper = {
  secondsToHours,
  secondsToHHMMSS,
  getDisplayTimeInMinSec,
  checkIsExpired,
  validityCheck,
  getOverallValidity,
  getProfileImage,
  StripHTML,
  decodeServerData,
  isCourseExpired,
  calculateCourseCompletion,
  totalCompletedLessonExcludedHidden,
  findTestStatus,
  calculateAvgPercent,
  getTestCountData,
  // One completed test out of three gives 33.33. A product without tests gives 0, where the
  // division would give NaN.
  getTestCompletionPercentage(sections) {
    const { totalTestCount, completedTestCount } = getTestCountData(sections);
    return totalTestCount ? twoDecimals((completedTestCount / totalTestCount) * 100) : 0;
  },
  getproductSummariesToRender: membersOf,
  getTaggedLessons: taggedLessons,
  getSectionalListofAllLesson: taggedGroups,
  getRendererData: rowsOf,
  doCheckForLinksInDescription: linksIn,
  getExpiryTimeDetails,
  getLocalisedCurrency,
  testStatus,
  // Without a date there is no text at all, rather than one about an invalid date.
  expiersOn: (date) => (date ? validityText(date, I18n.t) : undefined),
  getDateTime: (date) => ({
    date: formatDate(date, "MMMM Do YYYY"),
    time: formatDate(date, "hh:mm:ss a"),
  }),
};
