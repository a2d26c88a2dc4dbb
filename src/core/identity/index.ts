// Code outside views uses these functions to find out who is signed in, instead of reading the members of `AuthData`.
// Views use two selectors instead: `selectSharedIsUserLoggedIn`, and `selectSignedInLearner`, which returns the data
// about the learner that may be passed to the school's web pages.
export {
  type AuthData,
  type ConsentDetails,
  type Refusal,
  type UserLoginStatus,
  type UserLoginType,
  userLoginStatus,
  userLoginType,
} from "./authRecord";
export { isSignedIn, learnerOf } from "./learner";
