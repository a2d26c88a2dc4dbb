/*
 * Checks that the route tables agree with each other and that the path builders return exact
 * strings. The second part compares whole paths, so it also fixes the order of query parameters
 * and the places where values are encoded.
 */
import { navigatorScreens } from "@/core/constants";
import { constructEsignRedirectUrl } from "./esign";
import { webRouteScreens, webRoutes } from "./webRoutes";
import { webRoutesAs } from "./webRoutesAs";

test("every page of the classroom has a path and a screen", () => {
  const patterns = Object.values(webRoutes);
  // Both counts are written out, so adding or removing a page or a builder means changing them
  // here too.
  expect([patterns.length, Object.keys(webRoutesAs).length]).toEqual([114, 96]);
  // Route names can share a pattern, as `affiliate` and `affiliateDashboard` do. `webRouteScreens`
  // has one key per pattern, so the duplicates are removed before comparing.
  expect(Object.keys(webRouteScreens).sort()).toEqual([...new Set(patterns)].sort());
  const screens = new Set<string>(Object.values(navigatorScreens));
  const unknown = Object.values(webRouteScreens).filter((name) => !screens.has(name));
  expect(unknown.sort()).toEqual([
    "appDownload",
    "deleteAccount",
    "embedForms",
    "searchRedirect",
    "systemConfigurationCheck",
  ]);
});

const lesson = { productSeo: "p", sectionId: 1, lessonId: 2 };
// An empty `subProductSeo` counts as absent, so the path has no second name and ends in "?" if
// there is no query. In the case with a search, "a&b" has to arrive as "a%26b", or "b" would
// become a parameter of its own.
test.each([
  [webRoutesAs.lessonPlayer({ ...lesson, subProductSeo: "s" }), "/learn/home/p/s/section/1/lesson/2"],
  [webRoutesAs.lessonPlayer({ ...lesson, subProductSeo: "" }), "/learn/home/p/section/1/lesson/2?"],
  [
    webRoutesAs.lessonPlayer({ ...lesson, search: "a&b", testSeries: true }),
    "/learn/home/p/section/1/lesson/2?testSeries=1&search=a%26b",
  ],
  [webRoutesAs.courseSales({ productSeo: "p" }), "/learn/p"],
  [webRoutesAs.courseSales({ productSeo: "p", search: "C# & more" }), "/learn/p?search=C%23%20%26%20more"],
  [webRoutesAs.testPlayer({ id: 9 }), "/learn/mock-test/9?id=9&mode=0&qId=0&resultType=1"],
  [
    webRoutesAs.solutionPlayer({ id: 9, mode: 2, lessonId: 4 }),
    "/learn/mock-test/9/report/solutions?id=9&mode=2&qId=0&resultType=1&lessonId=4",
  ],
  [webRoutesAs.signin({ courseId: 3 }), "/learn/account/signin"],
  [
    webRoutesAs.signin({ courseId: 3, priceId: 4, isTrialOrFree: 1 }),
    "/learn/account/signin?signInToPay=3&priceId=4&isTorF=1",
  ],
  [webRoutesAs.newsfeedDetails({ postId: 3 }), "/learn/newsfeed/3"],
  [
    webRoutesAs.communityPostDetails({
      communityTitle: "c",
      postId: 1,
      editMode: true,
      fromUnresolved: true,
    }),
    "/learn/communities/c/1?editMode=true&fromUnresolved=true",
  ],
  [
    webRoutesAs.communityLikes({ communityId: 3, communitySlug: "c" }),
    "/learn/communities/likes?communityId=3&communitySlug=c",
  ],
  [
    constructEsignRedirectUrl({ userId: 5, consentId: 6, redirectSource: "app" }),
    "/learn/esign/5?consentId=6&redirectSource=app",
  ],
])("builds the path %s", (path, expected) => expect(path).toBe(expected));
