/*
 * Runs the Facebook sign-in against a fake SDK that logs its calls, so that the test can compare
 * their order as well as the result.
 */
import { signInKits } from ".";

// `FBLoginManagerModule.java` and `FBAccessTokenModule.java` only work after the SDK was initialized.
const mockOrder: string[] = [];
/**
 * Spread into the login result at call time, so a changed `isCancelled` applies to the next
 * sign-in. The `mock` prefix lets the hoisted `jest.mock` factory use it.
 */
const mockAnswers = { isCancelled: false };
jest.mock("react-native-fbsdk-next", () => ({
  Settings: { initializeSDK: () => void mockOrder.push("start") },
  LoginManager: {
    logOut: () => void mockOrder.push("forget"),
    logInWithPermissions: async () => {
      mockOrder.push("ask");
      return { grantedPermissions: [], declinedPermissions: [], ...mockAnswers };
    },
  },
  AccessToken: { getCurrentAccessToken: async () => ({ accessToken: "t", userID: "f1" }) },
}));

test("the SDK is initialized at the first sign-in, and a build without an app id has no Facebook sign-in", async () => {
  expect(signInKits.hasFacebook).toBe(false);
  expect(await signInKits.facebook(["email"])).toEqual({ userId: "f1", accessToken: "t" });
  expect(mockOrder).toEqual(["start", "forget", "ask"]);
  mockAnswers.isCancelled = true;
  expect(await signInKits.facebook(["email"])).toBeNull();
});
