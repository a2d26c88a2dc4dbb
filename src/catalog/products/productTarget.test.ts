/*
 * Checks which screen and parameters `productTarget` gives for a tapped product. The table covers
 * the choice of screen by pricing model, kind and enrolment state, and the last test covers the
 * parameters. The pricing model is in the shared configuration, so each test sets it with `sells`
 * before it calls `tap`.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { CourseType, EnrollmentState } from "@/core/enums";
import type { CourseDetails } from "../models/products";
import { productTarget, type TappedProduct } from "./productTarget";

const { COURSE, TELEGRAM, BATCH, EBOOK, SUBSCRIPTION_TIER_BUNDLE } = CourseType;
const { NOT_ENROLLED, PURCHASED, FREE_PURCHASE } = EnrollmentState;
/**
 * 36 hours exceed any time-zone offset, so this date is past wherever the tests run.
 */
const yesterday = new Date(Date.now() - 36 * 3_600_000).toISOString();

const sells = (pricing_model: string) =>
  replaceConfig({
    customerConfig: { ...getCustomerConfig(), pricing_model, WEB_URL: "https://school.test" },
  } as never);

const tap = (courseType: CourseType, state: EnrollmentState, more: Partial<TappedProduct> = {}) => {
  const product = { enrollmentState: state, courseSeoTitle: "moss", courseEpiryTime: yesterday };
  return productTarget({ courseType, id: 5, product: product as CourseDetails, ...more });
};

// All products here have expired access, which matters only with `offersEndedAgain`: the free
// purchase then no longer counts as owned and opens its details. An e-book has no entry in
// `names`, so the target is null and `?.screen` gives undefined.
test.each([
  ["one_time_payment", COURSE, NOT_ENROLLED, {}, "courseDetails"],
  ["one_time_payment", COURSE, PURCHASED, {}, "lessonPlayer"],
  ["subscription_type", COURSE, NOT_ENROLLED, {}, "lessonPlayer"],
  ["one_time_payment", COURSE, FREE_PURCHASE, {}, "lessonPlayer"],
  ["one_time_payment", COURSE, FREE_PURCHASE, { offersEndedAgain: true }, "courseDetails"],
  ["one_time_payment", TELEGRAM, PURCHASED, {}, "courseDetails"],
  ["one_time_payment", TELEGRAM, NOT_ENROLLED, { groupPage: { learner: {} } }, "courseDetails"],
  ["one_time_payment", BATCH, PURCHASED, {}, "batchDashboard"],
  ["one_time_payment", EBOOK, PURCHASED, {}, undefined],
])("with %s, a product of kind %i in state %i with %j opens %s", (model, kind, state, more, screen) => {
  sells(model);
  expect(tap(kind, state, more)?.screen).toBe(screen);
});

test("bundles have a bundle id, and a joined messenger group opens its web page with the learner signed in", () => {
  sells("one_time_payment");
  expect(tap(SUBSCRIPTION_TIER_BUNDLE, NOT_ENROLLED)?.params).toMatchObject({ bundleId: 5, courseId: 0 });
  const joined = tap(TELEGRAM, PURCHASED, { groupPage: { learner: { authToken: "t" } } });
  // `toEqual` also ensures that the web page gets no course or bundle id.
  expect(joined?.params).toEqual({
    uri: expect.stringMatching(/^https:\/\/school\.test\/learn\/moss\?authToken=t&/),
  });
});
