// Asynchronous queries wait up to ten seconds, because the machine may be busy. Only the configuration is
// loaded here: the whole testing library loads slowly, and most tests render nothing.
require("@testing-library/react-native/build/config").configure({ asyncUtilTimeout: 10_000 });
jest.mock("react-native-worklets", () => require("react-native-worklets/src/mock"));
jest.mock("react-native-reanimated", () => require("react-native-reanimated/mock"));
// Without native modules the key-value store works in memory.
jest.mock("react-native-nitro-modules", () => ({ NitroModules: {} }));
// Tests run the JavaScript code of the web view library; `platform/webview/testing` simulates its native part.
jest.mock("react-native-webview/lib/NativeRNCWebViewModule", () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn() },
}));
jest.mock("react-native-webview/lib/RNCWebViewNativeComponent", () => {
  const { createElement, useImperativeHandle } = require("react");
  const { View } = require("react-native");
  const RNCWebView = ({ ref, ...props }) => {
    useImperativeHandle(ref, () => ({}));
    return createElement(View, props);
  };
  const Commands = { injectJavaScript: jest.fn(), goBack: jest.fn(), reload: jest.fn() };
  return { __esModule: true, default: RNCWebView, Commands };
});
// Tests run the JavaScript code of the video library. Only the calls to the native player are mocked.
jest.mock("react-native-video/lib/specs/NativeVideoManager", () => ({
  __esModule: true,
  default: { setPlayerPauseStateCmd: jest.fn(), setSourceCmd: jest.fn(), seekCmd: jest.fn() },
}));
jest.mock("react-native-video/lib/utils", () => ({
  ...jest.requireActual("react-native-video/lib/utils"),
  getReactTag: () => 7,
}));
jest.mock("react-native-pdf", () => "Pdf");
global.requestIdleCallback ??= (task) => setTimeout(task, 0);
global.cancelIdleCallback ??= (handle) => clearTimeout(handle);
// Tests have no layout, so lists with recycled rows get fixed sizes. About 20 rows fit on the screen.
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => {
  const sizeOf = (width, height) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
    measureParentSize: sizeOf(360, 2000),
    measureFirstChildLayout: sizeOf(360, 2000),
    measureItemLayout: sizeOf(360, 100),
  };
});
