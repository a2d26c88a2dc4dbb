import { appConfigApiActions, User_Activation_persistKey, type UserActivationType } from "@/core/constants";
import { persist } from "@/core/storage";
import type { Middleware } from "@/core/store";

const VERSION = 0;
const NO_AGE_LIMIT = 0;
const { SESSION_LOCATION_INFO_FETCH_SUCCESS, UPDATE_USER_ACTIVATION_TYPE } = appConfigApiActions;

export const getUserActivationTypeFromPersist = () =>
  persist.getValueSync<UserActivationType>(User_Activation_persistKey, VERSION, NO_AGE_LIMIT);

/**
 * Stores the learner's activation type, such as trial or paid, after each action that may change it. The next start of
 * the app reads the stored type.
 */
export const keepActivationType: Middleware = (store) => (next) => (action) => {
  const result = next(action);
  const mayChange =
    action.type === SESSION_LOCATION_INFO_FETCH_SUCCESS || action.type === UPDATE_USER_ACTIVATION_TYPE;
  const type = mayChange && store.getState().sessionBundle.userDetails?.userActivationType;
  if (type) persist.setValue(User_Activation_persistKey, type, VERSION);
  return result;
};
