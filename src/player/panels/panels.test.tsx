/*
 * Renders three panels with fake timers and checks the texts that learners see. The school's time
 * is set through noteTimeAtSchool, separately from the phone's faked clock, and moving the timers
 * forward triggers the countdowns and redraws.
 */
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
  // The lead is how many milliseconds the school's time is ahead of the phone's: -300_000 puts the
  // school five minutes behind the phone, and 86_400_000 a day ahead.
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

test("counts down by the school's time on a phone with a wrong clock, and then offers the lesson", () => {
  hold(30, -300_000);
  expect(screen.getByText("0 D : 0 H : 0 M : 30 S")).toBeTruthy();
  // Wrapped in act, so that the state change at the end of the countdown is rendered before the
  // next check.
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText(/^Lesson has been released/)).toBeTruthy();
});

test.each([
  ["less than a second before its release", 0.4, 0],
  ["after its release on a phone whose clock is a day behind", -5, 86_400_000],
])("offers a lesson at once that is opened %s", (_name, seconds, clockLead) => {
  // 0.4 seconds leave 400 ms and -5 seconds leave -5000 ms. Both are below 1000, so the panel
  // starts in its released state without a countdown.
  hold(seconds, clockLead);
  expect(screen.getByText(/^Lesson has been released/)).toBeTruthy();
});

test("keeps a lesson locked without a countdown if it has no release date", () => {
  // NaN minus the current time is NaN, which isn't below 1000, so the lesson counts as not
  // released.
  hold(Number.NaN, 0);
  expect(screen.getByText("LESSON SCHEDULED")).toBeTruthy();
  expect(screen.queryByText(/0 S/)).toBeNull();
});

/**
 * Each row below is spread over these props. The overdue instalment and the expired course keep
 * isTrialLesson true, which shows that both take precedence over the offer to enrol.
 */
const overlay = { isTrialLesson: true, goBack: jest.fn(), backTitle: "Ferns", lessonTitle: "" };
test.each([
  ["a trial lesson", {}, "Not Enrolled", true],
  ["a paid lesson", { isTrialLesson: false }, "Premium Content", false],
  ["a trial lesson of an expired course", { isCourseExpired: true }, "This course has been expired", false],
  ["a lesson with an overdue instalment", { instalmentDueExpired: true }, "Due Date Elapsed, Pay Now", false],
])("explains how to open %s", (_name, more, heading, canEnrol) => {
  render(<PurchaseOverlay {...overlay} {...more} />);
  expect(screen.getByText(heading)).toBeTruthy();
  expect(Boolean(screen.queryByText("ENROLL FOR FREE"))).toBe(canEnrol);
});

test("updates the remaining time of a live class, and shows when it has ended", () => {
  // This test doesn't use hold, so it sets the school's time itself, equal to the phone's.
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
  // It is now 10:30, and the class ends at 11:00.
  act(() => jest.advanceTimersByTime(30 * 60_000));
  expect(screen.getByText(/in 30 minutes$/)).toBeTruthy();
  // 61 minutes in all lead to 11:01. At exactly 11:00 the class would still count as live.
  act(() => jest.advanceTimersByTime(31 * 60_000));
  expect(screen.getByText("The live class is already completed.")).toBeTruthy();
  expect(screen.queryByText("Join Now")).toBeNull();
});
