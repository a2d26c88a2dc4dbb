export { type AuthData, type ConsentDetails, createAuthData } from "./authRecord";
export {
  type ApiStatus,
  type AuthState,
  apiStatus,
  authState,
  type EmailVerificationType,
  emailVerificationType,
  signupTypes,
  type UserLoginStatus,
  type UserLoginType,
  userLoginStatus,
  userLoginType,
} from "./authTables";
