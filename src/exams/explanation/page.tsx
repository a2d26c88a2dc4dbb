/*
 * Connects the explanation view to the store and to navigation. The selected values are passed on
 * as the view's data, and the view itself comes from a template selector with a default. The first
 * fetch isn't started here, because the store's bundle reacts to the navigation.
 */
import { useAppStore, useStore } from "@/core/store";
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { AnswerExplanation } from "./AnswerExplanation";

const AnswerExplanationScreen = templateSelector("AnswerExplanationScreen", { default: AnswerExplanation });

function AnswerExplanationPage() {
  const app = useAppStore();
  const data = useStore(
    "selectExplanationCurrentQuestionId",
    "selectCurrentQuestionExplanationDetail",
    "selectExplanationParentProductId",
    "selectExplanationIsFreeProduct",
  );
  // Reads both ids from the store when it is called, so a retry concerns the question that is
  // current at that moment. The view's data doesn't contain the quiz id.
  const onReFetchExplanationData = () =>
    void app.doFetchAnswerExplanationDetail(
      app.selectExplanationCurrentQuizId(),
      app.selectExplanationCurrentQuestionId(),
    );
  return (
    <AnswerExplanationScreen
      data={data}
      callbacks={{ onGoBackCalled: navigateBack, onReFetchExplanationData }}
    />
  );
}

export default navigationGate<PageProps<"answerExplanation">>(AnswerExplanationPage);
