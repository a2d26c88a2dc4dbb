import { navigationGate, type PageRoute, SchoolPage } from "@/navigation";
import { queryOf, segment, useTestPage } from "../useTestPage";

/**
 * Embeds the school's web page with the report of a test. The page expects the number of attempts as `resultType`. If
 * `resultType` is 1, the page shows the first attempt, otherwise the latest one.
 */
function TestReport({ route }: { route: PageRoute<"testResult"> }) {
  const { mockTestId, retakeCount, lessonId = 0 } = route.params ?? {};
  const page = useTestPage({
    path: `/learn/mock-test/${segment(mockTestId)}/report`,
    query: queryOf({ qid: mockTestId, resultType: retakeCount, lessonId }),
    changesCourse: true,
  });
  return <SchoolPage {...page} />;
}

export default navigationGate(TestReport);
