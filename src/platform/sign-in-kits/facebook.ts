import { type SignInKits, signInError, signInFailures } from "./contract";

export const signInWithFacebook: SignInKits["facebook"] = async (permissions) => {
  const { AccessToken, LoginManager, Settings } = await import("react-native-fbsdk-next");
  // The kit reports to its maker once it is started, so it is started only for learners who sign in by it.
  Settings.initializeSDK();
  // It keeps whoever signed in last, and refuses everybody else on that phone.
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
  if (isCancelled) return null;
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw signInError(signInFailures.REFUSED, "Facebook gave no access token");
  return { userId: token.userID, accessToken: token.accessToken };
};
