export { NativeAppEvents, TavorWebViewEvents, tavor_web_view_bridge_name } from "./events";
export {
  getWebViewAddress,
  isSchoolPage,
  type PageLearner,
  setExtraParamsForNativeWebView,
} from "./pageAddress";
export {
  generateWebViewMessage,
  type PageToAppMessage,
  readPageMessage,
  type WebViewBridgeMessage,
} from "./pageMessages";
export { configureMobileNativeWebView, disablePinchZoom, sendWebViewMessage } from "./pageSide";
