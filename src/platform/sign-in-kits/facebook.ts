import { type SignInKits, signInError, signInFailures } from "./contract";

export const signInWithFacebook: SignInKits["facebook"] = async (permissions) => {
  const { AccessToken, LoginManager, Settings } = await import("react-native-fbsdk-next");
  // The SDK sends data to Facebook once it is initialized, so it is only initialized for learners who sign in with
  // Facebook.
  Settings.initializeSDK();
  // The SDK remembers the last user, and rejects a sign-in by anyone else on the same phone.
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
  if (isCancelled) return null;
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw signInError(signInFailures.REFUSED, "Facebook gave no access token");
  return { userId: token.userID, accessToken: token.accessToken };
};
