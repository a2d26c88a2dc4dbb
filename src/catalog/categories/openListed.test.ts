/*
 * Checks which screen, with which parameters, a press on a listed product opens. Each row sets a
 * pricing model, calls the callback of openListed and looks at the mocked navigate.
 */
import { navigatorScreens as screens } from "@/core/constants";
import { CourseType } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { navigate } from "@/navigation";
import { openListed } from "./openListed";

const mockConfig = { WEB_URL: "https://school.test", pricing_model: "" };
// Jest moves this call above the imports and lets the factory name mockConfig only because of its
// "mock" prefix. The arrow function reads the object when it is called, not while the modules
// load.
jest.mock("@/core/config", () => ({
  ...jest.requireActual("@/core/config"),
  getCustomerConfig: () => mockConfig,
}));
jest.mock("@/navigation", () => ({ navigate: jest.fn() }));

beforeAll(() => loadPageTexts());

/**
 * Product 1 is not enrolled and product 2 is, so the id in a row decides whether the learner has
 * the product.
 */
const store = {
  selectProductsList: () => ({
    1: { enrollmentState: 0, courseSeoTitle: "offered" },
    2: { enrollmentState: 1, courseSeoTitle: "held" },
  }),
  selectSignedInLearner: () => ({}),
} as unknown as AppStore;

test.each([
  ["a course on offer", CourseType.COURSE, 1, "one_time_payment", screens.COURSE_DETAILS, { courseId: 1 }],
  [
    "the learner's own course",
    CourseType.COURSE,
    2,
    "one_time_payment",
    screens.LESSON_PLAYER,
    { courseId: 2 },
  ],
  [
    "a course in a school with subscriptions",
    CourseType.COURSE,
    1,
    "subscription_type",
    screens.LESSON_PLAYER,
    {},
  ],
  [
    "a bundle",
    CourseType.BUNDLE,
    1,
    "one_time_payment",
    screens.COURSE_DETAILS,
    { courseId: 0, bundleId: 1 },
  ],
  ["a batch", CourseType.BATCH, 2, "one_time_payment", screens.BATCH_DASHBOARD, { bundleId: 2 }],
  [
    "a messenger group on offer",
    CourseType.TELEGRAM,
    1,
    "one_time_payment",
    screens.COURSE_DETAILS,
    { courseId: 1 },
  ],
  [
    "the learner's own messenger group",
    CourseType.TELEGRAM,
    2,
    "one_time_payment",
    screens.DEEPLINK_WEB,
    { uri: expect.stringMatching(/^https:\/\/school\.test\/learn\/held\?/) },
  ],
])("%s opens the right screen", (_, kind, id, pricing, page, params) => {
  // The mocked getCustomerConfig returns this same object, so changing it here is enough. Each row
  // sets it, so none inherits the model of the row before.
  mockConfig.pricing_model = pricing;
  openListed(store)(kind, id, false);
  expect(navigate).toHaveBeenLastCalledWith(page, expect.objectContaining(params));
});
