import { act, render, screen } from "@testing-library/react-native";
import { noteTimeAtSchool } from "@/core/utils";
import { loadPageTexts } from "@/i18n";
import { ContentDripping } from "./ContentDripping";
import { LivePlayer } from "./LivePlayer";
import { PurchaseOverlay } from "./PurchaseOverlay";

beforeAll(loadPageTexts);
beforeEach(() => jest.useFakeTimers({ now: Date.parse("2026-05-06T10:00:00Z") }));

/** Renders a lesson that is released in the given number of seconds, on a phone whose clock is wrong. */
function hold(seconds: number, clockLead: number) {
  const now = Date.now() + clockLead;
  noteTimeAtSchool(now, now);
  render(
    <ContentDripping
      data={{
        lessonReleaseDateInMiliSeconds: now + seconds * 1000,
        releaseDate: "",
        isReleased: false,
      }}
      title="Bom dia"
      goBack={jest.fn()}
      clearCache={jest.fn()}
    />,
  );
}

test("a phone five minutes fast counts down the school's time, then offers the lesson", () => {
  hold(30, -300_000);
  expect(screen.getByText("0 D : 0 H : 0 M : 30 S")).toBeTruthy();
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText(/^Lesson has been released/)).toBeTruthy();
});

test.each([
  ["a moment before its release", 0.4, 0],
  ["after it, on a phone a day slow", -5, 86_400_000],
])("a lesson that is opened %s is offered at once", (_name, seconds, clockLead) => {
  hold(seconds, clockLead);
  expect(screen.getByText(/^Lesson has been released/)).toBeTruthy();
});

test("a lesson that the school's schedule leaves out stays held back, without a countdown", () => {
  hold(Number.NaN, 0);
  expect(screen.getByText("LESSON SCHEDULED")).toBeTruthy();
  expect(screen.queryByText(/0 S/)).toBeNull();
});

const overlay = { isTrialLesson: true, goBack: jest.fn(), backTitle: "Ferns", lessonTitle: "" };
test.each([
  ["a free lesson", {}, "Not Enrolled", true],
  ["a paid one", { isTrialLesson: false }, "Premium Content", false],
  [
    "a free one after the learner's time is over",
    { isCourseExpired: true },
    "This course has been expired",
    false,
  ],
  ["one with an overdue instalment", { instalmentDueExpired: true }, "Due Date Elapsed, Pay Now", false],
])("%s says how it opens", (_name, more, heading, canEnrol) => {
  render(<PurchaseOverlay {...overlay} {...more} />);
  expect(screen.getByText(heading)).toBeTruthy();
  expect(Boolean(screen.queryByText("ENROLL FOR FREE"))).toBe(canEnrol);
});

test("a live class that goes on and ends while its page is open says so", () => {
  noteTimeAtSchool(Date.now(), Date.now());
  const times = { liveStartTime: "2026-05-06T09:00:00Z", liveEndTime: "2026-05-06T11:00:00Z" };
  render(
    <LivePlayer
      {...times}
      isLessonIsReady
      isLiveCancelled={false}
      isCountDownTimeOver
      openLiveLesson={jest.fn()}
    />,
  );
  expect(screen.getByText(/in an hour$/)).toBeTruthy();
  act(() => jest.advanceTimersByTime(30 * 60_000));
  expect(screen.getByText(/in 30 minutes$/)).toBeTruthy();
  act(() => jest.advanceTimersByTime(31 * 60_000));
  expect(screen.getByText("The live class is already completed.")).toBeTruthy();
  expect(screen.queryByText("Join Now")).toBeNull();
});
