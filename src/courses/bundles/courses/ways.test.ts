/*
 * Opens one course by different routes and checks through which product the learner gets access to
 * it. Each case describes what the learner holds; `accessTo` turns this into access data, which
 * reaches the store either through simulated responses or through a simulated product list. `open`
 * navigates, waits for the chain of requests and returns the selected bundle, the enrolment state
 * and whether access has expired. The later tests check when ownership counts as known, and which
 * access requests are made until then.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { CourseType, EnrollmentState } from "@/core/enums";
import type { Bundle } from "@/core/store";
import { openCourses, settle } from "../../testing/openCourses";
import { courseAnswer } from "../../testing/products";
import { coursesBundle } from "../coursesBundle";

const { PURCHASED, ENROLLED, NOT_ENROLLED } = EnrollmentState;
const COURSE = 512;
const BUNDLE = 4001;
const BATCH = 1701;
const OTHER = 4002;
/**
 * The products that contain the course. An id that isn't listed here, such as `COURSE`, is
 * answered as a course.
 */
const kinds: Record<number, CourseType | undefined> = {
  [BUNDLE]: CourseType.BUNDLE,
  [BATCH]: CourseType.BATCH,
  [OTHER]: CourseType.BUNDLE,
};

/** Remaining days of access by product id. If no `EnrollmentState` is given, the product was purchased. */
type Holds = Record<number, number | [days: number, state: EnrollmentState]>;

/**
 * Negative days give a date in the past: -9 is an access that ended nine days ago.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

function accessTo(holds: Holds, id: number) {
  if (!(id in holds)) return undefined;
  // Flattening brings both forms of an entry into one order: 9 gives `[9, PURCHASED]`, and `[5,
  // ENROLLED]` gives `[5, ENROLLED, PURCHASED]`, whose third element is ignored.
  const [days, state] = [holds[id], PURCHASED].flat() as [number, EnrollmentState];
  return {
    activation_type: state,
    is_bought: state === PURCHASED,
    is_enrolled: true,
    end_date: inDays(days),
  };
}

/** Creates a simulated `productsData` store bundle, whose product list contains the learner's access. */
function listOf(holds: Holds): Bundle {
  // The list contains the three bundles but not the course, whose own access comes from its
  // details.
  const entries = Object.keys(kinds).map((id) => {
    // A bundle that the learner doesn't hold is still listed, as not enrolled and without an
    // expiry date.
    const { activation_type = NOT_ENROLLED, end_date } = accessTo(holds, Number(id)) ?? {};
    return [id, { enrollmentState: activation_type, courseEpiryTime: end_date }];
  });
  const courses = Object.fromEntries(entries);
  return {
    name: "productsData",
    // The reducer ignores every action, so the list is loaded from the start and never changes.
    getReducer: () => () => ({ fetchStatus: fetchStatus.SUCCESS, isDirtyData: false, courses }) as never,
    selectProducts: (state) => state.productsData,
    selectProductsList: (state) => state.productsData.courses,
  };
}

/**
 * The two links contain only names, so the ids have to be looked up first.
 */
const openings = {
  "by itself": ["courseDetails", { courseId: COURSE }],
  "by its link": ["lessonPlayer", { productSeo: "mosses" }],
  "by a link in a bundle": ["lessonPlayer", { productSeo: "others", subProductSeo: "mosses" }],
  "in a bundle": ["courseDetails", { courseId: COURSE, bundleId: OTHER }],
} as const;

/** Opens the course, and returns the selected bundle and the learner's access. */
async function open(holds: Holds, how: keyof typeof openings, toldBy: "platform" | "list") {
  const around = Object.keys(kinds).map((id) => ({ id: Number(id) }));
  const bundles = toldBy === "list" ? [coursesBundle(), listOf(holds)] : [coursesBundle()];
  const { store, facts } = openCourses(bundles, (url, _body, query) => {
    // This is the name lookup. It returns the surrounding bundle only if the link contains the
    // bundle's name, too.
    if (url.includes("course_ids"))
      return [
        ...(how === "by a link in a bundle" ? [{ id: OTHER, course_type: 3, seo_title: "others" }] : []),
        { id: COURSE, course_type: 1, seo_title: "mosses" },
      ];
    const id = Number(url.split("/").pop());
    const none = { is_bought: false, is_enrolled: false, end_date: null };
    const access = accessTo(holds, id) ?? none;
    if (url.includes("access_data")) {
      // If the list is the source, access requests fail, so the access through bundles can be
      // known from the list only.
      if (toldBy === "list") throw "Busy";
      // A request with a `bundle_id` asks for access through that bundle, one without it for the
      // access to the product itself.
      return accessTo(holds, (query as { bundle_id?: number }).bundle_id ?? id) ?? none;
    }
    return courseAnswer({
      id,
      course_type: kinds[id] ?? CourseType.COURSE,
      ...access,
      bundles: kinds[id] ? [] : around,
    });
  });
  const [currentScreen, params] = openings[how];
  facts.selectNavigationCurrentScreen = currentScreen;
  store.dispatch(navigated(currentScreen, { prevScreen: "globalSearch", params, isForwardNavigation: true }));
  // Each request may depend on the response to the one before, from the name to the details to the
  // access, so several turns are needed.
  for (let turn = 0; turn < 8; turn++) await settle();
  // Ownership has to agree with the other selectors: only a purchase that hasn't expired counts as
  // "yes".
  const isHeld = store.selectUserEnrollmentState() === PURCHASED && !store.selectIsCourseExpired();
  expect(store.selectOwnership()).toBe(isHeld ? "yes" : "no");
  return [store.selectCurrentBundleId(), store.selectUserEnrollmentState(), store.selectIsCourseExpired()];
}

// Jest moves this call above the imports, so the factory has to load its module with `require`.
jest.mock("@/platform/build", () => require("@/core/http/testing/build").testBuild);

// Each test starts with one-time payment as the pricing model and with a silent console.
beforeEach(() => {
  replaceConfig({ customerConfig: { ...getCustomerConfig(), pricing_model: "one_time_payment" } as never });
  for (const name of ["log", "warn", "error"] as const) jest.spyOn(console, name).mockImplementation();
});

/**
 * Five days of valid access without a purchase. A purchased bundle has to win over it.
 */
const trial: [number, EnrollmentState] = [5, ENROLLED];
/**
 * This and `held` are the last two elements of the result of `open`. The bundle id comes before
 * them, with 0 for access without a bundle.
 */
const offer = [NOT_ENROLLED, false];
const held = [PURCHASED, false];

/**
 * `alone` is the expected result of `open` if the course is opened by itself, `inside` if it is opened in a bundle.
 */
const cases: [name: string, Holds, alone: unknown[], inside: unknown[]][] = [
  ["not purchased at all", {}, [0, ...offer], [OTHER, ...offer]],
  ["purchased by itself", { [COURSE]: 9 }, [0, ...held], [0, ...held]],
  ["purchased in a bundle", { [BUNDLE]: 9 }, [BUNDLE, ...held], [BUNDLE, ...held]],
  ["purchased in a batch", { [BATCH]: 9 }, [BATCH, ...held], [BATCH, ...held]],
  ["purchased in the bundle in which it is opened", { [OTHER]: 9 }, [OTHER, ...held], [OTHER, ...held]],
  ["purchased in several bundles", { [BATCH]: 9, [OTHER]: 9 }, [BATCH, ...held], [OTHER, ...held]],
  ["expired in one, valid in another", { [BATCH]: -9, [BUNDLE]: 9 }, [BUNDLE, ...held], [BUNDLE, ...held]],
  [
    "expired by itself and valid in a bundle",
    { [COURSE]: -9, [BUNDLE]: 9 },
    [BUNDLE, ...held],
    [BUNDLE, ...held],
  ],
  ["expired by itself", { [COURSE]: -9 }, [0, PURCHASED, true], [OTHER, ...offer]],
  [
    "tried by itself and purchased in a bundle",
    { [COURSE]: trial, [BUNDLE]: 9 },
    [BUNDLE, ...held],
    [BUNDLE, ...held],
  ],
];

// The route decides between equal purchases: with 1701 and 4002 both valid, the course opened by
// itself uses 1701, but inside 4002 it uses 4002. A valid purchase elsewhere wins over the
// surrounding bundle. If only the course's own purchase has expired, the course by itself is shown
// as expired, while inside 4002 that bundle is offered.
describe.each(cases)("a course that is %s", (_name, holds, alone, inside) => {
  test.each([
    ["by itself", alone],
    ["by its link", alone],
    ["in a bundle", inside],
    ["by a link in a bundle", inside],
  ] as const)("has the expected access when it is opened %s", async (how, expected) => {
    // Both sources of access have to lead to the same result.
    expect(await open(holds, how, "platform")).toEqual(expected);
    expect(await open(holds, how, "list")).toEqual(expected);
  });
});

test.each([
  ["a course in bundles", [{ id: BUNDLE }], "unknown"],
  ["a course on its own", [], "no"],
])("%s has the expected ownership if all access requests fail", async (_name, bundles, expected) => {
  const { store, facts } = openCourses([coursesBundle()], (url) => {
    if (url.includes("access_data")) throw "Busy";
    return courseAnswer({ is_bought: false, bundles });
  });
  facts.selectNavigationCurrentScreen = "courseDetails";
  // The product list has failed as well, so neither source can tell whether a bundle gives access.
  facts.selectProducts = { ...facts.selectProducts, fetchStatus: fetchStatus.FAILED };
  const change = { params: { courseId: COURSE }, isForwardNavigation: true };
  store.dispatch(navigated("courseDetails", change));
  expect(store.selectOwnership()).toBe("awaited");
  for (let turn = 0; turn < 4; turn++) await settle();
  // Without an answer, a course in a bundle may still be owned through it, hence "unknown". A
  // course without bundles is settled by its own details.
  expect(store.selectOwnership()).toBe(expected);
  facts.selectSharedIsUserLoggedIn = false;
  // The changed fact was set outside the store, so an action without any meaning follows it before
  // ownership is read again. A visitor owns nothing, whatever was unknown before.
  store.dispatch({ type: "test/any" } as never);
  expect(store.selectOwnership()).toBe("no");
});

test("a product list with all bundles of a course is enough to know that the learner has none of them", async () => {
  // The access requests never finish here, so the expected "no" can come only from the details and
  // the list.
  const { store, facts } = openCourses([coursesBundle(), listOf({})], (url) =>
    url.includes("access_data")
      ? new Promise(() => undefined)
      : courseAnswer({ is_bought: false, bundles: [{ id: BUNDLE }] }),
  );
  facts.selectNavigationCurrentScreen = "courseDetails";
  store.dispatch(navigated("courseDetails", { params: { courseId: COURSE }, isForwardNavigation: true }));
  await settle();
  expect(store.selectOwnership()).toBe("no");
});

test.each([
  ["the course itself gives full access", 0, [0]],
  ["a bundle gives full access", 8002, [0, 8001, 8002]],
  ["no bundle gives access", 1, [0, 8001, 8002, 8003]],
  ["a request gets no response", "Busy", [0, 8001]],
])(
  "if %s, access is requested until this is known, and never for listed bundles",
  async (_name, end, expected) => {
    // 4001 is in the simulated list and must not be requested. The other three bundles aren't
    // listed.
    const bundles = [BUNDLE, 8001, 8002, 8003].map((id) => ({ id }));
    // Collects the requested bundle ids in order; 0 stands for the request for the course itself.
    const asked: number[] = [];
    const { store, facts } = openCourses([coursesBundle(), listOf({})], (url, _body, query) => {
      if (!url.includes(String(COURSE))) return courseAnswer({ id: 8002, course_type: CourseType.BUNDLE });
      if (!url.includes("access_data")) return courseAnswer({ is_bought: false, bundles });
      const { bundle_id: id = 0 } = query as { bundle_id?: number };
      asked.push(id);
      // Only requests for bundles fail. The one for the course is answered first, so the requests
      // end after 0 and 8001.
      if (end === "Busy" && id) throw end;
      // With `end` 8002, the answers for 0 and 8001 are negative and that for 8002 is positive, so
      // 8003 is never requested. With 1, no id matches and all are tried.
      return { is_bought: id === end };
    });
    facts.selectNavigationCurrentScreen = "courseDetails";
    store.dispatch(navigated("courseDetails", { params: { courseId: COURSE }, isForwardNavigation: true }));
    for (let turn = 0; turn < 4; turn++) await settle();
    expect(asked).toEqual(expected);
  },
);
