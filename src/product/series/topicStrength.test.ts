/*
 * Checks the limits of the topic rating, the chart data that is built from it, and the format of
 * durations. The helpers `topic` and `sections` build only the fields that the chart code reads.
 */
import type { Sections } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { Colors } from "@/ui-mobile/legacy";
import {
  convertSeconds,
  getChartDataAndTopicsSWOT,
  getColorBasedOnStrength,
  getTopicStrength,
  getTopicStrengthTitle,
} from "./topicStrength";

beforeAll(loadPageTexts);

// The limits themselves count as good: 1 and 50 pass, while 0.99 and 49.99 don't. `NaN` gives an
// empty title and the fallback colour.
test.each([
  [1, 50, "Strength", "correctColor"],
  [1, 49.99, "Threats", "amberColor"],
  [0.99, 50, "Opportunity", "opportunity"],
  [0, 0, "Weakness", "incorrectColor"],
  [Number.NaN, 50, "", "primaryColor"],
] as const)("a speed of %s and an accuracy of %s are rated as: %s", (speed, accuracy, title, color) => {
  const strength = getTopicStrength(speed, accuracy);
  expect([getTopicStrengthTitle(strength), getColorBasedOnStrength(strength)]).toEqual([
    title,
    Colors[color],
  ]);
});

/**
 * One completed test of three gives the 33.33 expected as `z`.
 */
const topic = (speed: number, accuracy: number, totalTestEvaluated = 1) => ({
  sectionTitle: `${speed}/${accuracy}`,
  testSeriesAnalytics: {
    speed,
    accuracy,
    totalTestEvaluated,
    totalTestCount: 3,
    totalTestCompleted: 1,
    avgPercent: 40,
  },
});
/**
 * The position of a topic is its id, which is why the ratings below name 0 and 3.
 */
const sections = (...topics: object[]) =>
  ({ sectionIds: topics.map((_, index) => index), sectionDetails: topics }) as unknown as Sections;

test("the chart only shows topics with results, and speeds above the maximum of its axis are shown at the maximum", () => {
  const { chartData, topicsSWOT, maxSpeed } = getChartDataAndTopicsSWOT(
    sections(topic(3.1, 80), topic(0, 0, 0), { testSeriesAnalytics: null }, topic(0.5, 20)),
  );
  expect(chartData).toEqual([
    { x: 80, y: 2.5, z: 33.33, name: "3.1/80", score: 40, color: Colors.correctColor },
    { x: 20, y: 0.5, z: 33.33, name: "0.5/20", score: 40, color: Colors.incorrectColor },
  ]);
  expect(topicsSWOT).toEqual({ strong: [0], weak: [3], opportunity: [], threats: [] });
  // Based on the real speed, not the capped one: 3.1 is rounded up to 4.
  expect(maxSpeed).toBe(4);
  expect(getChartDataAndTopicsSWOT(sections(topic(0, 0, 0)))).toMatchObject({ chartData: [], maxSpeed: 0 });
});

// Remaining seconds are dropped, so 3725 gives 1 hour and 2 minutes. Text that isn't a number
// counts as 0.
test.each([
  [3725, "01h 02min"],
  ["3600", "01h "],
  [120, " 02min"],
  [59, "~1min"],
  ["soon", "~1min"],
  [40 * 3600, "40h "],
])("%s seconds are formatted as %j", (seconds, text) => {
  expect(convertSeconds(seconds)).toBe(text);
});
