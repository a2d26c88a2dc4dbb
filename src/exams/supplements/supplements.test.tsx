/*
 * Tests the way of a lesson from the response to the store, and the enrolment of staff that builds
 * on it. The parsing tests call `setSupplementsDetails` directly. The others open a simulated
 * school with `openSchool`, navigate to the lesson's page and let the bundle send its own request,
 * with replies that each test controls.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { type Bundle, StoreProvider } from "@/core/store";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { setSupplementsDetails } from "./details";
import { supplementsBundle } from "./supplementsBundle";
import { useStaffEnrolment } from "./useStaffEnrolment";

const film = { src: "Root.mp4", src_type: 4, src_id: "9", state: 4, url: "x" };
/**
 * A complete response with one video and a trial address. `more` replaces single fields, so each
 * test names only what matters to it.
 */
const lesson = (id: number, more: object = {}) => ({
  id,
  title: `Lesson ${id}`,
  course_id: 1003,
  lesson_type: 1,
  lesson_data: JSON.stringify([film]),
  content_signed_url: "https://c.test/v5/trial/7/trial/*?sig=1",
  ...more,
});

// Each row has a name, the changed fields of the response and the part of the result that must
// match. `toMatchObject` ignores the other fields.
test.each([
  ["a bought lesson", { is_bought: true }, { contentSignedUrl: "https://c.test/v5/paid/7/trial/*?sig=1" }],
  ["a trial lesson", {}, { contentSignedUrl: "https://c.test/v5/trial/7/trial/*?sig=1" }],
  ["a video", {}, { slides: { slideIds: [0], slideDetails: { 0: { fileId: 9, startFile: null } } } }],
  [
    "a package",
    { lesson_data: JSON.stringify([{ ...film, src_type: 16, url: "index.html" }]) },
    { slides: { slideDetails: { 0: { startFile: "index.html" } } } },
  ],
  [
    "a live class",
    { lesson_type: 7, lesson_data: null },
    { slides: { slideIds: [0], slideDetails: { 0: { fileType: 21, slideState: 4 } } } },
  ],
  [
    "a lesson with invalid data",
    { lesson_data: '[{"src":', pdf_file_name: "null" },
    { slides: { slideIds: [] }, lessonData: [], pdfFileName: [] },
  ],
])("parses the details of %s", (_, more, kept) => {
  expect(setSupplementsDetails(lesson(5012, more))).toMatchObject(kept);
});

interface Surroundings {
  role?: number;
  isSignedIn?: boolean;
}

/**
 * `reply` gets the lesson id from the end of the requested URL and returns the response or a
 * promise of it. By default the user is a signed-in student, who is not enrolled automatically.
 */
function openSchool(reply: (id: number) => unknown, { role = 4, isSignedIn = true }: Surroundings = {}) {
  const orders: unknown[] = [];
  const payment = {
    name: "payment",
    selectUserRoleType: () => role,
    selectPaymentFetchStatus: () => fetchStatus.IDLE,
    // Records the order without sending a request, so enrolling shows up in `sent` only through
    // the refetch that follows it.
    doFetchOrderSummary: (order: unknown) => async () => void orders.push(order),
  } as unknown as Bundle;
  const school = openCourses([payment, supplementsBundle], (url) => reply(Number(url.split("/").pop())));
  school.facts.selectSharedIsUserLoggedIn = isSignedIn;
  // Sets the current screen as well as the navigation parameters, because the bundle fetches only
  // while its own screen is open.
  const open = async (supplementLessonId: number | string) => {
    school.facts.selectNavigationCurrentScreen = screens.SUPPLEMENTS_PLAYER;
    school.store.dispatch(navigated(screens.SUPPLEMENTS_PLAYER, { params: { supplementLessonId } }));
    await settle();
  };
  return { ...school, orders, open };
}

test("shows only the lesson of the current visit, even if an earlier response arrives late", async () => {
  const answers: Record<number, (reply: unknown) => void> = {};
  // Keeps each request pending until the test calls its resolver, which lets the test choose the
  // order of the responses.
  const { store, open } = openSchool((id) => new Promise((resolve) => (answers[id] = resolve)));
  await open(5011);
  // The id is a string here, as route parameters may be. The reducer must turn it into a number,
  // or the comparison with the response's id would fail.
  store.dispatch(navigated(screens.SUPPLEMENTS_PLAYER, { params: { supplementLessonId: "5012" } }));
  // The response for 5011 arrives when 5012 is already the wanted lesson, so it must change
  // neither the details nor the status.
  answers[5011](lesson(5011));
  await settle();
  expect([store.selectSupplementsDetails(), store.selectSupplementsFetchStatus()]).toEqual([
    null,
    fetchStatus.IN_PROGRESS,
  ]);
  answers[5012](lesson(5012));
  await settle();
  expect(store.selectSupplementsDetails()?.lessonId).toBe(5012);
});

test("treats an empty response as a failure, and can request the lesson again", async () => {
  jest.spyOn(console, "error").mockImplementation();
  // The first request gets null and the second one a lesson.
  const replies: unknown[] = [null, lesson(5012)];
  const { store, open } = openSchool(() => replies.shift());
  await open(5012);
  expect(store.selectSupplementsFetchStatus()).toBe(fetchStatus.FAILED);
  // A failed status doesn't trigger another automatic request, so the test repeats it in the way
  // the retry button does.
  await store.doFetchSupplementsDetails(store.selectSupplementLessonId());
  expect(store.selectSupplementsDetails()?.title).toBe("Lesson 5012");
});

// The last column is the expected number of orders. Role 0 counts as no role, and a visitor is
// left out even with a teacher's role.
test.each([
  ["a teacher", { role: 3 }, false, 1],
  ["a teacher who has the course", { role: 3 }, true, 0],
  ["a student", { role: 4 }, false, 0],
  ["a user without a role", { role: 0 }, false, 0],
  ["a visitor", { role: 3, isSignedIn: false }, false, 0],
])("enrols %s in the course only if necessary", async (_, who, is_enrolled, count) => {
  const { store, open, orders, sent } = openSchool((id) => lesson(id, { is_enrolled }), who);
  await open(5012);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>{children}</StoreProvider>
  );
  await renderHook(useStaffEnrolment, { wrapper });
  await settle();
  // Opening the lesson sends one request, and enrolling adds one refetch. The refetched lesson
  // still says `is_enrolled: false`, so a total of 2 also proves that the hook doesn't enrol in a
  // loop.
  expect([orders, sent.length]).toEqual([Array(count).fill({ courseId: 1003 }), 1 + count]);
});
