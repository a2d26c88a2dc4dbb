/*
 * Adapts the quiz panel to the player's slides, passing on the slide's name, lesson and two
 * callbacks.
 */
import { connectLazyLoader, type SlideProps } from "../../core";
import { SectionalQuiz } from "./SectionalQuiz";

export default connectLazyLoader(({ data, params, callbacks }: SlideProps) => (
  <SectionalQuiz
    uri={data.uri}
    lessonId={params.lessonId}
    goToTest={callbacks.goToTest}
    goToTestResults={callbacks.goToTestResults}
  />
));
