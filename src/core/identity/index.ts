// Code outside views uses these functions to find out who is signed in, instead of reading the members of `AuthData`.
// Views use the selectors `selectSharedIsUserLoggedIn` and `selectSignedInLearner`; the latter contains what a web
// page may know about the learner.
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
