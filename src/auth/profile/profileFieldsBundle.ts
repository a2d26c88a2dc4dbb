/*
 * Connects the profile questions to the app's store, with their state, selectors and two requests
 * to the server. The reactor starts the fetch once a logged-in learner is on the profile builder
 * screen and the status is still idle. Both requests report through messages that the reducer
 * turns into state, and they share one `fetchStatus`. Code that needs the result of a particular
 * request must therefore look at `profileFieldsState` as well.
 */
import { type Failed, run } from "@/core/app-state";
import { navigatorScreens } from "@/core/constants";
import { type Bare, type Bundle, createSelector } from "@/core/store";
import { family } from "../actions/family";
import { profileFieldsActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import { apiStatus, profileFieldsStates } from "../constants";
import type { ProfileUpdateResponse } from "../record/answers";
import type {
  ProfileAttributesResponse,
  ProfileDataEntry,
  ProfileFieldNode,
  ProfileFieldsInitialState,
} from "./models";
import { reducer } from "./reducer";

/**
 * If `isProfileSkipped` is true, `profileData` isn't sent to the server.
 */
interface ProfileUpdate {
  isProfileSkipped?: boolean;
  profileData?: ProfileDataEntry[];
  userId: number;
}

/**
 * These declarations merge with the global store interfaces, which gives the selectors, actions
 * and messages below their types.
 */
declare global {
  interface StoreStates {
    profileFields: ProfileFieldsInitialState;
  }
  interface StoreSelectors {
    selectProfileFieldsData: ProfileFieldsInitialState["profileFieldsData"];
    selectProfileFieldsFetchStatus: ProfileFieldsInitialState["fetchStatus"];
    selectProfileFields: ProfileFieldNode[];
    selectAllProfileFieldsAttributes: ProfileFieldsInitialState["allProfileFieldsAttributes"];
    selectProfileFieldsState: ProfileFieldsInitialState["profileFieldsState"];
    selectProfileFieldsError: ProfileFieldsInitialState["error"];
    selectLearnerProfileData: ProfileFieldsInitialState["learnerProfileData"];
  }
  interface StoreActions {
    doFetchProfileFieldsData(): Promise<void>;
    /**
     * Sends the answers to the profile questions, or tells the server that the learner has skipped the
     * questions. `onDone` is only called if the request succeeds.
     */
    doUpdateProfileFieldsData(update: ProfileUpdate, onDone?: () => void): Promise<void>;
  }
  interface StoreMessages {
    [profileFieldsActions.FETCH_PROFILE_FIELDS_DATA]: Bare;
    [profileFieldsActions.FETCH_PROFILE_FIELDS_DATA_SUCCESS]: { data: ProfileAttributesResponse };
    [profileFieldsActions.FETCH_PROFILE_FIELDS_DATA_FAILED]: Failed;
    [profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA]: Bare;
    /**
     * The last two fields come from the request's own arguments and not from the server. The
     * reducer needs them to update the stored answers and the skip flag.
     */
    [profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA_SUCCESS]: {
      data?: ProfileUpdateResponse | null;
      isProfileSkipped?: boolean;
      profileData?: ProfileDataEntry[];
    };
    [profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA_FAILED]: Failed;
  }
}

/**
 * One shared array, so that the selector returns the same reference each time. A new array for
 * each call would look like a change.
 */
const NO_QUESTIONS: ProfileFieldNode[] = [];

const doFetchProfileFieldsData: Bundle["doFetchProfileFieldsData"] = () => (context) =>
  run<ProfileAttributesResponse>(context, {
    ...family(
      profileFieldsActions.FETCH_PROFILE_FIELDS_DATA,
      profileFieldsActions.FETCH_PROFILE_FIELDS_DATA_SUCCESS,
      profileFieldsActions.FETCH_PROFILE_FIELDS_DATA_FAILED,
    ),
    key: "questions",
    request: () => context.httpApi.get(API_URLS.PROFILE_FIELDS_API),
  });

/**
 * A successful fetch also sets the status to SUCCESS, so the status alone wouldn't prove that the
 * update succeeded.
 */
const isUpdated = ({ profileFields }: StoreStates) =>
  profileFields.profileFieldsState === profileFieldsStates.UPDATE_PROFILE_FIELDS_DATA &&
  profileFields.fetchStatus === apiStatus.SUCCESS;

const doUpdateProfileFieldsData: Bundle["doUpdateProfileFieldsData"] =
  ({ isProfileSkipped, profileData, userId }, onDone) =>
  async (context) => {
    // An update either skips or answers. With the skip flag set, the body is just { skip: true }.
    const body = isProfileSkipped ? { skip: true } : { profile_data: profileData };
    await run<ProfileUpdateResponse | null>(context, {
      ...family(
        profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA,
        profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA_SUCCESS,
        profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA_FAILED,
        { isProfileSkipped, profileData },
      ),
      request: () => context.httpApi.put(`${API_URLS.PROFILE_FIELDS_API}/${userId}`, body),
    });
    // The state is read again after the request has ended, because the outcome is in the store.
    // After a failure the status is FAILED and `onDone` isn't called.
    if (isUpdated(context.getState())) onDone?.();
  };

/** The school's profile questions, and the learner's answers. */
export const profileFieldsBundle: Bundle = {
  name: "profileFields",
  getReducer: () => reducer,
  learnerState: "all",
  // Undefined until the questions are fetched, and also after a fetch with invalid settings.
  selectProfileFieldsData: ({ profileFields }) => profileFields.profileFieldsData,
  // The reactor below fetches only while this is IDLE, so neither a success nor a failure starts
  // another fetch by itself.
  selectProfileFieldsFetchStatus: ({ profileFields }) => profileFields.fetchStatus,
  // The questions are undefined if the school's settings can't be parsed. Callers then get an
  // empty list.
  selectProfileFields: ({ profileFields }) => profileFields.profileFields ?? NO_QUESTIONS,
  selectAllProfileFieldsAttributes: ({ profileFields }) => profileFields.allProfileFieldsAttributes,
  // Tells which request was started last, also after it has ended.
  selectProfileFieldsState: ({ profileFields }) => profileFields.profileFieldsState,
  selectProfileFieldsError: ({ profileFields }) => profileFields.error,
  selectLearnerProfileData: ({ profileFields }) => profileFields.learnerProfileData,
  doFetchProfileFieldsData,
  doUpdateProfileFieldsData,
  reactorShouldFetchProfileFields: createSelector(
    "selectProfileFieldsFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    (status, screen, isLoggedIn) =>
      isLoggedIn && screen === navigatorScreens.PROFILE_BUILDER && status === apiStatus.IDLE
        ? { actionCreator: "doFetchProfileFieldsData" }
        : undefined,
  ),
};
