const READY = "the document is there";

/** Runs in a page that has begun, and has it say when its document is there: a picture may keep it loading for good. */
export const readyReport = `{
  const tell = () => window.ReactNativeWebView.postMessage(${JSON.stringify(READY)});
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", tell);
  else tell();
}`;

export const isReadyReport = (text: unknown) => text === READY;
