import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { testActions } from "@/core/quiz";
import { composeStore } from "@/core/store";
import { ratio } from "./measure";

const ANSWERS = 300;
const FIRST = 11;

/** Creates a store in the state in which a learner is taking a test with `count` questions. */
function taking(count: number) {
  const store = composeStore([...firstBundles({}), ...laterBundles()]);
  const sections = [{ id: 4, position: 1 }];
  const quiz = { id: 6002, qcount: count, course_id: 3, duration: 10, test_type: 1 };
  const lastFetchId = 0;
  const response = { quiz, user_quizzes: [], sections };
  store.dispatch({ type: testActions.TEST_INFO_SUCCESS, response, lastFetchId });
  const questions = Array.from({ length: count }, (_, index) => ({
    id: FIRST + index,
    position: index + 1,
    quiz_section_id: 4,
    qtype: 1,
    answer: "1",
  }));
  store.dispatch({ type: testActions.QUESTIONS_API_SUCCESS, response: { questions }, lastFetchId });
  if (!store.selectUserAnswer()[FIRST]) throw new Error("The test has no questions");
  return store;
}

/** Waits until the store has reacted to the answers of the previous round, so that only new answers are measured. */
const reactions = () => new Promise((resolve) => setTimeout(resolve, 50));

/** Compares the time to choose an answer in a test of 500 questions with the time in a test of 10 questions. */
export async function answerQuestions() {
  const [many, few] = [taking(500), taking(10)].map((store) => async () => {
    await reactions();
    const start = performance.now();
    for (let count = 0; count < ANSWERS; count++) store.doMyAnswerUpdate({ id: FIRST, answer: count % 4 });
    return performance.now() - start;
  });
  return ratio(many, few, 16);
}
