import type { WebViewBridgeMessage } from "./pageMessages";

// The functions in this file don't run in the app itself, but in web pages that the app shows in a web view.

interface PageWindow {
  ReactNativeWebView?: { postMessage(text: string): void };
  postMessage?(text: string, targetOrigin: string): void;
  sharedIsUserAccessedFromNativeApp?: boolean;
  sharedCurrentAccessingWebViewDeviceType?: number;
  hasDynamicNativeNavigation?: boolean;
}
const page = globalThis as unknown as PageWindow;

/** Sends a message to the app. If the page isn't shown in the app's web view, it sends the message to itself. */
export function sendWebViewMessage(message: WebViewBridgeMessage): void {
  const text = JSON.stringify(message);
  if (page.ReactNativeWebView) page.ReactNativeWebView.postMessage(text);
  else page.postMessage?.(text, "*");
}

export function configureMobileNativeWebView(deviceType: number, hasDynamicNavigation: boolean): void {
  page.sharedIsUserAccessedFromNativeApp = true;
  page.sharedCurrentAccessingWebViewDeviceType = deviceType;
  page.hasDynamicNativeNavigation = hasDynamicNavigation;
}

export function disablePinchZoom(): void {
  const viewport = document.createElement("meta");
  viewport.name = "viewport";
  viewport.content = "width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0";
  document.head.appendChild(viewport);
}
