// A busy machine may take its time. Only the settings are loaded: most tests draw nothing.
require("@testing-library/react-native/build/config").configure({ asyncUtilTimeout: 10_000 });
jest.mock("react-native-worklets", () => require("react-native-worklets/src/mock"));
jest.mock("react-native-reanimated", () => require("react-native-reanimated/mock"));
// Without native modules the key-value store works in memory.
jest.mock("react-native-nitro-modules", () => ({ NitroModules: {} }));
jest.mock("react-native-webview", () => {
  const { createElement, useImperativeHandle } = require("react");
  const { View } = require("react-native");
  const handle = { injectJavaScript: jest.fn(), goBack: jest.fn(), reload: jest.fn() };
  const WebView = ({ ref, ...props }) => {
    useImperativeHandle(ref, () => handle);
    return createElement(View, props);
  };
  return { WebView, handle };
});
jest.mock("react-native-pdf", () => "Pdf");
global.requestIdleCallback ??= (task) => setTimeout(task, 0);
global.cancelIdleCallback ??= (handle) => clearTimeout(handle);
// Nothing is measured here: recycled lists get a tall screen, on which a few dozen rows stand.
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => {
  const sizeOf = (width, height) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
    measureParentSize: sizeOf(360, 2000),
    measureFirstChildLayout: sizeOf(360, 2000),
    measureItemLayout: sizeOf(360, 100),
  };
});
