/*
 * Turns the store's values and the current visit into one flat record from which the screen is
 * drawn. `constructData` merges the progress of requests, the details of the current question and
 * a few flags of its own. It changes nothing and is called again at each render of
 * `useProfileBuilder`. The type `ProfileFieldsRecord` is derived from its result, so a property
 * added or renamed here changes the props of the components too.
 */
import { apiStatus, DataType, profileFieldsStates } from "../constants";
import type { Answer, ProfileFieldsInitialState } from "../profile/models";
import { convertSelectOptions, isAnsweredBy } from "../profile/tree";
import { validateField } from "../profile/validation";
import { isFieldMobile } from "../record/isFieldMobile";
import { nextPlace, previousPlace, type Questionnaire, type Visit } from "./visit";

/**
 * The names must match those that the selectors produce in `useProfileBuilder`, because the
 * selected values are passed on as they are.
 */
export interface BuilderSituation extends Questionnaire {
  profileFieldsFetchStatus: ProfileFieldsInitialState["fetchStatus"];
  profileFieldsState: ProfileFieldsInitialState["profileFieldsState"];
  profileFieldsError: ProfileFieldsInitialState["error"];
  profileFieldsData: ProfileFieldsInitialState["profileFieldsData"];
  isMobileVerified: boolean;
  sharedUserMobileNum: string | null;
}

interface Inputs {
  situation: BuilderSituation;
  /** Undefined until the profile questions have loaded. */
  visit?: Visit;
  isEdit: boolean;
  isProfileSaveSuccess: boolean;
}

const { IDLE, INPROGRESS, FAILED } = apiStatus;
const { UPDATE_PROFILE_FIELDS_DATA } = profileFieldsStates;

/** If the school sets no limit, learners can always skip the profile questions. */
export const isSkipLimitReached = ({ profileFieldsData }: Pick<BuilderSituation, "profileFieldsData">) => {
  const { currentProfileSkipCount: skipped, maxSkipCount: most } = profileFieldsData ?? {};
  // With a limit of 3, the result is false after 2 skips and true after 3. Until the counts have
  // loaded they are not numbers, so the limit doesn't count as reached. The back action in
  // `useExit` uses the same check as the skip button.
  return typeof skipped === "number" && typeof most === "number" && skipped >= most;
};

/**
 * Fetching and saving share one status in the store, so `profileFieldsState` is needed to tell
 * which of them is running or has failed.
 */
function progressOf({ situation, visit }: Inputs) {
  const { profileFieldsFetchStatus: status, profileFieldsState: operation } = situation;
  const isUpdate = operation === UPDATE_PROFILE_FIELDS_DATA;
  const isUnderWay = status === IDLE || status === INPROGRESS;
  const hasFailed = status === FAILED;
  // During a save, `isSaving` is true but the page doesn't count as loading, so the current
  // question can stay. Right after a successful fetch there is no visit until the effect in
  // `useVisit` has run, and the page still counts as loading for that moment. If a later fetch
  // fails while a visit exists, `hasNoQuestions` stays false.
  return {
    isProfileFieldsPageLoading: (isUnderWay && !isUpdate) || (!visit && !hasFailed),
    /** Whether loading the profile questions has failed. */
    hasNoQuestions: !visit && hasFailed,
    isSaving: isUpdate && status === INPROGRESS,
    isProfileFieldSaveFailed: isUpdate && hasFailed,
    profileFieldSaveFailedErrorMessage: situation.profileFieldsError.errorMessage,
  };
}

/** The initial value of a field. For radio buttons, this is the index of the selected option, or -1. */
function startOf(answer: Answer, items: { key: string | number }[] | undefined, isRadio: boolean) {
  // If the second of three options matches, the result is 1. If several match, the last one wins.
  // Other fields start with the stored answer, or with an empty text if there is none.
  return isRadio ? (items ?? []).findLastIndex((item) => isAnsweredBy(answer, item)) : (answer ?? "");
}

function questionOf({ situation, visit }: Inputs) {
  const shown = visit?.currentDisplayingProfileField;
  // Before a visit starts, id 0 is looked up instead. The result can be undefined, so the code
  // below reads it with `?.` and falls back to empty texts.
  const config = situation.allProfileFieldsAttributes[shown?.id ?? 0];
  const { DROPDOWN, DATE, RADIO, NUMERIC } = DataType;
  // The names on the left must stay in the same order as the types on the right.
  const [isDropDownType, isDateType, isRadioButtonType] = [DROPDOWN, DATE, RADIO].map(
    (type) => config?.dataType === type,
  );
  // A phone question is recognised by its label, not by its data type. It also counts as numeric,
  // and it is locked once the number is verified.
  const isPhone = isFieldMobile(config?.label);
  const items = convertSelectOptions(shown?.values);
  return {
    currentFieldConfig: config as typeof config | undefined,
    isDropDownType,
    isDateType,
    isRadioButtonType,
    isTextFieldType: !isDropDownType && !isDateType && !isRadioButtonType,
    isPhoneType: isPhone,
    isNumericFieldType: config?.dataType === NUMERIC || isPhone,
    isTextFieldEditable: !(isPhone && situation.isMobileVerified),
    currentFieldLabel: config?.label ?? "",
    currentFieldPlaceholder: (isDropDownType ? config?.label : config?.placeHolder) ?? "",
    currentFieldDefaultValue: startOf(visit?.updatedProfileFields[shown?.id ?? 0], items, isRadioButtonType),
    selectOrRadioItems: items ?? [],
  };
}

function constructData(inputs: Inputs) {
  const { situation, visit, isEdit, isProfileSaveSuccess } = inputs;
  // Without a visit or a validation result, the question counts as valid and no message is shown.
  const { isValid = true, errorMessage = "" } = visit?.validationErrors ?? {};
  return {
    ...progressOf(inputs),
    ...questionOf(inputs),
    isEdit,
    isProfileSaveSuccess,
    isProfileFieldSkipCountExceeded: isSkipLimitReached(situation),
    shouldShowProfileFields: Boolean(situation.allProfileFieldsAttributes),
    currentFieldValidationCaption: isValid ? "" : errorMessage,
    isNextProfileFieldPresent: Boolean(visit && nextPlace(visit, situation)),
    isPrevProfileFieldPresent: Boolean(visit && previousPlace(visit, situation)),
    isMobileVerified: situation.isMobileVerified,
    sharedUserMobileNum: situation.sharedUserMobileNum,
  };
}

export const ProfieFieldUtils = Object.freeze({ validateField, constructData });
