/*
 * Tests the cards of a test series through the texts they render: the short numbers of the stats
 * board, the facts and the menu of a test, the list of sections with its search, and the overview
 * of attempts. Most cases override a few fields of a complete fixture and compare the resulting
 * strings in order. The page texts are loaded once beforehand, because the expected strings
 * contain translated words.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text, View } from "react-native";
import { getDisplayTimeInMinSec } from "@/core/utils";
import { loadPageTexts } from "@/i18n";
import { ProductStatsBoard } from "@/ui-mobile/product-page";
import { ViewportScroll } from "@/ui-mobile/viewport";
import type { AttemptedTest } from "./attempts";
import type { SeriesLesson, SeriesTest, TestOffer } from "./models";
import { ResultOverview } from "./ResultOverview";
import { SeriesTestCard } from "./SeriesTestCard";
import { TestSeriesSyllabus } from "./TestSeriesSyllabus";

beforeAll(loadPageTexts);

/**
 * The callback of React Native's measure methods: `measure` reports six numbers, `measureInWindow`
 * four.
 */
type Report = (...places: number[]) => void;

/**
 * Reads the children passed to each `Text`, in tree order. Several children, such as a number and
 * a word, are joined into one string. Throws if no `Text` is rendered at all.
 */
const texts = () => screen.UNSAFE_getAllByType(Text).map(({ props }) => [props.children].flat().join(""));

// 1080 minutes are 18 × 60, hence "18h", and 2400 become "40h" rather than days. 45 stays in
// minutes. A count of 9999 is printed in full, 12,345 is shortened, and 0 becomes a dash.
test.each([
  [12, 1080, 1200, ["12", "18h", "1200"]],
  [1, 2400, 9999, ["1", "40h", "9999"]],
  [2.5, 45, 12_345, ["2.5", "45m", "12K ~."]],
  [0, 0, 0, ["-", "-", "-"]],
])("the short numbers for %d tests, %d minutes and %d questions", (one, two, three, expected) => {
  render(
    <ProductStatsBoard
      value={{ one, two, three }}
      labels={{ one: "Mocks", three: "questions" }}
      getDisplayTimeInMinSec={getDisplayTimeInMinSec}
    />,
  );
  // Numbers and labels alternate, starting with a number, so positions 0, 2 and 4 hold the
  // numbers.
  expect(texts().filter((_, index) => index % 2 === 0)).toEqual(expected);
});

describe("a test in a series", () => {
  const lesson: SeriesLesson = {
    id: 1,
    sectionId: 7,
    lessonTitle: "Cells",
    mockTestId: 42,
    isTrialLesson: false,
    dripData: null,
  };
  // The half mark checks the rounding: 100.5 is expected as "100 Marks".
  const held: SeriesTest = {
    scheduleStartDate: "2025-01-05T15:07:00",
    scheduleEndDate: "2025-01-06T09:30:00",
    totalQuestions: 25,
    totalMarks: 100.5,
    mockTestDuration: 60,
  };
  // The two mock functions are shared by the tests of this group. Only the menu test presses
  // anything, which is why it can expect exactly one call.
  const offer: TestOffer = {
    primaryActionText: "retake test",
    primaryAction: jest.fn(),
    isPrimaryActionDisabled: false,
    secondaryAction: jest.fn(),
    isSecondaryActionDisabled: true,
    isTestCompleted: false,
  };
  // Month 0 is January, so this is January 5th, 3:07 pm, in the time zone of the machine that runs
  // the test.
  const later = { isReleased: false, lessonReleaseDateInMiliSeconds: new Date(2025, 0, 5, 15, 7).getTime() };
  interface Given {
    lesson?: Partial<SeriesLesson>;
    test?: Partial<SeriesTest>;
    offer?: Partial<TestOffer>;
    isBought?: boolean;
  }
  // Lays the given fields over the fixtures, so that a case names only what differs. The course
  // contains test 42 alone, which makes a lesson with test 43 unavailable.
  const draw = (given: Given) =>
    render(
      <SeriesTestCard
        lesson={{ ...lesson, ...given.lesson }}
        mockTests={{ mockTestIds: [42], mockTestDetails: { 42: { ...held, ...given.test } } }}
        offer={{ ...offer, ...given.offer }}
        isBought={given.isBought ?? true}
      />,
    );

  // These cases also fix the order of the rules. The closed test is completed as well, yet
  // "Closed" wins. A duration of 0 drops the minutes, and a release date that is invalid, or that
  // belongs to a series not yet bought, leaves only "Scheduled".
  test.each<[string, Given, string]>([
    ["that can be taken", {}, "25 Questions • 100 Marks • 60 Minutes"],
    [
      "on trial",
      { lesson: { isTrialLesson: true }, test: { mockTestDuration: 0 } },
      "25 Questions • 100 Marks Free",
    ],
    ["without questions", { test: { totalQuestions: 0 } }, "No Questions Available"],
    ["that was submitted", { offer: { isTestCompleted: true } }, "Completed"],
    [
      "that is closed",
      { offer: { isTestCompleted: true, testSeriesHandlerStatus: "CLOSED" } },
      "Closed on Jan 6th 25 at 09:30 am",
    ],
    [
      "that is scheduled",
      { offer: { testSeriesHandlerStatus: "SCHEDULED" } },
      "Scheduled on Jan 5th 25 at 03:07 pm",
    ],
    ["that opens later", { lesson: { dripData: later } }, "Scheduled On Jan 5, 2025 3:07 PM"],
    [
      "that opens on an unknown day",
      { lesson: { dripData: { isReleased: false, lessonReleaseDateInMiliSeconds: Number.NaN } } },
      "Scheduled",
    ],
    ["that opens later, before buying", { lesson: { dripData: later }, isBought: false }, "Scheduled"],
    ["that the course doesn't contain", { lesson: { mockTestId: 43 } }, "Unavailable"],
  ])("%s", (_, given, expected) => {
    draw(given);
    // Drops the title and texts without a letter or digit. Joining the rest turns "Closed" and "on
    // Jan 6th 25 at 09:30 am" into one sentence.
    const facts = texts().filter((text) => /\w/.test(text) && text !== lesson.lessonTitle);
    expect(facts.join(" ")).toBe(expected);
  });

  test("opens a menu when pressed, and runs the selected action", () => {
    // The test renderer has no layout, so both methods are replaced. They report the same box at
    // once: 24 by 24, at 300, 200 in the window.
    const view = View.prototype as unknown as Record<"measure" | "measureInWindow", (report: Report) => void>;
    jest.spyOn(view, "measure").mockImplementation((report) => report(0, 0, 24, 24, 300, 200));
    jest.spyOn(view, "measureInWindow").mockImplementation((report) => report(300, 200, 24, 24));
    draw({});
    // The title has no handler. The event climbs to the nearest ancestor that has one, which is
    // the row.
    fireEvent.press(screen.getByText("Cells"));
    fireEvent.press(screen.getByText("Retake Test"));
    expect(offer.primaryAction).toHaveBeenCalledTimes(1);
    expect(screen.queryByText("Retake Test")).toBeNull();
    fireEvent.press(screen.getByText("Cells"));
    fireEvent.press(screen.getByRole("menuitem", { name: "View Result", disabled: true }));
    expect(screen.queryByText("Retake Test")).toBeNull();
  });
});

describe("the sections of a series", () => {
  const titles = ["Cells", "Roots", "Leaves", "Plant cells"];
  // Ids start at 1. "Cells" belongs to section 7, the other three to section 8. The cast is needed
  // because only the fields that the list reads are filled in.
  const lessonDetails = Object.fromEntries(
    titles.map((lessonTitle, index) => [
      index + 1,
      { id: index + 1, sectionId: index < 1 ? 7 : 8, lessonTitle } as SeriesLesson,
    ]),
  );
  // The list groups tests by the `sectionId` of each lesson. It doesn't read `lessonIds`, which is
  // here for the type.
  const sectionDetails = {
    7: { id: 7, sectionTitle: "One", lessonIds: [1] },
    8: { id: 8, sectionTitle: "Two", lessonIds: [2, 3, 4] },
  };
  const rows = () => texts().filter((text) => /^(One|Two)$/.test(text) || titles.includes(text));
  const list = (currentSectionId: number) => (
    <ViewportScroll>
      <TestSeriesSyllabus
        sections={{ sectionIds: [7, 8], sectionDetails }}
        lessons={{ lessonIds: [1, 2, 3, 4], lessonDetails }}
        currentSectionId={currentSectionId}
        drawSection={({ sectionTitle }, _index, _isOpen, toggle) => (
          <Text onPress={toggle}>{sectionTitle}</Text>
        )}
        drawTest={({ id, lessonTitle }) => <Text key={id}>{lessonTitle}</Text>}
      />
    </ViewportScroll>
  );

  test("open one at a time, starting with the current section, even if it is known late", () => {
    // No section has the id 0, so none is open at first. As the learner hasn't chosen a section
    // yet, the 8 of the second render still takes effect.
    render(list(0));
    screen.rerender(list(8));
    expect(rows()).toEqual(["One", "Two", "Roots", "Leaves", "Plant cells"]);
    fireEvent.press(screen.getByText("One"));
    expect(rows()).toEqual(["One", "Cells", "Two"]);
    // Closing stores 0 as the chosen id, not undefined. Otherwise the current section, 8, would
    // open again.
    fireEvent.press(screen.getByText("One"));
    expect(rows()).toEqual(["One", "Two"]);
  });

  test("are replaced by search results, and come back if nothing was found", () => {
    render(list(7));
    fireEvent.press(screen.getByRole("button", { name: "Search" }));
    const field = screen.getByPlaceholderText("Search Tests");
    // Typing only stores the text. The search runs when the field loses focus, so both events are
    // needed.
    const search = (text: string) => {
      fireEvent.changeText(field, text);
      fireEvent(field, "blur");
    };
    // The hits come from both sections, ignore case and are listed without section titles.
    search("cell");
    expect(rows()).toEqual(["Cells", "Plant cells"]);
    // An empty result falls back to the sections, with the current section open.
    search("zzzz");
    expect(rows()).toEqual(["One", "Cells", "Two"]);
    expect(screen.getByText("No results found")).toBeTruthy();
    // No blur follows here: changing the text is enough to hide the message.
    fireEvent.changeText(field, "zzz");
    expect(screen.queryByText("No results found")).toBeNull();
  });
});

describe("attempts at a test", () => {
  const attempted: AttemptedTest = {
    currentRetakeCount: 2,
    maxRetakesAllowed: 3,
    totalMarks: 10,
    resultScheduleTime: null,
    firstSubmittedStatus: 2,
    firstAttemptScore: 7.5,
    firstAttemptIsUnderEvaluation: false,
    firstAttemptIsUnderRevaluation: false,
    latestSubmittedStatus: 2,
    latestAttemptScore: 9,
    secondAttemptIsUnderEvaluation: false,
    secondAttemptIsUnderRevaluation: false,
  };
  // Relative to the current time, so that the cases don't depend on the day on which they run. An
  // hour has 3,600,000 milliseconds.
  const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  // A single attempt is read from the `first…` fields. The latest score is set to the same 7.5,
  // because the attempt is the first and the latest at once.
  const once = { currentRetakeCount: 1, latestAttemptScore: 7.5 };

  // In the case without a limit, the first status is 0, so only the latest attempt is listed. In
  // the last case, the result is also an hour away, but a pending evaluation is reported before a
  // pending announcement.
  test.each<[string, Partial<AttemptedTest>, string[]]>([
    ["none", { currentRetakeCount: 0 }, []],
    ["two", {}, ["Latest Attempt (Retakes 2 of 3)", "9.00 of 10", "First Attempt", "7.50 of 10"]],
    [
      "two without a limit",
      { maxRetakesAllowed: 0, firstSubmittedStatus: 0 },
      ["Latest Attempt (2 Retakes)", "9.00 of 10"],
    ],
    ["one", once, ["First Attempt", "7.50 of 10"]],
    [
      "one with a result that is published later",
      { ...once, resultScheduleTime: inHours(1) },
      ["First Attempt", "Announcement"],
    ],
    [
      "one with a published result",
      { ...once, resultScheduleTime: inHours(-1) },
      ["First Attempt", "7.50 of 10"],
    ],
    [
      "one that is still being evaluated",
      { ...once, firstAttemptIsUnderEvaluation: true, resultScheduleTime: inHours(1) },
      ["First Attempt", "Evaluation Pending"],
    ],
  ])("%s", (_, more, expected) => {
    render(
      <ResultOverview
        isLive
        isHeld
        quizData={{ ...attempted, ...more }}
        width={300}
        getDateTime={() => ({ date: "Jan 5th", time: "noon" })}
        onSeeResult={jest.fn()}
        onTake={jest.fn()}
      />,
    );
    // Picks the headings, scores and states, and ignores the other texts of the overview.
    const said = /Attempt| of 10|^Announcement|Pending/;
    expect(screen.queryAllByText(said).map(({ props }) => props.children)).toEqual(expected);
  });
});
