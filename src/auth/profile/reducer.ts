/*
 * Keeps the state of the profile questions through fetching and updating. A request's first
 * message marks it as in progress, and its success or failure message then sets the final status.
 * A fetch replaces questions, attributes and answers together, whereas an update only merges what
 * was sent.
 */
import type { Failed } from "@/core/app-state";
import { type Action, type Changes, changeBy } from "@/core/store";
import { profileFieldsActions } from "../actionTypes";
import { apiStatus, profileFieldsStates } from "../constants";
import {
  setLearnerProfileUpdatedData,
  setProfileAttributes,
  setProfileFields,
  setProfileFieldsData,
} from "./convert";
import { setLearnerProfileData } from "./learnerAnswers";
import type { ProfileFieldsInitialState as State } from "./models";

/**
 * The reactor that fetches the questions waits for this idle status.
 */
const initial: State = {
  fetchStatus: apiStatus.IDLE,
  profileFieldsState: profileFieldsStates.IDLE,
  allProfileFieldsAttributes: {},
  learnerProfileData: {},
  profileFields: [],
  error: { errorCode: 0, errorMessage: "" },
};

/**
 * Data from earlier requests stays available while the new request runs.
 */
const begin = (profileFieldsState: State["profileFieldsState"]) => (state: State) => ({
  ...state,
  profileFieldsState,
  fetchStatus: apiStatus.INPROGRESS,
});

/**
 * Leaves `profileFieldsState` as it is, so that it still names the request that failed.
 */
const fail = (state: State, { error }: Failed) => ({ ...state, fetchStatus: apiStatus.FAILED, error });

const {
  FETCH_PROFILE_FIELDS_DATA,
  FETCH_PROFILE_FIELDS_DATA_SUCCESS,
  FETCH_PROFILE_FIELDS_DATA_FAILED,
  UPDATE_PROFILE_FIELDS_DATA,
  UPDATE_PROFILE_FIELDS_DATA_SUCCESS,
  UPDATE_PROFILE_FIELDS_DATA_FAILED,
} = profileFieldsActions;

const rules: Changes<State> = {
  [FETCH_PROFILE_FIELDS_DATA]: begin(profileFieldsStates.FETCH_PROFILE_FIELDS_DATA),
  // Invalid settings still end in SUCCESS, with `profileFieldsData` and `profileFields` undefined.
  [FETCH_PROFILE_FIELDS_DATA_SUCCESS]: (state, { data }) => ({
    ...state,
    profileFieldsData: setProfileFieldsData(data),
    allProfileFieldsAttributes: setProfileAttributes(data),
    profileFields: setProfileFields(data),
    learnerProfileData: setLearnerProfileData(data),
    fetchStatus: apiStatus.SUCCESS,
  }),
  [FETCH_PROFILE_FIELDS_DATA_FAILED]: fail,
  [UPDATE_PROFILE_FIELDS_DATA]: begin(profileFieldsStates.UPDATE_PROFILE_FIELDS_DATA),
  // After a skip without answers, `profileData` is undefined and the stored answers keep their
  // values.
  [UPDATE_PROFILE_FIELDS_DATA_SUCCESS]: (state, { isProfileSkipped, profileData }) => ({
    ...state,
    learnerProfileData: setLearnerProfileUpdatedData(state, profileData),
    profileFieldsData: { ...state.profileFieldsData, isProfileSkipped: Boolean(isProfileSkipped) },
    fetchStatus: apiStatus.SUCCESS,
  }),
  [UPDATE_PROFILE_FIELDS_DATA_FAILED]: fail,
};

/**
 * An action that yields no change returns the same state object.
 */
export const reducer = (state: State = initial, action: Action): State =>
  changeBy(rules, state, action) ?? state;
