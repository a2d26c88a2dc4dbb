import { getCustomerConfig } from "@/core/config-state";
import { urls } from "@/core/constants";

const MONTHS = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
const ENDINGS: Record<number, string> = { 1: "st", 2: "nd", 3: "rd" };

const ordinal = (day: number) =>
  `${day}${(day < 11 || day > 13) && ENDINGS[day % 10] ? ENDINGS[day % 10] : "th"}`;
const twoDigits = (count: number) => String(count).padStart(2, "0");

/**
 * Returns the URL to which a learner's report is uploaded. The URL contains the date, the school and the learner, so
 * that support staff can find the report.
 */
export function reportAddress(userId: unknown, now = new Date()): string {
  const day = [now.getFullYear(), MONTHS[now.getMonth()], ordinal(now.getDate())].join("_");
  const time = [now.getHours() % 12 || 12, now.getMinutes(), now.getSeconds()].map(twoDigits).join("_");
  const school = getCustomerConfig().SCHOOL_ID;
  // The ticket may come from a link, so its user id can be any value.
  const user = Number(userId) || 0;
  const name = `school_${school}_user_${user}_${time}_${now.getMilliseconds()}.txt`;
  return `${urls.ISSUE_REPORTS_URL}/Issues/${day}/${name}`;
}
