/*
 * Tests the Google sign-in through the real JavaScript library, with only its native module
 * replaced. The first test covers the account and the logout before it, the second how native
 * error codes become the app's codes.
 */
import { NativeModules } from "react-native";
import { signInKits } from ".";

// Mocks only the library's native module, `RNGoogleSigninModule.java`, which returns users in this format.
const user = {
  id: "g1",
  name: null,
  givenName: null,
  familyName: null,
  email: "maya@school.test",
  photo: null,
};
const native = {
  getConstants: () => ({
    SIGN_IN_CANCELLED: "12501",
    IN_PROGRESS: "ASYNC_OP_IN_PROGRESS",
    PLAY_SERVICES_NOT_AVAILABLE: "PLAY_SERVICES_NOT_AVAILABLE",
  }),
  configure: jest.fn(async () => null),
  signOut: jest.fn(async () => null),
  playServicesAvailable: jest.fn(async () => true),
  signIn: jest.fn(async () => ({ user, idToken: "t", serverAuthCode: "c", scopes: [] })),
};
// This works after the imports because `signInWithGoogle` loads the library only when it is
// called.
Object.defineProperty(NativeModules, "RNGoogleSignin", { value: native });

const signIn = () => signInKits.google({ webClientId: "w", scopes: ["email"] });
const refusal = (code: string) => Object.assign(new Error(code), { code });

test("the learner can choose the account at each sign-in", async () => {
  expect(await signIn()).toEqual({ idToken: "t", id: "g1", name: null, email: "maya@school.test" });
  expect(native.signOut).toHaveBeenCalledTimes(1);
});

// The code "7" has no entry in the mapping, so it is passed on unchanged.
test.each<[string, "signIn" | "playServicesAvailable", string]>([
  ["12501", "signIn", "cancelled"],
  ["ASYNC_OP_IN_PROGRESS", "signIn", "in_progress"],
  ["PLAY_SERVICES_NOT_AVAILABLE", "playServicesAvailable", "no_services"],
  ["7", "signIn", "7"],
])("the error %s of %s is reported as %j", async (code, call, told) => {
  // If the logout ran before the check of the Play services, the sign-in would report "17" instead
  // of "no_services".
  native.signOut.mockImplementation(async () => {
    if (call === "playServicesAvailable") throw refusal("17");
    return null;
  });
  native[call].mockRejectedValueOnce(refusal(code));
  await expect(signIn()).rejects.toMatchObject({ code: told });
});
