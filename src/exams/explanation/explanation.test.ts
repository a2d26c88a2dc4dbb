/*
 * Tests the explanation bundle in a real store against a mocked server. The helper simulates
 * navigation, lets pending work settle and exposes the requests that were sent, so the tests
 * trigger fetches by opening screens and not by calling the fetch action. They cover reuse of a
 * URL, retry after a failure, late responses and unusable route parameters.
 */
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { answerExplanationBundle } from "./answerExplanationBundle";

const { SUCCESS, FAILED } = fetchStatus;
const ASKED = "/learner/v8/question_contents/";

/** Creates a store and a mocked server. `reply` returns the server's response for a question's id. */
function openTest(reply: (question: string) => unknown) {
  // The part of the URL after the endpoint's path is the question id as a string, for example
  // "7001".
  const { store, facts, sent } = openCourses([answerExplanationBundle()], (url) =>
    reply(url.split(ASKED)[1]),
  );
  const goTo = async (currentScreen: string, params: object) => {
    // The reactor reads the screen from this selector, while the reducer reads it from the
    // message. Both must name the same screen, and this one is set first so that it is right when
    // the message is dispatched.
    facts.selectNavigationCurrentScreen = currentScreen;
    store.dispatch(navigated(currentScreen, { params: { ...params } }));
    await settle();
  };
  // The text has a default, because it matters only to the test that compares two visits.
  const explain = (currentQuestionId: number, answerDescription = "why") =>
    goTo(screens.ANSWER_EXPLANATION, { currentQuestionId, quizId: 6001, answerDescription });
  return { store, sent, goTo, explain, shown: () => store.selectCurrentQuestionExplanationDetail() };
}

const signed = (question: string) => ({ content_signed_url: `https://c.test/${question}/*?sig=1` });

test("fetches the signed URL of a question once, and takes its text from each navigation", async () => {
  const test = openTest(signed);
  await test.explain(7001, "first");
  expect(test.sent).toMatchObject([{ params: { quiz_id: 6001, device_type: 1 } }]);
  await test.explain(7002);
  await test.goTo(screens.TEST_PLAYER, { id: 6001 });
  await test.explain(7001, "second");
  // Three openings lead to two requests: the second visit to 7001 finds the status SUCCESS and
  // keeps the URL, although another question and another screen came between.
  expect(test.sent).toHaveLength(2);
  expect(test.shown()).toMatchObject({
    fetchStatus: SUCCESS,
    contentSignedUrl: "https://c.test/7001/*?sig=1",
    answerExplanation: "second",
  });
  test.store.doClearExplanationData();
  // After clearing, the current ids are 0 again, so there is no current detail.
  expect([test.shown(), test.store.selectExplanationCurrentQuizId()]).toEqual([null, 0]);
});

test("shows the error of a failed request, and sends it again on the next visit", async () => {
  // Replaces console.error with an empty function, so the expected failure doesn't clutter the
  // test output.
  jest.spyOn(console, "error").mockImplementation();
  let isDown = true;
  const test = openTest((question) => {
    if (isDown) throw "The library is closed";
    return signed(question);
  });
  await test.explain(7001);
  expect(test.shown()).toMatchObject({
    fetchStatus: FAILED,
    error: { errorMessage: "The library is closed" },
  });
  isDown = false;
  // Reopening turns FAILED into IDLE, which lets the reactor send the request again.
  await test.explain(7001);
  expect(test.shown()?.fetchStatus).toBe(SUCCESS);
});

test("assigns a late response to the question for which it was requested", async () => {
  const answers: Record<string, (reply: unknown) => void> = {};
  // Stores the resolve function of each question's promise, so the test decides in which order the
  // responses arrive.
  const test = openTest((question) => new Promise((resolve) => (answers[question] = resolve)));
  await test.explain(7001);
  await test.explain(7002);
  answers[7001](signed("7001"));
  await settle();
  // Question 7002 is open, so the response for 7001 must not end its loading state.
  expect(test.shown()?.fetchStatus).toBe(fetchStatus.IN_PROGRESS);
  // An empty response still counts as a success, but leaves the URL undefined.
  answers[7002]({});
  await settle();
  expect(test.shown()).toMatchObject({ fetchStatus: SUCCESS, contentSignedUrl: undefined });
  expect(test.store.selectAnswerExplanationDetails()[7001].contentSignedUrl).toContain("/7001/");
});

test("sends no request without a question id, and accepts an invalid list of slides", async () => {
  const test = openTest(signed);
  // Without a question id the current id becomes 0. The slides are an object here, not a list, and
  // must not cause an exception.
  await test.goTo(screens.ANSWER_EXPLANATION, { answerExplanation: { src: "Moss.pdf" } });
  expect([test.shown(), test.sent]).toEqual([null, []]);
  await test.goTo(screens.ANSWER_EXPLANATION, {
    currentQuestionId: 5,
    answerExplanation: [null, { src: "Moss.pdf", src_type: 8, state: 4 }],
  });
  // The null entry is dropped before the slides are numbered, so the remaining slide has id 0 and
  // not 1.
  expect(test.shown()?.answerExplanationSlideData).toMatchObject({
    slideIds: [0],
    slideDetails: { 0: { fileName: "Moss.pdf", startFile: null, contentPath: null } },
  });
});
