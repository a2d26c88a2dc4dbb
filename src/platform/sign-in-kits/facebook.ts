import { type SignInKits, signInError, signInFailures } from "./contract";

export const signInWithFacebook: SignInKits["facebook"] = async (permissions) => {
  const { AccessToken, LoginManager, Settings } = await import("react-native-fbsdk-next");
  // Nobody is told anything before a learner asks for it.
  Settings.initializeSDK();
  const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
  if (isCancelled) return null;
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw signInError(signInFailures.REFUSED, "Facebook gave no access token");
  return { userId: token.userID, accessToken: token.accessToken };
};
