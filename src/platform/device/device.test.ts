import { device } from ".";

// `NavigationBarModule.kt` applies the style to the current window.
const mockBar = { setStyle: jest.fn(async (_style: string) => undefined) };
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireNativeModule: () => mockBar,
}));

test("a window that was made anew hears of its buttons' colour, too", () => {
  for (const _ of ["first", "anew"]) device.setButtonsLight(true);
  expect(mockBar.setStyle.mock.calls).toEqual([["light"], ["light"]]);
});
