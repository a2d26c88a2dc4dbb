import { QUIZ_MODE, RESULT_TYPE } from "@/core/quiz";
import type { PageParams } from "@/navigation";
import { queryOf, segment } from "../useTestPage";

/** Path and query of the web page where a test is taken or its solutions are shown. */
export function testAddress({ id, mode, qId, resultType, lessonId }: PageParams<"testPlayer">) {
  const solutions = mode === QUIZ_MODE.SOLUTION_MODE ? "/report/solutions" : "";
  return {
    path: `/learn/mock-test/${segment(id)}${solutions}`,
    query: queryOf({
      id,
      mode,
      qId: qId ?? 0,
      resultType: resultType ?? RESULT_TYPE.LATEST,
      testPlayerLessonId: lessonId ?? 0,
    }),
  };
}
