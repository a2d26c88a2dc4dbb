/*
 * Lays out the page of a single test, both for learners who hold it in full and for those who
 * don't. `useTest` works out the state of the test once, and the state, end time, statistics,
 * attempts and button all receive that same `now`. Inside the frame, nothing is drawn until there
 * are course details.
 */
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { FeatureRows } from "../layout/FeatureRows";
import { Header } from "../layout/Header";
import { isFullyHeld } from "../layout/holding";
import { ProductFrame } from "../layout/ProductFrame";
import { Validity } from "../layout/Validity";
import type { ProductViewProps } from "../page/model";
import { Attempts, TakeOrBuy } from "./TakeOrBuy";
import { TestEnd, TestState, TestStats } from "./TestFacts";
import { useTest } from "./useTest";

/** Dashboard of a single test. Learners without full access can buy the test here. */
export default function DefaultTestDashboard(view: ProductViewProps) {
  const { data, helper } = view;
  const course = data.courseData.courseDetails;
  // Hooks must run on every render, so this comes before the check of `course`. `useTest` accepts
  // a missing course.
  const now = useTest(view);
  // Also places the description: below the header without full access, after the button with it.
  const isHeld = isFullyHeld(data.courseAccessData);
  return (
    <ProductFrame view={view} product={course}>
      {course && (
        <>
          <Header data={data} product={course} hasRating={false} />
          {!isHeld && <Description product={course} />}
          <TestState now={now} label="Status" />
          <Validity product={course} helper={helper} />
          <TestEnd now={now} />
          <TestStats now={now} helper={helper} />
          <Attempts view={view} now={now} />
          <TakeOrBuy view={view} now={now} />
          {isHeld && <Description heading product={course} />}
          <FeatureRows view={view} />
          <Extras view={view} product={course} />
        </>
      )}
    </ProductFrame>
  );
}
