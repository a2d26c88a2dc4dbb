import { navigationGate, type PageRoute, SchoolPage } from "@/navigation";
import { queryOf, segment, useTestPage } from "../useTestPage";

/** What became of one attempt. The classroom tells the first from the latest by the number of attempts. */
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
