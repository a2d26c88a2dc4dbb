import { connectLazyLoader, type SlideProps } from "../../core";
import { SectionalQuiz } from "./SectionalQuiz";

/** The slide of a test. */
export default connectLazyLoader(({ data, params, callbacks }: SlideProps) => (
  <SectionalQuiz
    uri={data.uri}
    lessonId={params.lessonId}
    goToTest={callbacks.goToTest}
    goToTestResults={callbacks.goToTestResults}
  />
));
