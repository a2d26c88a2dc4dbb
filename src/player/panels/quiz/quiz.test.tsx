/*
 * Renders the test panel for slide names built from key and value pairs, and checks the texts and
 * buttons that appear. Time is faked at noon UTC on 1 March 2026, so start, end and result times
 * lie before or after that moment. The last two tests move the timers forward to cross a start and
 * an end.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { SectionalQuiz } from "./SectionalQuiz";

beforeAll(loadPageTexts);
beforeEach(() => {
  jest.useFakeTimers({ now: new Date("2026-03-01T12:00:00Z") });
});
afterEach(() => jest.useRealTimers());

const known = { name: "Roots", mocktestId: 9, status: 2, submissionStatus: 0, state: 4, marks: 100 };
const goToTest = jest.fn();
const goToTestResults = jest.fn();

/**
 * Later values replace the known ones, and each pair ends with "&": { state: 1 } gives
 * "9.test?name=Roots&mocktestId=9&status=2&submissionStatus=0&state=1&marks=100&".
 */
const nameOf = (values: object) =>
  `9.test?${Object.entries({ ...known, ...values })
    .map(([key, value]) => `${key}=${value}&`)
    .join("")}`;

function open(uri: string) {
  // The two mocks are shared by all tests, so earlier calls have to be forgotten first.
  jest.clearAllMocks();
  render(<SectionalQuiz uri={uri} lessonId={88} goToTest={goToTest} goToTestResults={goToTestResults} />);
}
const isSeen = (text: string | RegExp) => Boolean(screen.queryByText(text));
/**
 * The anchors keep "TAKE QUIZ" from also matching "RETAKE QUIZ".
 */
const all = [/^TAKE QUIZ$/, /^CONTINUE QUIZ$/, /^RETAKE QUIZ$/, /^VIEW RESULTS$/];
/**
 * Cuts "^" and "$" off each pattern to get the label. The labels come in the order of the list
 * above, not in the order on the screen, where the results button comes first.
 */
const buttons = () => all.filter(isSeen).map((label) => label.source.slice(1, -1));

const once = { submissionStatus: 2, firstAttemptSubmissionStatus: 2, retakes: 1, myFirstAttemptMarks: 30 };
/**
 * The expected texts show this as 08:30 pm on March 1st, eight hours behind UTC, so they depend on
 * the time zone in which the tests run.
 */
const ahead = "2026-03-02T04:30:00Z";
const past = "2026-02-27T12:00:00Z";

test.each<[string, object, (string | RegExp)[], string[]]>([
  ["not ready", { state: 1 }, ["Lesson Under Construction"], []],
  ["not published yet", { status: 0 }, ["Coming Soon"], []],
  ["new", { totalQuestions: 20, duration: 0 }, ["100", "Marks", "20", "Questions"], ["TAKE QUIZ"]],
  ["in progress", { submissionStatus: 1 }, [/not submitted, please continue/], ["CONTINUE QUIZ"]],
  ["aborted", { submissionStatus: 3 }, [/was aborted/], ["CONTINUE QUIZ"]],
  ["taken once", once, ["30 / 100", "First Attempt"], ["RETAKE QUIZ", "VIEW RESULTS"]],
  [
    "being evaluated",
    { ...once, secondAttemptIsUnderEvaluation: true },
    ["Evaluation Pending"],
    ["RETAKE QUIZ", "VIEW RESULTS"],
  ],
  ["submitted by timeout", { ...once, submissionStatus: 4 }, ["30 / 100"], ["TAKE QUIZ", "VIEW RESULTS"]],
  [
    "in progress again",
    { ...once, submissionStatus: 1, totalQuestions: 20 },
    ["20", /please continue/],
    ["CONTINUE QUIZ"],
  ],
  [
    "waiting for its results",
    { ...once, resultScheduleTime: ahead },
    [/scheduled for March 1st 2026 at 08:30:00 pm/],
    ["RETAKE QUIZ"],
  ],
  [
    "missed",
    { scheduleEndDate: past },
    ["This Test has been expired on February 27th 2026 at 04:00:00 am"],
    [],
  ],
  [
    "missed, with later results",
    { scheduleEndDate: past, resultScheduleTime: ahead },
    [/has been expired/],
    [],
  ],
  [
    "over",
    { ...once, scheduleEndDate: past },
    ["30 / 100", "This Test has been expired on Feb 27, 2026 4:00 AM"],
    ["VIEW RESULTS"],
  ],
])("shows a test that is %s", (_, values, texts, expected) => {
  open(nameOf(values));
  // Collects the texts that are missing instead of a plain true or false, so that a failure names
  // them.
  expect([texts.filter((text) => !isSeen(text)), buttons()]).toEqual([[], expected]);
  // Holds for each row, because none has a duration above 0.
  expect(isSeen("Duration")).toBe(false);
});

test("offers only the results after the last attempt, and passes on the complete title of the test", () => {
  // The title contains "&" and even a pair that looks like a field. The expected call shows that
  // the last mocktestId counts and that everything before it stays in the title.
  open(
    "9.test?name=R&D&mocktestId=5&mocktestId=9&status=2&submissionStatus=2&state=4&marks=100&myMarks=40&retakes=3&myFirstAttemptMarks=30&firstAttemptSubmissionStatus=2&maxRetakesAllowed=3&",
  );
  for (const text of ["30 / 100", "40 / 100", /\(3\/3\)$/]) expect(isSeen(text)).toBe(true);
  expect(buttons()).toEqual(["VIEW RESULTS"]);
  fireEvent.press(screen.getByText("VIEW RESULTS"));
  expect(goToTestResults).toHaveBeenCalledWith("9", 3, "R&D&mocktestId=5", 88);
});

test("offers a test as soon as its countdown has ended", () => {
  open(nameOf({ scheduleStartDate: "2026-03-01T12:00:05Z" }));
  // The start is five seconds ahead, so there is a countdown and no button yet.
  expect([isSeen("0 D : 0 H : 0 M : 5 S"), buttons()]).toEqual([true, []]);
  act(() => void jest.advanceTimersByTime(5000));
  fireEvent.press(screen.getByText("TAKE QUIZ"));
  expect(goToTest).toHaveBeenCalledWith("9", "Roots");
});

test("doesn't offer a test any more once it has ended", () => {
  open(nameOf({ scheduleEndDate: "2026-03-01T12:00:05Z" }));
  expect(buttons()).toEqual(["TAKE QUIZ"]);
  // No countdown runs here. The redraw that the panel requests for the end time has to replace the
  // button by itself.
  act(() => void jest.advanceTimersByTime(5000));
  expect([isSeen(/has been expired/), buttons()]).toEqual([true, []]);
});
