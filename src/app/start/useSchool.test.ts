import { renderHook, waitFor } from "@testing-library/react-native";
import { getPersistedPellumoInstituteId } from "@/core/config";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { persist, storage } from "@/core/storage";
import { fetchSchoolConfig } from "./fetchSchoolConfig";
import { useSchool } from "./useSchool";

jest.mock("./fetchSchoolConfig");
const fetched = jest.mocked(fetchSchoolConfig);

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
  storage.clearAll();
  fetched.mockReset().mockResolvedValue({ isFailed: true, error: {} });
  replaceConfig({ customerConfig: { ...getCustomerConfig(), IS_PELLUMO_APP: true } });
});

test("no other school takes the place of an institute whose stored record is damaged", async () => {
  await persist.setValue("pellumoInstituteId", 42, 52);
  storage.set("schoolConfigData:Schoolconfig:42", "{");
  const { result } = await renderHook(useSchool);
  await waitFor(() => expect(result.current.schoolToLoad).toBeNull());
  expect(fetched.mock.calls).toEqual([[{}, 42]]);
  expect(result.current.isSchoolConfigFetched).toBe(false);
  expect(getPersistedPellumoInstituteId()).toBeNull();
});

test("nothing is fetched before an institute is chosen", async () => {
  const { result } = await renderHook(useSchool);
  expect(result.current.schoolToLoad).toBeNull();
  expect(fetched).not.toHaveBeenCalled();
});
