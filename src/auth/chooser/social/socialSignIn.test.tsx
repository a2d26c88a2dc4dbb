/*
 * Runs useSocialSignIn with mocked SDKs, alerts and HTTP calls, and checks what reaches the
 * store's doSocialSignin. A login stays pending until the test calls the function that mockAwait
 * has put into mockKits under the SDK's name, so the test decides when and in which order the
 * providers answer.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { type AppStore, StoreProvider } from "@/core/store";
import { useSocialSignIn } from "./useSocialSignIn";

/**
 * Jest moves the jest.mock calls above the other code, and lets their factories use outer
 * variables like this one only if the names start with mock.
 */
const mockKits: Record<string, (answer: unknown) => void> = {};
const mockAlert = jest.fn();
const mockAwait = (name: string) =>
  new Promise((resolve, reject) => {
    mockKits[name] = (answer) => (answer instanceof Error ? reject(answer) : resolve(answer));
  });

jest.mock("@/platform/sign-in-kits", () => ({
  ...jest.requireActual("@/platform/sign-in-kits/contract"),
  signInKits: { google: () => mockAwait("google"), facebook: () => mockAwait("facebook") },
}));
jest.mock("@/platform/alerts", () => ({ alerts: { alert: (title: string) => mockAlert(title) } }));
jest.mock("@/core/http", () => ({
  executeCall: async () => ({ response: { id: "f1", name: "Fay", email: "fay@x.test" } }),
}));

const doSocialSignin = jest.fn();
const store = {
  subscribe: () => () => undefined,
  selectUserSegmentId: () => 3,
  selectCurrentSegmentPath: () => "1/3",
  doClearAuthData: () => undefined,
  doSocialSignin,
} as unknown as AppStore;

const open = () =>
  renderHook(useSocialSignIn, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <StoreProvider store={store}>{children}</StoreProvider>
    ),
  }).result.current;

const FACEBOOK = 1;
const GOOGLE = 2;

beforeEach(() => {
  doSocialSignin.mockClear();
  mockAlert.mockClear();
});

test("assigns each social sign-in to its own provider, even if another button was pressed last", async () => {
  const { googleLogin, facebookLogin } = open();
  googleLogin();
  facebookLogin();
  // Google answers after Facebook was pressed. If both logins shared one variable for the
  // provider, Gil would be sent as a Facebook account.
  await act(async () => mockKits.google({ idToken: "g", id: "g1", name: "Gil", email: "gil@x.test" }));
  await act(async () => mockKits.facebook({ userId: "f1", accessToken: "f" }));
  // The segment id and path come from the mocked store; the remaining values are added by
  // signInByProvider.
  const more = [3, "1/3", "", "", "", undefined];
  expect(doSocialSignin.mock.calls).toEqual([
    ["gil@x.test", "Gil", "g1", "g", GOOGLE, ...more],
    ["fay@x.test", "Fay", "f1", "f", FACEBOOK, ...more],
  ]);
});

// A cancelled sign-in arrives as an error with a code from Google, but as null from Facebook;
// neither shows an alert.
test.each([
  ["google", Object.assign(new Error("closed"), { code: "cancelled" }), 0],
  ["google", new Error("broken"), 1],
  ["facebook", null, 0],
  ["facebook", new Error("broken"), 1],
])("if %s's SDK ends with %p, %p alerts are shown and nobody is signed in", async (kit, answer, alerts) => {
  const login = open();
  login[kit === "google" ? "googleLogin" : "facebookLogin"]();
  await act(async () => mockKits[kit](answer));
  expect(mockAlert).toHaveBeenCalledTimes(alerts);
  expect(doSocialSignin).not.toHaveBeenCalled();
});
