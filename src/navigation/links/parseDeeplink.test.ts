/*
 * Checks which screen and parameters a link leads to, mostly through `parseDeeplink`. The tables
 * cover web pages, password links, refused links and fallback screens, and a smaller one covers
 * what visitors may open. Two checks guard the route tables themselves: no classroom page may be
 * taken for a product, and the paths that `webRoutesAs` builds must lead back to the expected
 * screens. The school's config is shared state, so a test that replaces it has to restore it.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { getQueryParams } from "./linkText";
import { checkForAuthStackScreens, parseDeeplink } from "./parseDeeplink";
import { webRouteScreens } from "./webRoutes";
import { webRoutesAs } from "./webRoutesAs";

// `parseDeeplink` computes its start address while it loads, so the domain has to be mocked at
// module level; Jest moves this call above the imports. No package name is given here, so only
// http, https and links without a scheme pass the scheme check.
jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: { PELLUMO_DOMAIN: "institutes.test" },
}));

const SCHOOL = "https://school.test";

/**
 * Leaves out the four parameters that `parsePage` adds to each page, so that the tables list only
 * the others. A link that opens nothing gives [undefined, {}].
 */
const targetOf = (path: string) => {
  const target = parseDeeplink(SCHOOL + path);
  const { origDeeplinkUri, sectionId, lessonId, feedId, ...own } = target?.params ?? {};
  return [target?.screen, own];
};

test("a lesson's link has numeric ids, and keeps the complete link", () => {
  const link = `${SCHOOL}/learn/course-a/12/345#notes`;
  // The fragment is ignored for matching but stays in `origDeeplinkUri`. `feedId` is 0 because the
  // link has none.
  expect(parseDeeplink(link)).toEqual({
    screen: "lessonPlayer",
    params: { productSeo: "course-a", sectionId: 12, lessonId: 345, feedId: 0, origDeeplinkUri: link },
  });
  // Segments that aren't numbers still match the lesson's pattern. The ids become NaN, and the
  // screen stays the same.
  const odd = parseDeeplink(`${SCHOOL}/learn/course-a/x/y`);
  expect(odd).toMatchObject({
    screen: "lessonPlayer",
    params: { sectionId: Number.NaN, lessonId: Number.NaN },
  });
  expect(parseDeeplink(`${SCHOOL}/learn/course-a?sectionId=7`)?.params.sectionId).toBe(7);
});

// Some rows depend on details of the parser. "learn" must be a complete segment in lower case, so
// "/Learn/course-a" and "/learning/x" open as web pages. A value ends at a second "=", so "a=b=c"
// gives "b". `testSeries=1` leads to the course only at the very start of the query: after
// "search=x&", the lesson's link stays with the player.
test.each([
  ["/learn/", "home", {}],
  ["/learn/home", "home", {}],
  ["/Learn/course-a", "deepLinkWeb", { uri: `${SCHOOL}/Learn/course-a` }],
  ["/learn/download-app", "dashboardRoot", {}],
  ["/learn/learn-python", "courseDetails", { productSeo: "learn-python" }],
  [
    "/learn/learn-python/learn-lists",
    "courseDetails",
    { productSeo: "learn-python", subProductSeo: "learn-lists" },
  ],
  ["/learn/course-a#reviews", "courseDetails", { productSeo: "course-a" }],
  ["/learn/home/bundle-a/course-b", "courseDetails", { productSeo: "bundle-a", subProductSeo: "course-b" }],
  ["/learn/wallet", "wallet", {}],
  ["/learn/account/settings?a=b=c", "settings", { a: "b" }],
  ["/learn/newsfeed/bookmarks", "newsfeedBookmarks", {}],
  ["/learn/newsfeed/categories/All", "newsfeedPosts", {}],
  [
    "/learn/newsfeed/categories/Sports",
    "newsfeedDetails",
    { postId: "categories", postContentType: "Sports" },
  ],
  ["/learn/communities/maths/all-members", "communityMembers", { communityTitle: "maths" }],
  ["/learn/communities/maths/77", "communityPostDetails", { communityTitle: "maths", postId: "77" }],
  ["/learn/communities/likes?communityId=3", "communityLikes", { communityId: "3" }],
  ["/learn/mock-test/9?lessonId=4", "testPlayer", { id: "9" }],
  ["/learn/a/b/c/d/e", undefined, {}],
  ["/learning-center/learn/course-a", "courseDetails", { productSeo: "course-a" }],
  ["/learning/x", "deepLinkWeb", { uri: `${SCHOOL}/learning/x` }],
  ["/learn/reset-password-tips", "courseDetails", { productSeo: "reset-password-tips" }],
  ["/learn/learn", "courseDetails", { productSeo: "learn" }],
  ["/confirmations/k%20y", "emailConfirm", { emailVerificationToken: "k%20y" }],
  ["/learn/fast-checkout/12?priceId=5", "fastCheckout", { courseId: "12", priceId: "5" }],
  ["/learn/fast-checkout/12?code=ABC", "fastCheckout", { courseId: "12", code: "ABC" }],
  ["/learn/account/invite-signup?code=ABC", "signin", { code: "ABC" }],
  ["/learn/home/s/section/3/lesson/9?testSeries=1", "courseDetails", { productSeo: "s" }],
  ["/learn/home/s/section/3/lesson/9?search=x&testSeries=1", "lessonPlayer", { productSeo: "s" }],
  ["/learn/series-a?testSeries=1", "courseDetails", { productSeo: "series-a", testSeries: "1" }],
])("%s opens %s", (path, screen, params) => expect(targetOf(path)).toEqual([screen, params]));

// These links return before `parsePage` or match a plain web address, so `uri` is the only
// parameter and no ids are added.
test.each([
  ["/passwords/3/edit?reset_password_token=t", "resetPassword"],
  ["/learn/reset-password?reset_password_token=t", "resetPassword"],
  ["/learn/account/reset-password?reset_password_token=t", "resetPassword"],
  ["/learn/fast-checkout/12?is_web_payment=true", "deepLinkWeb"],
  ["/about", "deepLinkWeb"],
])("%s is passed to %s as a complete link", (path, screen) =>
  expect(parseDeeplink(SCHOOL + path)).toEqual({ screen, params: { uri: SCHOOL + path } }),
);

test.each(["/learn/pages/library", "/learn/home/a/reviews", "/learn/free-resource", "/learn/welcome"])(
  "%s opens as its own web page, even if the query has another URL",
  (path) => {
    // The `uri` in the query is merged into the parameters first and then overwritten by the link
    // itself. Without that order, the query could choose the page that is shown.
    const link = `${SCHOOL}${path}?uri=https://other.test`;
    expect(parseDeeplink(link)).toMatchObject({ screen: "deepLinkWeb", params: { uri: link } });
  },
);

// The links with a foreign scheme fail in `isPageAddress`. "?x=/learn", "%" and " " have no scheme
// and pass that check, but their path has no "learn" segment and they don't start with "http", so
// they end as null too.
test.each([
  ...[undefined, null, "", " ", "school://about", "?x=/learn", "%"],
  "javascript:alert(1)//school.test/learn/course-a",
  // Browsers ignore the control characters in the next two links, and would run their scripts.
  "java\nscript:alert(1)//school.test/learn/free-resource",
  "\u0001javascript:alert(1)//school.test/learn/free-resource",
  "data:text/html,/learn/course-a",
  "file:///sdcard/learn/course-a",
  "intent://school.test/learn/course-a#Intent;end",
])("%j opens nothing", (link) => expect(parseDeeplink(link)).toBeNull());

// The fallback differs by page: without its parameters, the player gives way to the home screen,
// the category to the list of all categories, and the bookmarks to the web page.
test.each([
  ["/learn/player", "home"],
  ["/learn/player?productSeo=course-a&lessonId=9", "lessonPlayer"],
  ["/learn/categories", "viewAllCategories"],
  ["/learn/categories?categoryId=61", "categories"],
  ["/learn/bookmarks", "deepLinkWeb"],
  ["/learn/bookmarks?courseId=1003", "notes"],
  ["/learn/discussions", "deepLinkWeb"],
  ["/learn/enrollments", "home"],
])("%s opens %s, because a screen needs its required parameters", (path, screen) =>
  expect(parseDeeplink(SCHOOL + path)?.screen).toBe(screen),
);

// The address is compared without its query. If it weren't recognised, the link would open as a
// web page, because its path has no "learn" segment.
test("the start URL of the app for many schools opens the home screen", () =>
  expect(parseDeeplink("https://institutes.test/startup?school_id=7")).toEqual({
    screen: "home",
    params: {},
  }));

test("in a school that sells through an app store, a checkout link opens the course", () => {
  // The last table expects a checkout link to open `fastCheckout` again, so the previous config is
  // put back at the end.
  const before = getCustomerConfig();
  replaceConfig({ customerConfig: { ...before, PAYMENT_TYPE: 0 } });
  expect(targetOf("/learn/fast-checkout/12?priceId=5")).toEqual([
    "courseDetails",
    { courseId: "12", priceId: "5" },
  ]);
  replaceConfig({ customerConfig: before });
});

// "a" has no "=" and therefore no value, and of the two values for "b" the last one wins.
test("query parameters can't set properties of the prototype", () =>
  expect(getQueryParams("x?__proto__=1&constructor=2&a&b=3&b=4")).toEqual({ a: undefined, b: "4" }));

test.each([
  ["/learn/account/signup", true],
  ["/learn/account/invite-signup?code=ABC", true],
  ["/learn/account/reset-password", true],
  ["/passwords/new", true],
  ["/confirmations/key", true],
  ["/learn/course-a?uri=/learn/account/signin", false],
  ["/a/b/c", false],
])("visitors can open %s if sign-in is mandatory: %s", (path, isOpen) => {
  // `pathIn` removes scheme and host, so the complete link and the bare path must give the same
  // answer. It also removes the query, which is why a sign-in path inside `uri` doesn't count.
  expect(checkForAuthStackScreens(SCHOOL + path)).toBe(isOpen);
  expect(checkForAuthStackScreens(path)).toBe(isOpen);
});

// The first matching pattern wins, so a product pattern placed too early would take over a page
// such as "/learn/wallet".
test("no page of the classroom is mistaken for a product with the same name", () => {
  const ofProducts = ["courseDetails", "lessonPlayer"];
  const astray = Object.entries(webRouteScreens).filter(([pattern, screen]) => {
    // Fills each parameter with a sample value: "/learn/newsfeed/[postId]" becomes
    // "/learn/newsfeed/some-postId".
    const target = parseDeeplink(SCHOOL + pattern.replace(/\[(\w+)\]/g, "some-$1"));
    return ofProducts.includes(target?.screen ?? "") && !ofProducts.includes(screen);
  });
  expect(astray).toEqual([]);
});

const product = { productSeo: "p", subProductSeo: "s" };
// Compares only the screens. A change to a path builder or to a pattern that no longer fits its
// counterpart shows up here.
test.each([
  [webRoutesAs.store(), "home"],
  [webRoutesAs.home(), "home"],
  [webRoutesAs.newsfeed(), "newsfeedPosts"],
  [webRoutesAs.newsfeedWithoutCategory(), "newsfeedPosts"],
  [webRoutesAs.newsfeedDetails({ postId: 3 }, 4), "newsfeedDetails"],
  [webRoutesAs.communities(), "communities"],
  [webRoutesAs.communityDashboard({ communityTitle: "c", onlyUnresolved: true }), "communityDashboard"],
  [webRoutesAs.communityPostDetails({ communityTitle: "c", postId: 1 }), "communityPostDetails"],
  [webRoutesAs.communityAllMembers("c"), "communityMembers"],
  [webRoutesAs.resetPassword(), "resetPassword"],
  [webRoutesAs.signin({ courseId: 1, priceId: 2 }), "signinauth"],
  [webRoutesAs.courseSales({ productSeo: "p", search: "C# & more" }), "courseDetails"],
  [webRoutesAs.courseDashboard(product), "courseDetails"],
  [webRoutesAs.bundleCourseSales(product), "courseDetails"],
  [webRoutesAs.bundleCourseDashboard(product), "courseDetails"],
  [webRoutesAs.lessonPlayer({ ...product, sectionId: 1, lessonId: 2 }), "lessonPlayer"],
  [webRoutesAs.lessonPlayer({ productSeo: "p", sectionId: 1, lessonId: 2 }), "lessonPlayer"],
  [webRoutesAs.lessonPlayer({ ...product, sectionId: 1, lessonId: 2, testSeries: true }), "courseDetails"],
  [webRoutesAs.testPlayer({ id: 9 }), "testPlayer"],
  [webRoutesAs.fastCheckout({ courseId: 9 }), "fastCheckout"],
])("the path %s, built by the app, opens %s", (path, screen) =>
  expect(parseDeeplink(SCHOOL + path)?.screen).toBe(screen),
);
