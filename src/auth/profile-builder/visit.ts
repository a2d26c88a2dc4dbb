import type { Answer, Answers, ProfileAttributes, ProfileFieldNode } from "../profile/models";
import { followUpOf, getAllChildFieldsIds, getParentProfileField, isAnsweredBy } from "../profile/tree";

/** What the school asks: the questions in their order, and what the platform says of each. */
export interface Questionnaire {
  profileFields: readonly ProfileFieldNode[];
  allProfileFieldsAttributes: ProfileAttributes;
}

interface Place {
  /** Among the top-level questions; a follow-up stands at the place of the one it belongs to. */
  currentProfileFieldIdx: number;
  currentDisplayingProfileField: ProfileFieldNode | null;
}

/** One way through the questions, from opening the screen to leaving it. */
export interface Visit extends Place {
  /** One for every question that the platform describes, asked or not. */
  updatedProfileFields: Answers;
  /** What the last check had against the answer shown. */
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

/** Where the learner comes next: first to the follow-up of what they chose. */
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

/** Begins at the first question that can be asked, with what the learner has answered before. */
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

/** The visit after the check of the answer shown; false means that there is nothing against it. */
export const withProblem = (visit: Visit, problem: string | false): Visit => ({
  ...visit,
  validationErrors: problem ? { isValid: false, errorMessage: problem } : noErrors,
});

/** An answer that opens a follow-up is one of the school's own and needs no check. */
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

/** Another choice takes back what was answered to the follow-ups of the last one. */
export function onSelectionValueChange(visit: Visit, item: { key: string | number }): Visit {
  const { currentDisplayingProfileField: shown, updatedProfileFields } = visit;
  if (!shown || isAnsweredBy(updatedProfileFields[shown.id], item)) return visit;
  const obsolete = getAllChildFieldsIds(shown.values).filter((id) => id in updatedProfileFields);
  return withAnswers(visit, {
    ...Object.fromEntries(obsolete.map((id) => [id, null])),
    [shown.id]: item.key,
  });
}

/** Keeps what is typed or picked for the question shown. */
export function onValueChange(visit: Visit, answer: Answer): Visit {
  const shown = visit.currentDisplayingProfileField;
  return shown && shown.id in visit.updatedProfileFields ? withAnswers(visit, { [shown.id]: answer }) : visit;
}
