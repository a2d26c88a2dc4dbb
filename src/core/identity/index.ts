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
