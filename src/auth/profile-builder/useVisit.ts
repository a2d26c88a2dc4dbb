import { useEffect, useRef, useState } from "react";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { formatDate } from "@/core/utils";
import { apiStatus, profileFieldsStates } from "../constants";
import { isFieldMobile } from "../record/isFieldMobile";
import { answerToCheck, toProfileData, validateCurrentProfileField } from "./answers";
import type { ProfileFieldsCallbacks } from "./models";
import {
  goToNextProfileField,
  goToPreviousProfileField,
  onSelectionValueChange,
  onValueChange,
  type Questionnaire,
  startVisit,
  type Visit,
  withProblem,
} from "./visit";

const questionsIn = (store: AppStore): Questionnaire => ({
  profileFields: store.selectProfileFields(),
  allProfileFieldsAttributes: store.selectAllProfileFieldsAttributes(),
});

const isFetched = (store: AppStore) =>
  store.selectProfileFieldsState() !== profileFieldsStates.UPDATE_PROFILE_FIELDS_DATA &&
  store.selectProfileFieldsFetchStatus() === apiStatus.SUCCESS;

/**
 * Keeps the current question and the answers in a ref as well as in the state, because a single press can store an
 * answer and open the next question before the next render.
 */
function useCurrentVisit() {
  const [visit, draw] = useState<Visit>();
  const latest = useRef(visit);
  const change = (next: Visit) => {
    latest.current = next;
    draw(next);
  };
  return { visit, latest, change };
}

/**
 * Shows the first profile question when the questions have been fetched. If they are fetched again, the
 * current question stays.
 */
function useStart({ latest, change }: ReturnType<typeof useCurrentVisit>) {
  const store = useAppStore();
  const { profileFieldsFetchStatus, allProfileFieldsAttributes } = useStore(
    "selectProfileFieldsFetchStatus",
    "selectAllProfileFieldsAttributes",
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each response
  useEffect(() => {
    if (isFetched(store) && !latest.current?.currentDisplayingProfileField)
      change(startVisit(questionsIn(store), store.selectLearnerProfileData()));
  }, [profileFieldsFetchStatus, allProfileFieldsAttributes]);
}

type Stepping = Pick<
  ProfileFieldsCallbacks,
  | ("onNextField" | "onPrevField" | "onSaveProfileField")
  | ("onSelectOrRadioChange" | "onDateOrTextFieldChange")
>;

/** Moves through the profile questions and collects the answers. `save` receives all answers at the end. */
export function useVisit(save: (answers: ReturnType<typeof toProfileData>) => void) {
  const store = useAppStore();
  const current = useCurrentVisit();
  const { latest, change } = current;
  useStart(current);

  /** Answers that the learner can't change are not validated. */
  const check = (visit: Visit, ...[input, t]: Parameters<Stepping["onNextField"]>) => {
    const shown = visit.currentDisplayingProfileField;
    const attribute = store.selectAllProfileFieldsAttributes()[shown?.id ?? 0];
    const isFixed = isFieldMobile(attribute?.label) && store.selectIsMobileVerified();
    const answer = answerToCheck(input, attribute);
    return !isFixed && !attribute?.isReadOnly && validateCurrentProfileField(answer, attribute, t);
  };
  const step = (move: (visit: Visit) => Visit) => {
    if (latest.current) change(move(latest.current));
  };
  const callbacks: Stepping = {
    onNextField: (input, t) =>
      step((visit) => goToNextProfileField(visit, questionsIn(store), () => check(visit, input, t))),
    onPrevField: () => step((visit) => goToPreviousProfileField(visit, questionsIn(store))),
    onSelectOrRadioChange: (item) => step((visit) => onSelectionValueChange(visit, item)),
    onDateOrTextFieldChange: (value, isDate) =>
      step((visit) =>
        onValueChange(visit, isDate && value instanceof Date ? formatDate(value, "YYYY-MM-DD") : value),
      ),
    onSaveProfileField: (input, t) =>
      step((visit) => {
        const problem = check(visit, input, t);
        if (!problem)
          save(
            toProfileData(visit.updatedProfileFields, questionsIn(store), store.selectSharedUserMobileNum()),
          );
        return withProblem(visit, problem);
      }),
  };
  return { visit: current.visit, callbacks };
}
