/*
 * Requests a login with email and name, and flattens the answer into one account.
 */
import type { SignInKits } from "./contract";

export const signInWithApple: SignInKits["apple"] = async () => {
  const { appleAuth } = await import("@invertase/react-native-apple-authentication");
  const { user, authorizationCode, email, fullName } = await appleAuth.performRequest({
    requestedOperation: appleAuth.Operation.LOGIN,
    requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
  });
  // Apple sends the name only at the first authorization, so later answers give nulls here.
  const { givenName = null, familyName = null } = fullName ?? {};
  return { user, authorizationCode, email, givenName, familyName };
};
