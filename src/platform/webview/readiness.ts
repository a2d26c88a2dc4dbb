const READY = "the document is there";

/**
 * Runs in a page when it starts to load, and reports when its document is ready. The load event may never come, because
 * a single picture can keep the page loading.
 */
export const readyReport = `{
  const tell = () => window.ReactNativeWebView.postMessage(${JSON.stringify(READY)});
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", tell);
  else tell();
}`;

export const isReadyReport = (text: unknown) => text === READY;
