import { stateBundle } from "@/core/store";
import { apiStatus, profileFieldsStates } from "../constants";

const ProfileFieldsInitialState = {
  fetchStatus: apiStatus.IDLE as number,
  profileFieldsState: profileFieldsStates.IDLE as number,
  allProfileFieldsAttributes: {},
  learnerProfileData: {},
  profileFields: [],
  error: { errorCode: 0, errorMessage: "" },
};

declare global {
  interface StoreStates {
    profileFields: typeof ProfileFieldsInitialState;
  }
}

/** The school's questions about its learners, and the answers. */
export const profileFieldsBundle = stateBundle("profileFields", ProfileFieldsInitialState);
