/*
 * Tests that the whole app starts with damaged school configurations and recovers by a restart if
 * it can't be drawn. Both tests pass data through setSchoolConfigDataOnSuccess and
 * setSchoolDataToPersist to fill the storage from which the app starts. The network is mocked as
 * offline, and fetching the configuration is mocked too, so results depend only on what each test
 * supplies.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import {
  loadEmbeddedSchoolConfig,
  type SchoolConfigResponse,
  setSchoolConfigDataOnSuccess,
  setSchoolDataToPersist,
} from "@/core/config";
import { crashReporter } from "@/core/log";
import { persist, storage } from "@/core/storage";
import { updates } from "@/platform/updates";
import { App } from "./App";
import * as navigation from "./navigation/Root";
import { fetchSchoolConfig } from "./start/fetchSchoolConfig";
import { brokenCopies } from "./start/testing/everyValue";

jest.mock("./start/fetchSchoolConfig");
// This id must match the school_id in the test data and the end of the storage key in storedName.
jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: { SCHOOL_ID: "7" },
}));
jest.mock("@/platform/network", () => {
  const state = { type: "none", isConnected: false };
  return { network: { getState: async () => state, subscribe: () => () => undefined } };
});

// The first render compiles the code of the whole app, which is slow on a fresh clone.
jest.setTimeout(180_000);

// Without clearing, a configuration stored by an earlier case would be found by the next one, and
// the "just fetched" case would no longer start from empty storage.
beforeEach(() => {
  storage.clearAll();
  for (const name of ["log", "warn", "error", "info"] as const)
    jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const i18n_config = { custom: { en: { common: { tryAgain: "Once more", errorHead: { timeOut: "Late" } } } } };

/**
 * Values that this test leaves intact: without the school's id the whole configuration is invalid, and the profile
 * questions are only validated at sign-in.
 */
const isFixed = (path: string) =>
  ["school_config", "school_config.school_id"].includes(path) || path.includes("profile_builder_config.");

test.each<[unknown]>([[null], [""], [0], [[]], [{}]])(
  "the app starts with %j at any place in the school's configuration",
  async (value) => {
    const reported = jest.spyOn(crashReporter, "notify");
    const document: SchoolConfigResponse = { ...(await loadEmbeddedSchoolConfig()), i18n_config };
    // Each copy overwrites the stored configuration before the app is rendered, and unmounting
    // makes the next copy start from a new mount.
    for (const broken of brokenCopies(document, value, isFixed)) {
      setSchoolDataToPersist(await setSchoolConfigDataOnSuccess(broken));
      const { unmount } = render(<App />);
      expect(await screen.findAllByText(/./)).not.toHaveLength(0);
      unmount();
    }
    // A fallback screen would also contain some text, so the check for text isn't enough on its
    // own.
    expect(reported).not.toHaveBeenCalled();
  },
);

const storedName = () =>
  persist.getValueSync<{ schoolConfig: { schoolData: { school_name: string } } }>(
    "schoolConfigData:Schoolconfig:7",
    52,
  )?.schoolConfig.schoolData.school_name;

// The last value is the school name expected in storage after the restart; undefined means that
// nothing is stored. The second value only completes the test's title.
test.each([
  ["stored", "fetches it anew", undefined],
  ["just fetched", "takes the build's", "Lumen Academy"],
])("if a configuration that was %s breaks the app, a restart %s", async (origin, _, kept) => {
  const data = { school_config: { school_id: 7, school_name: "Broken" } };
  if (origin === "stored") setSchoolDataToPersist(await setSchoolConfigDataOnSuccess(data));
  jest.mocked(fetchSchoolConfig).mockResolvedValue({ isSuccess: true, status: 200, data });
  // Makes every drawing of the main screen fail, so that the outer boundary in App offers the
  // restart button.
  jest.spyOn(navigation, "Root").mockImplementation(() => {
    throw new Error("Nothing can be drawn");
  });
  // Replaced so that the test can go on and read the storage as the restart leaves it.
  const restart = jest.spyOn(updates, "restart").mockResolvedValue();
  render(<App />);
  fireEvent.press(await screen.findByText("Restart the app"));
  await waitFor(() => expect(restart).toHaveBeenCalled());
  expect(storedName()).toBe(kept);
});
