import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import type { ProductAnswer } from "../../conversion/answers";
import { openCourses, settle } from "../../testing/openCourses";
import { courseAnswer } from "../../testing/products";
import { coursesBundle } from "../coursesBundle";

const sell = (pricing_model: string) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), pricing_model } as never });

beforeEach(() => {
  sell("one_time_payment");
  for (const name of ["log", "warn", "error"] as const) jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

type Reply = (path: string, body?: unknown) => unknown;
const noSubscriptions = { subscription_access: null, tier_access: [] };

/** The courses with a platform that knows course 512 under the name "mosses". */
function open(reply: Reply = () => undefined, product: Partial<ProductAnswer> = {}) {
  const app = openCourses([coursesBundle()], (url, body) => {
    const path = url.split("/learner/")[1];
    const own = reply(path, body);
    if (own !== undefined) return own;
    if (path.includes("course_ids")) return [{ id: 512, course_type: 1, seo_title: "mosses" }];
    if (path.includes("subscriptions")) return noSubscriptions;
    return path.includes("access_data") ? { is_enrolled: true } : courseAnswer(product);
  });
  const go = async (currentScreen: string, params: object, isForwardNavigation = true) => {
    const prevScreen = app.facts.selectNavigationCurrentScreen;
    app.facts.selectNavigationCurrentScreen = currentScreen;
    app.facts.selectNavigationData = { ...params };
    const move = { currentScreen, prevScreen, params, isForwardNavigation };
    app.store.dispatch({ type: "@notifications/navigationChanged", ...move });
    for (let turn = 0; turn < 4; turn++) await settle();
  };
  const paths = () => app.sent.map(({ url }) => url.split("/learner/")[1]);
  return { ...app, go, paths };
}

const player = { productSeo: "mosses", sectionId: 4, lessonId: 91 };

describe("a product in view", () => {
  test("is found by its name, opens at the lesson of the link, and tells the learner's access", async () => {
    const { store, go, paths } = open(undefined, { is_bought: false });
    await go("lessonPlayer", player);
    expect(paths()).toEqual(["v17/courses/course_ids", "v17/courses/512", "v17/courses/access_data/512"]);
    expect(store.selectCurrentLessonTitle()).toBe("Lesson 91");
    expect(store.selectCurrentSectionTitle()).toBe("Naming");
    expect(store.selectUserEnrollmentState()).toBe(1);
  });

  test("whose name means nothing says so", async () => {
    const { store, go } = open((path) => (path.includes("course_ids") ? [] : undefined));
    await go("courseDetails", { productSeo: "gone" });
    expect(store.selectSeoToIdFetchStatus()).toBe(3);
    expect(store.selectSeoToIdFetchError()).toMatchObject({ errorCode: 404 });
  });

  test("stays where it was when the learner comes back to it", async () => {
    const { store, go, sent } = open();
    await go("lessonPlayer", player);
    store.doSetCurrentAccessingLesson({ courseId: 512, sectionId: 3, lessonId: 88 }, 88);
    const requests = sent.length;
    await go("StandalonePdfPlayer", { navigationId: 1 });
    await go("lessonPlayer", player, false);
    expect([store.selectCurrentLessonId(), store.selectCurrentCourseSectionId()]).toEqual([88, 3]);
    expect(sent).toHaveLength(requests);
    await go("courseAnalytics", { courseId: 512 });
    await go("lessonPlayer", player, false);
    expect([store.selectCurrentLessonId(), store.selectCurrentCourseSectionId()]).toEqual([88, 3]);
  });
});
