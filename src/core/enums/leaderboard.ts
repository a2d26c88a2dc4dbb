import { buildValues } from "@/platform/build";
import type { Lookup } from "./table";

const imageFolder = `${buildValues.CDN_BASE_URL ?? ""}/tavoro-user-assets/image_icons/`;

/** Medals of the first three ranks. */
export const rankHolderNumberTextToIconMapping: Lookup<number, string> = Object.freeze({
  1: `${imageFolder}Gold.svg`,
  2: `${imageFolder}Silver.svg`,
  3: `${imageFolder}Bronze.svg`,
});
/** Picture that is shown instead of a locked leaderboard. */
export const lockedScreenImageUrl = `${imageFolder}Leaderboard.svg`;

/** Card backgrounds of the first three ranks. */
export const gradientColors: Lookup<number, string> = Object.freeze({
  1: "linear-gradient(to bottom, rgba(244, 158, 0, 0.72), rgba(255, 182, 40, 0.6) 35%, rgba(255, 182, 40, 0.4) 65%, rgba(255, 182, 40, 0.5))",
  2: "linear-gradient(to bottom, rgba(70, 92, 108, 0.8), rgba(126, 145, 162, 0.6) 35%, rgba(126, 145, 162, 0.4) 65%, rgba(126, 145, 162, 0.5))",
  3: "linear-gradient(to bottom, rgba(175, 95, 54, 0.72), rgba(211, 149, 107, 0.6) 35%, rgba(211, 149, 107, 0.4) 65%, rgba(211, 149, 107, 0.5))",
});
/** Background of the leaderboard's top area. */
export const darkModeGradientColors =
  "linear-gradient(to bottom, rgba(255, 200, 29, 0.3), rgba(88, 83, 66, 1), rgba(16, 19, 36, 1))";
export const lightModeGradientColors =
  "linear-gradient(to bottom, rgba(255, 230, 160, 1), rgba(255, 249, 228, 1), rgba(255, 255, 255, 1))";

export const leaderboardFilterType = Object.freeze({
  OVERALL_LEADERBOARD: "overallLeaderboard",
  WEEKLY_LEADERBOARD: "weeklyLeaderboard",
} as const);

/** The leaderboard's tabs, in their order. */
export const TABS = Object.freeze([
  { id: 1, text: "All-Time", name: "all-time" },
  { id: 2, text: "THIS-WEEK", name: "weekly" },
] as const);

/** Minimum number of entries for which the overall leaderboard is unlocked. */
export const minimumOverallNumberForLeaderboardUnLock = 5;
export const NO_OF_USERS_IN_TOP_LAYOUT = 3;
