jest.mock("react-native-worklets", () => require("react-native-worklets/src/mock"));
jest.mock("react-native-reanimated", () => require("react-native-reanimated/mock"));
// Without native modules the key-value store works in memory.
jest.mock("react-native-nitro-modules", () => ({ NitroModules: {} }));
