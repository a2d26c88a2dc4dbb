import type { Answer, Answers, ProfileAttributes, ProfileFieldNode } from "../profile/models";
import { followUpOf, getAllChildFieldsIds, getParentProfileField, isAnsweredBy } from "../profile/tree";

/** The school's profile questions in order, and the attributes that contain their texts and rules. */
export interface Questionnaire {
  profileFields: readonly ProfileFieldNode[];
  allProfileFieldsAttributes: ProfileAttributes;
}

interface Place {
  /**
   * The index of the top-level question. A follow-up question has the index of the question that it belongs
   * to.
   */
  currentProfileFieldIdx: number;
  currentDisplayingProfileField: ProfileFieldNode | null;
}

/** The current profile question and all answers. They are kept until the learner leaves the screen. */
export interface Visit extends Place {
  /** The answers by question id, including those to questions that were not shown. */
  updatedProfileFields: Answers;
  validationErrors: { isValid: boolean; errorMessage: string };
}

const noErrors = { isValid: true, errorMessage: "" };

function topLevelPlaces({ profileFields, allProfileFieldsAttributes }: Questionnaire): Place[] {
  const places = profileFields.map((node, index) => ({
    currentProfileFieldIdx: index,
    currentDisplayingProfileField: node,
  }));
  return places.filter((place) => allProfileFieldsAttributes[place.currentDisplayingProfileField.id]);
}

/** The next question: the follow-up question of the selected option, or else the next top-level question. */
export function nextPlace(visit: Visit, questions: Questionnaire): Place | undefined {
  const { currentProfileFieldIdx, currentDisplayingProfileField: shown, updatedProfileFields } = visit;
  const followUp =
    shown && followUpOf(shown, updatedProfileFields[shown.id], questions.allProfileFieldsAttributes);
  if (followUp) return { currentProfileFieldIdx, currentDisplayingProfileField: followUp };
  return topLevelPlaces(questions).find((place) => place.currentProfileFieldIdx > currentProfileFieldIdx);
}

export function previousPlace(visit: Visit, questions: Questionnaire): Place | undefined {
  const { currentProfileFieldIdx, currentDisplayingProfileField: shown } = visit;
  const parent = shown && getParentProfileField(shown.id, questions.profileFields);
  if (parent) return { currentProfileFieldIdx, currentDisplayingProfileField: parent };
  return topLevelPlaces(questions).findLast((place) => place.currentProfileFieldIdx < currentProfileFieldIdx);
}

/**
 * Starts with the learner's stored answers and the first question. Questions without an attribute are skipped, because
 * the attribute contains the question's text.
 */
export function startVisit(questions: Questionnaire, learnerProfileData: Answers): Visit {
  const ids = Object.keys(questions.allProfileFieldsAttributes).map(Number);
  const visit: Visit = {
    currentProfileFieldIdx: -1,
    currentDisplayingProfileField: null,
    updatedProfileFields: Object.fromEntries(ids.map((id) => [id, learnerProfileData[id]])),
    validationErrors: noErrors,
  };
  return { ...visit, ...nextPlace(visit, questions) };
}

/** Stores the result of a validation. False means that the answer is valid. */
export const withProblem = (visit: Visit, problem: string | false): Visit => ({
  ...visit,
  validationErrors: problem ? { isValid: false, errorMessage: problem } : noErrors,
});

/**
 * Validates the current answer and opens the next question. An answer with a follow-up question is not validated,
 * because it is always one of the school's options.
 */
export function goToNextProfileField(
  visit: Visit,
  questions: Questionnaire,
  check: () => string | false,
): Visit {
  const place = nextPlace(visit, questions);
  if (!place) return visit;
  const isFollowUp = place.currentProfileFieldIdx === visit.currentProfileFieldIdx;
  const problem = !isFollowUp && check();
  return problem ? withProblem(visit, problem) : { ...visit, ...place, validationErrors: noErrors };
}

export function goToPreviousProfileField(visit: Visit, questions: Questionnaire): Visit {
  const place = previousPlace(visit, questions);
  return place ? { ...visit, ...place, validationErrors: noErrors } : visit;
}

const withAnswers = (visit: Visit, answers: Answers): Visit => ({
  ...visit,
  updatedProfileFields: { ...visit.updatedProfileFields, ...answers },
});

/** Selects an option, and deletes the answers to all follow-up questions of the current question. */
export function onSelectionValueChange(visit: Visit, item: { key: string | number }): Visit {
  const { currentDisplayingProfileField: shown, updatedProfileFields } = visit;
  if (!shown || isAnsweredBy(updatedProfileFields[shown.id], item)) return visit;
  const obsolete = getAllChildFieldsIds(shown.values).filter((id) => id in updatedProfileFields);
  return withAnswers(visit, {
    ...Object.fromEntries(obsolete.map((id) => [id, null])),
    [shown.id]: item.key,
  });
}

export function onValueChange(visit: Visit, answer: Answer): Visit {
  const shown = visit.currentDisplayingProfileField;
  return shown && shown.id in visit.updatedProfileFields ? withAnswers(visit, { [shown.id]: answer }) : visit;
}
