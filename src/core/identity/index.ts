// Outside views these tell who is there; nobody reads the record's members past them. Views have selectors for it:
// `selectSharedIsUserLoggedIn`, and `selectSignedInLearner` for what a web page may know of a learner.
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
