/*
 * Checks `landingOf` and `withLearner` as plain functions, without rendering anything. The
 * school's address is written into the config while the module loads, so each case compares links
 * with the same host. `land` shortens a landing to three values that are easy to compare.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { landingOf, type Visitor, withLearner } from "./landing";

const SCHOOL = "https://school.test";
replaceConfig({ customerConfig: { ...getCustomerConfig(), WEB_URL: SCHOOL } });

/**
 * The token is here so that the test of a foreign link can show that it doesn't leak into the
 * address.
 */
const visitor: Visitor = { isUserLoggedIn: true, isGated: false, learner: { authToken: "secret" } };
/**
 * The fixed time 5 becomes the `navigationId` of each landing. A null landing is passed on as
 * null.
 */
const land = (link: string, change: Partial<Visitor> = {}) => {
  const landing = landingOf(link, { ...visitor, ...change }, 5);
  return (
    landing && [landing.routeName, landing.isInPlace ? "in place" : "over the dashboard", landing.params]
  );
};

// The fourth column is only a prefix: "over" matches "over the dashboard" and "in" matches "in
// place". Parameters that a row doesn't list are allowed, such as the `uri` of "/about". A course
// link without an id gets the placeholder 1, while `?courseId=8` keeps the string "8".
test.each([
  ["/learn/course-a", {}, "courseDetails", "over", { productSeo: "course-a", courseId: 1 }],
  ["/learn/course-a/2/3", {}, "lessonPlayer", "over", { courseId: 1, sectionId: 2, lessonId: 3 }],
  ["/learn/course-a?courseId=8", {}, "courseDetails", "over", { courseId: "8" }],
  ["/learn/newsfeed/33", {}, "newsfeedPostDetails", "over", { postId: "33" }],
  ["/learn/account/invite-signup?code=ABC", {}, "signin", "over", { code: "ABC" }],
  ["/learn/account/invite-signup?code=ABC", { isUserLoggedIn: false }, "signupauth", "in", { code: "ABC" }],
  ["/learn/account/otp", {}, "dashboardRoot", "over", {}],
  ["/learn/account/otp", { isUserLoggedIn: false }, "otpConfirm", "over", {}],
  ["/confirmations/key", {}, "emailConfirm", "over", { emailVerificationToken: "key" }],
  ["/passwords/3/edit", { isUserLoggedIn: false, isGated: true }, "resetPassword", "over", {}],
  ["/about", {}, "deepLinkWeb", "in", {}],
  ["/about", { isUserLoggedIn: false, isGated: true }, "deepLinkWeb", "over", {}],
])("the link %s for %j opens %s, %s", (path, change, routeName, place, params) =>
  expect(land(SCHOOL + path, change)).toEqual([
    routeName,
    expect.stringMatching(`^${place}`),
    expect.objectContaining({ ...params, navigationId: 5 }),
  ]),
);

// The same link is resolved twice, and only the sign-in state differs.
test("a link doesn't move a signed-in learner to another segment", () => {
  const segmentIn = (isUserLoggedIn: boolean) =>
    landingOf("http://any.test/learn/account/signup?segmentId=21", { ...visitor, isUserLoggedIn }, 5)?.params
      .segmentId;
  expect([segmentIn(true), segmentIn(false)]).toEqual([undefined, "21"]);
});

test("a link to the dashboard can't select the screen inside", () =>
  expect(land(`${SCHOOL}/learn/download-app?screen=wallet&params=x`)).toEqual([
    "dashboardRoot",
    "over the dashboard",
    { navigationId: 5 },
  ]));

// The school's address in the query must not make the link count as the school's own. The second
// link doesn't start with "http", so it can't fall back to a web page either.
test("a foreign confirmation link opens as a web page without the learner's data", () => {
  const link = `https://other.test/confirmations/x?u=${SCHOOL}/`;
  expect(land(link)).toEqual(["deepLinkWeb", "in place", { uri: link, navigationId: 5 }]);
  expect(land("other://x/confirmations/key")).toBeNull();
});

const APP = "&isDarkMode=&isUserAccessedFromNativeApp=true&deviceType=1";
// A row with one address expects it to come back unchanged. These rows vary the scheme or put the
// school's host before an "@", in the query or in front of another domain. In the first row,
// `withLearner` adds the missing "?", which is why "?&" appears. In the second, the fragment stays
// last.
test.each([
  [`${SCHOOL}/about`, `${SCHOOL}/about?&mobileNumber=%2B91%201&userName=A%26B&authToken=t${APP}`],
  [
    `${SCHOOL}/about?a=1#team`,
    `${SCHOOL}/about?a=1&mobileNumber=%2B91%201&userName=A%26B&authToken=t${APP}#team`,
  ],
  ["http://school.test/about"],
  ["https://school.test@other.test/"],
  [`https://other.test/?u=${SCHOOL}`],
  ["https://school.test.other.test/"],
])("the page %s opens as %s", (address, expected = address) =>
  expect(withLearner(address, { mobileNumber: "+91 1", userName: "A&B", authToken: "t", userId: 0 })).toBe(
    expected,
  ),
);
