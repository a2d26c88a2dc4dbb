// `isSignedIn` and `learnerOf` tell code outside views who is signed in. Views use the selectors
// `selectSharedIsUserLoggedIn` and `selectSignedInLearner`. The latter only returns data that may be passed
// to the school's web pages.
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
