/*
 * Checks two rules of the alerts data: which product an alert's lesson opens in, and that broken
 * alert data doesn't affect other alerts. The first test runs a table of products through
 * `getAlertNavParams`, the second passes a mixed list to `setAlertsData`.
 */
import { getAlertNavParams, setAlertsData } from "./alerts";

/**
 * Both dates are one day away from the current time, so the expiry cases hold whenever the tests
 * run.
 */
const yesterday = new Date(Date.now() - 86_400_000).toISOString();
const tomorrow = new Date(Date.now() + 86_400_000).toISOString();

const [COURSE, BUNDLE, BATCH] = [1, 3, 17];
const [OFFERED, TRIAL, BOUGHT, FREE] = [0, 1, 2, 3];

/**
 * Without an `end` the product has no expiry date, and by default it isn't sold alone.
 */
const product = (id: number, kind: number, held: number, end: string | null = null, isSoldAlone = false) => ({
  id,
  seo_title: `product-${id}`,
  course_type: kind,
  activation_type: held,
  enrolment_expiry: end,
  sell_individual: isSoldAlone,
});

// Each row holds a name, the products with the lesson's course first, and the expected `bundleId`,
// where 0 means that the lesson opens in the course itself. In the last row the bundle is chosen
// although it has expired: no product is current, so the entry after the course is used.
test.each([
  ["a bought course", [product(1, COURSE, BOUGHT, tomorrow), product(2, BATCH, BOUGHT)], 0],
  ["an expired course", [product(1, COURSE, BOUGHT, yesterday)], 0],
  [
    "an expired course in a batch",
    [product(1, COURSE, BOUGHT, yesterday), product(2, BATCH, FREE, tomorrow)],
    2,
  ],
  [
    "a course in a trial bundle and in a purchased bundle",
    [product(1, COURSE, TRIAL), product(2, BUNDLE, TRIAL), product(3, BUNDLE, BOUGHT)],
    3,
  ],
  [
    "a trial course that is sold on its own",
    [product(1, COURSE, TRIAL, null, true), product(2, BUNDLE, TRIAL)],
    0,
  ],
  [
    "a trial course in a trial bundle",
    [product(1, COURSE, TRIAL), product(2, COURSE, TRIAL), product(3, BUNDLE, TRIAL)],
    3,
  ],
  [
    "a course on offer that is sold on its own",
    [product(1, COURSE, OFFERED, null, true), product(2, BUNDLE, OFFERED)],
    0,
  ],
  [
    "a course that is only sold in bundles",
    [product(1, COURSE, OFFERED), product(2, BUNDLE, OFFERED, yesterday)],
    2,
  ],
])("the lesson of %s opens in the product that gives the learner access", (_, courses, bundleId) => {
  expect(getAlertNavParams({ courses, lesson: { id: 88, section_id: 5 } })).toEqual({
    courseSeo: "product-1",
    courseId: 1,
    bundleSeo: bundleId ? `product-${bundleId}` : null,
    bundleId,
    lessonId: 88,
    sectionId: 5,
  });
});

test("invalid data of an alert is ignored, and the other alerts are kept", () => {
  const texts = ['{"title":"Tides"}', "null", "{broken", undefined];
  // The index serves as the id, and `undefined` stands for an alert without data.
  const upcoming_events = texts.map((alert_data, id) => ({ id, start_time: "", end_time: "", alert_data }));
  expect(setAlertsData({ upcoming_events }).map(({ alertData }) => alertData)).toEqual([
    { title: "Tides" },
    {},
    {},
    {},
  ]);
});
