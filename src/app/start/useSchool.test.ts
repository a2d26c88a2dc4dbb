/*
 * Renders the real hook against real storage, with only the request for the configuration mocked.
 * Each call of `start` stands for one start of the app: what the first one stores is what the next
 * one reads in its first render. Tests damage or delete stored entries between starts, then look
 * at the state and at the number of requests, which tells a start from storage apart from one that
 * had to fetch.
 */
import { act, renderHook, screen, waitFor } from "@testing-library/react-native";
import { createElement, type ReactNode } from "react";
import {
  getPersistedPellumoInstituteId,
  type PersistedSchoolConfig,
  type SchoolConfigResponse,
  setSchoolDataToPersist,
} from "@/core/config";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { persist, storage } from "@/core/storage";
import { PageBoundary } from "../navigation/PageBoundary";
import { type FetchedConfig, fetchSchoolConfig } from "./fetchSchoolConfig";
import { readPrepared } from "./prepared";
import { useSchool } from "./useSchool";

jest.mock("./fetchSchoolConfig");
jest.mock("@/platform/build", () => ({ ...jest.requireActual("@/platform/build"), release: "1" }));
const fetched = jest.mocked(fetchSchoolConfig);
/**
 * The last part is the school's id. It matches the `SCHOOL_ID` that `build` sets, while the tests
 * for institutes use the same key with 42.
 */
const CONFIGURATION = "schoolConfigData:Schoolconfig:7";
const COLOURS = "colorMode:isDarkMode";

/**
 * Starts from the current values, so a flag that a test sets stays until `beforeEach` sets it
 * again.
 */
const build = (values: object) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: 7, ...values } });
const answer = (document: object) =>
  fetched.mockResolvedValue({
    isSuccess: true,
    status: 200,
    data: document as SchoolConfigResponse,
  } satisfies FetchedConfig);
const schoolWith = (defaultColorMode: string) => ({
  school_config: { school_id: 7, school_name: "Lotus" },
  custom_templates: [{ theme_type: "mobile_theme_ui", base_ui_data: JSON.stringify({ defaultColorMode }) }],
});

/**
 * `schoolToLoad` becomes null when a school is shown, when it is refused and when none has to be
 * loaded, so callers still have to check which of these happened. The hook isn't unmounted, but a
 * further call renders a new one, which reads the storage afresh.
 */
async function start() {
  const { result } = await renderHook(useSchool);
  await waitFor(() => expect(result.current.schoolToLoad).toBeNull());
  return result;
}

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
  storage.clearAll();
  // Unless a test calls `answer`, requests fail without `isUnanswered`, which the hook treats as a
  // rejection and not as silence.
  fetched.mockReset().mockResolvedValue({ isFailed: true, error: {} });
  build({ IS_PELLUMO_APP: false });
});

// A fetched start ignores stored colours and takes the school's default; only a start from storage
// uses them. In the first row the default is light and dark is stored, so the result is false,
// then true. Damaged colours count as light, whereas missing ones leave the choice to the school's
// default.
test.each<[string, string, string | undefined, [fetched: boolean, stored: boolean]]>([
  ["dark", "light", JSON.stringify({ data: { isDarkMode: true } }), [false, true]],
  ["light", "dark", JSON.stringify({ data: { isDarkMode: false } }), [true, false]],
  ["damaged", "dark", "{", [true, false]],
  ["no", "dark", undefined, [true, true]],
])(
  "with %s colours stored and %s colours as the school's default",
  async (_, byDefault, stored, expected) => {
    if (stored) storage.set(COLOURS, stored);
    answer(schoolWith(byDefault));
    const first = await start();
    const second = await start();
    // A single request for two starts proves that the second one came from storage.
    expect(fetched).toHaveBeenCalledTimes(1);
    expect([first, second].map(({ current }) => current.tavoroContext.isDarkMode)).toEqual(expected);
  },
);

test("the prepared values equal those that are derived from the stored configuration", async () => {
  answer(schoolWith("dark"));
  await start();
  const prepared = await start();
  // Without the prepared entry, the next start has to derive the themes from the configuration
  // itself.
  storage.delete(`${CONFIGURATION}:prepared`);
  const made = await start();
  for (const look of ["kittenTheme", "isDarkMode", "lightThemeColor", "darkThemeColor", "themeUi"] as const)
    expect(prepared.current.tavoroContext[look]).toEqual(made.current.tavoroContext[look]);

  // The prepared entry is intact here, but it must not hide that its configuration is damaged. The
  // school is therefore fetched a second time.
  storage.set(CONFIGURATION, "{");
  expect((await start()).current.tavoroContext.isDarkMode).toBe(true);
  expect(fetched).toHaveBeenCalledTimes(2);
});

test("the prepared values always belong to the stored configuration", async () => {
  answer(schoolWith("light"));
  await start();
  const { schoolConfig } = persist.getValueSync(CONFIGURATION, 52) as PersistedSchoolConfig;
  // Stores the configuration with another primary colour and returns the colour that the prepared
  // values then contain.
  const storeWith = (color: string, fetched: number) => {
    const evaLightColorTheme = { ...schoolConfig.evaLightColorTheme, "color-primary-500": color };
    setSchoolDataToPersist({ ...schoolConfig, evaLightColorTheme }, fetched);
    return readPrepared()?.themes.lightThemeColor["color-primary-500"];
  };
  // The second call changes only the number from 1 to 2. The prepared values must still be found,
  // although their colours are the same as before.
  expect([storeWith("#111111", 1), storeWith("#111111", 2), storeWith("#222222", 3)]).toEqual([
    "#111111",
    "#111111",
    "#222222",
  ]);
  // Taken before the spy replaces the method, because the mock needs the real one for all other
  // keys.
  const write = storage.set;
  const set = jest.spyOn(storage, "set").mockImplementation((key, value) => {
    if (key === CONFIGURATION) throw new Error("The store is full");
    write(key, value);
  });
  // The configuration with #222222 stays stored when the write fails, so the prepared values must
  // not move on to #333333.
  expect(storeWith("#333333", 4)).toBe("#222222");
  set.mockRestore();
  const text = storage.getString(`${CONFIGURATION}:prepared`) ?? "";
  // Cutting off the end simulates an incomplete entry. It has to read as undefined, and storing
  // the same colour again has to repair it.
  storage.set(`${CONFIGURATION}:prepared`, text.slice(0, -9));
  expect(readPrepared()).toBeUndefined();
  expect(storeWith("#222222", 5)).toBe("#222222");
  storage.delete(CONFIGURATION);
  expect(readPrepared()).toBeUndefined();
});

test("a change of the colour mode is stored, and selecting the current mode changes nothing", async () => {
  answer(schoolWith("light"));
  const school = await start();
  const light = school.current.kittenTheme;
  // The school's default is light, so this asks for the current mode and returns before anything
  // is stored.
  await act(() => school.current.tavoroContext.toggleDarkMode?.(false));
  expect(storage.getString(COLOURS)).toBeUndefined();
  await act(() => school.current.tavoroContext.toggleDarkMode?.(true));
  expect(school.current.kittenTheme).not.toEqual(light);
  expect(persist.getValueSync(COLOURS, 52)).toEqual({ isDarkMode: true });
});

test.each([
  ["without the platform", undefined],
  ["with a document that can't be used", { school_config: { school_id: 7 }, custom_templates: 5 }],
])("a first start %s uses the bundled configuration", async (_, document) => {
  if (document) answer(document);
  storage.set(CONFIGURATION, "{");
  expect((await start()).current.isSchoolConfigFetched).toBe(true);
  expect(persist.getValueSync(CONFIGURATION, 52)).toMatchObject({
    schoolConfig: { schoolData: { school_id: 7 } },
  });
  // The bundled configuration was stored by the first start, so this one needs no request and the
  // count stays at 1.
  expect((await start()).current.isSchoolConfigFetched).toBe(true);
  expect(fetched).toHaveBeenCalledTimes(1);
});

test("if an institute's stored configuration is damaged, no other school replaces the institute", async () => {
  build({ IS_PELLUMO_APP: true });
  await persist.setValue("pellumoInstituteId", 42, 52);
  storage.set("schoolConfigData:Schoolconfig:42", "{");
  const school = await start();
  // The only request is for 42. A request for the built-in school would show up here as a second
  // call.
  expect(fetched.mock.calls).toEqual([[{}, 42]]);
  expect(school.current.isSchoolConfigFetched).toBe(false);
  expect(getPersistedPellumoInstituteId()).toBeNull();
});

test("an institute is kept if the platform doesn't respond, and the app can be restarted", async () => {
  build({ IS_PELLUMO_APP: true });
  await persist.setValue("pellumoInstituteId", 42, 52);
  fetched.mockResolvedValue({ isFailed: true, isUnanswered: true, error: {} });
  // React also logs errors that a boundary catches.
  jest.spyOn(console, "error").mockImplementation();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(PageBoundary, { isWholeApp: true, onRetry: jest.fn(), children });
  // `start` can't be used here, because the hook throws while rendering and never returns a state
  // with `schoolToLoad` null.
  await renderHook(useSchool, { wrapper });
  expect(await screen.findByText("Restart the app")).toBeTruthy();
  expect(getPersistedPellumoInstituteId()).toBe(42);
});

test("nothing is fetched before an institute is chosen, and a refused institute changes nothing", async () => {
  build({ IS_PELLUMO_APP: true });
  const school = await start();
  expect(fetched).not.toHaveBeenCalled();
  const choose = () => school.current.getSchoolConfigData(42, true);
  await act(async () => expect(await choose()).toEqual({ pellumoErrorMsg: "config_fetch_failed" }));
  answer({ school_config: { school_id: 42, is_pellumo_android_enabled: false } });
  await act(async () => expect(await choose()).toEqual({ pellumoErrorMsg: "tavor_app_disabled" }));
  // No key at all may be left, so neither refusal has stored the institute's id or its
  // configuration.
  expect([school.current.isSchoolConfigFetched, storage.getAllKeys()]).toEqual([false, []]);
});
