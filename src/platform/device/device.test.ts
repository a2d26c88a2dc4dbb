import { device } from ".";

// Replaces the native module `NavigationBarModule.kt`, which applies the style to the current window.
const mockBar = { setStyle: jest.fn(async (_style: string) => undefined) };
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireNativeModule: () => mockBar,
}));

test("the colour of the navigation buttons is also set for a recreated window", () => {
  for (const _ of ["first", "anew"]) device.setButtonsLight(true);
  expect(mockBar.setStyle.mock.calls).toEqual([["light"], ["light"]]);
});
