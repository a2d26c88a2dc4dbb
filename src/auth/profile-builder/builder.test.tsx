/*
 * Runs the profile builder hook with a real store against a local sample school server, without
 * drawing the screen. `openBuilder` signs a learner in, renders the hook and returns helpers. The
 * tests press buttons through the hook's callbacks, then check the hook's data, the requests that
 * the server received and the moves recorded by the mocked navigation. The server, the recorded
 * moves and the spies are shared by the tests, so they are reset around each one.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { notifications } from "@/core/constants";
import { type Bundle, StoreProvider } from "@/core/store";
import { device } from "@/platform/device";
import { type SampleSchool, startSampleSchool } from "../../../sample-school";
import { apiStatus } from "../constants";
import { profileFieldsBundle } from "../profile/profileFieldsBundle";
import { openAuth } from "../testing/openAuth";
import { realFetch } from "../testing/realFetch";
import { useProfileBuilder } from "./useProfileBuilder";

// Modules read the school's URLs when they are imported, so they are only imported after the sample school's server has
// started.
const mockBuild = { buildValues: {} };
// The factory returns the `mockBuild` object itself, so `beforeAll` can fill in `buildValues`
// later by changing the object instead of replacing it.
jest.mock("@/platform/build", () => mockBuild);
jest.mock("../room", () => ({ socketLeaveRoom: jest.fn(), socketService: { disconnectSoon: jest.fn() } }));
/**
 * Jest moves `jest.mock` calls to the top of the file and lets their factories use outside
 * variables only if the names start with "mock".
 */
const mockMoves: string[] = [];
jest.mock("../navigation", () => ({
  navigateBack: () => mockMoves.push("back"),
  goBackFromSettings: () => mockMoves.push("settings"),
}));

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
  mockBuild.buildValues = school.settings;
});
afterAll(() => school.close());
beforeEach(() => {
  school.reset();
  // Emptied in place, because the mocked navigation functions push to this same array.
  mockMoves.length = 0;
  globalThis.fetch = realFetch;
  jest.spyOn(device, "getUniqueId").mockResolvedValue("phone-1");
  for (const name of ["log", "info", "warn", "error"] as const)
    jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Returns the key itself, so error messages don't depend on a translation. The cast makes it fit
 * the type of the real function.
 */
const t = ((key: string) => key) as never;
const nothing = { getValue: () => "" };
const signOut = { isSigningOut: false, signOut: jest.fn() };

/** Stubs for selectors of other store bundles. */
const shared: Bundle = {
  name: "shared",
  selectSharedUserId: ({ authenticationData }) => authenticationData.studentId,
  selectSharedUserMobileNum: ({ authenticationData }) => authenticationData.userMobileNum,
};

/**
 * The learner is signed in before the hook is rendered, so the hook finds their id in the store
 * from its first render. `data` is a function because `result.current` is replaced at each render,
 * and a copied value would be out of date.
 */
async function openBuilder(email: string, { isEdit = false } = {}) {
  const { store } = openAuth(null, [profileFieldsBundle, shared]);
  await store.doSigninUser(email, "learn1234", "");
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>{children}</StoreProvider>
  );
  const { result } = await renderHook(() => useProfileBuilder(isEdit, signOut), { wrapper });
  // Treats a status with a higher number than `INPROGRESS` as finished, whether the request
  // succeeded or failed.
  const settled = () =>
    waitFor(() => expect(store.selectProfileFieldsFetchStatus()).toBeGreaterThan(apiStatus.INPROGRESS));
  const fetchAll = async () => {
    await act(() => store.doFetchProfileFieldsData());
  };
  // Reads the callbacks at the moment of the press, so a second press uses those of the latest
  // render. The result of the step is dropped, so a test has to wait separately for a request that
  // the step starts.
  const on = (step: (callbacks: typeof result.current.callbacks) => unknown) =>
    act(async () => void step(result.current.callbacks));
  // Contains the bodies of saves and skips alike, because both are PUT requests to the same path.
  // Failed requests count too.
  const sent = () => school.requests({ path: "profile_attributes", method: "PUT" }).map(({ body }) => body);
  return { store, data: () => result.current.data, on, sent, settled, fetchAll };
}

// Below the limit, the first press skips and leaves, and the second must add neither a request nor
// a move. At the limit, each press only shows the alert. In edit mode there is no guard against
// repeated presses, so two presses give two "settings" moves and no skip.
test.each([
  ["below the limit", "new@lumen.school", {}, { alerts: 0, skips: 1, moves: ["back"] }],
  ["at the limit", "skipped@lumen.school", {}, { alerts: 2, skips: 0, moves: [] }],
  [
    "in edit mode",
    "skipped@lumen.school",
    { isEdit: true },
    { alerts: 0, skips: 0, moves: ["settings", "settings"] },
  ],
])("pressing back twice %s skips the questions at most once", async (_, email, visit, expected) => {
  const app = await openBuilder(email, visit);
  await app.fetchAll();
  const alert = jest.fn();
  await app.on((callbacks) => callbacks.onExitFromProfileFields(alert));
  await app.on((callbacks) => callbacks.onExitFromProfileFields(alert));
  await app.settled();
  expect(alert).toHaveBeenCalledTimes(expected.alerts);
  // Compares the number of requests as well as their content: with 0 expected skips, the list must
  // be empty.
  expect(app.sent()).toEqual(Array(expected.skips).fill(expect.objectContaining({ skip: true })));
  expect(mockMoves).toEqual(expected.moves);
});

test("if loading the questions fails, nothing is saved and the learner can leave", async () => {
  const app = await openBuilder("skipped@lumen.school");
  school.fault({ kind: "status", path: "profile_attributes", status: 500 });
  await app.fetchAll();
  expect(app.data()).toMatchObject({ hasNoQuestions: true, isProfileFieldsPageLoading: false });
  // No visit has started, so `step` in `useVisit` returns before it validates or saves anything.
  await app.on((callbacks) => callbacks.onSaveProfileField(nothing, t));
  expect(app.sent()).toEqual([]);

  school.clearFaults();
  await app.on((callbacks) => callbacks.onRetry());
  await waitFor(() => expect(app.data().currentFieldLabel).toBe("What should we call you?"));
  // This learner is at the skip limit, and the retry has succeeded. They can still leave because
  // `useExit` remembers the earlier failure for as long as the screen is open.
  await app.on((callbacks) => callbacks.onExitFromProfileFields(jest.fn()));
  expect(mockMoves).toEqual(["back"]);
});

test("an invalid response ends the loading state with an error", async () => {
  const app = await openBuilder("new@lumen.school");
  // The status is 200, so it is the empty object in the body that has to be recognised as a
  // failure.
  jest
    .spyOn(globalThis, "fetch")
    .mockResolvedValue({ ok: true, status: 200, text: async () => "{}" } as never);
  await app.fetchAll();
  expect(app.store.selectProfileFieldsFetchStatus()).toBe(apiStatus.FAILED);
  expect(app.data().profileFieldSaveFailedErrorMessage).not.toBe("");
});

test("answers are kept after a failed save, and going back after a successful save doesn't count as skipping", async () => {
  const app = await openBuilder("learner@lumen.school");
  await app.fetchAll();
  await app.on((callbacks) => callbacks.onDateOrTextFieldChange("Maya F."));
  school.fault({ kind: "status", path: "profile_attributes", status: 500 });
  // The text from the input is only validated. What is sent comes from the answer stored by
  // `onDateOrTextFieldChange` above, so both use the same name.
  const save = () => app.on((callbacks) => callbacks.onSaveProfileField({ getValue: () => "Maya F." }, t));
  await save();
  await waitFor(() => expect(app.data().isProfileFieldSaveFailed).toBe(true));
  expect(app.data().currentFieldDefaultValue).toBe("Maya F.");

  school.clearFaults();
  await save();
  await waitFor(() =>
    expect(app.data()).toMatchObject({ isProfileSaveSuccess: true, isProfileFieldsPageLoading: false }),
  );
  expect(app.store.getState().authenticationData).toMatchObject({
    studentName: "Maya F.",
    isStudentFilledProfile: true,
  });
  // After a successful save, going back only leaves. The two requests are the failed save and the
  // repeated one; a skip would make it three.
  await app.on((callbacks) => callbacks.onExitFromProfileFields(jest.fn()));
  expect(app.sent()).toHaveLength(2);
  expect(mockMoves).toEqual(["back"]);

  // Signing out must clear the stored answers, so that the next learner on this device doesn't
  // start with them.
  app.store.dispatch({ type: notifications.USER_SIGNEDOUT });
  expect(app.store.selectLearnerProfileData()).toEqual({});
});
