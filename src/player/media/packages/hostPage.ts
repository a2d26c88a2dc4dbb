export interface HostSettings {
  /** Base URL of the API that signs the URLs for uploading a SCORM package's values, such as the score. */
  apiUrl: string;
  /** Base URL from which a SCORM package's values, such as the score, are read. */
  storeUrl: string;
}

const BUCKET = "tavoro-scorm";
const REGION = "ap-south-1";
const SIX_DAYS = 518_400;

// The whole query string is encoded with Base64. If a parameter occurs twice, the last value counts.
const parameters = `
const decode = (text) => { try { return decodeURIComponent(text); } catch { return text; } };
function getURIParameter(name) {
  let value = null;
  for (const piece of atob(location.search.slice(1)).split("&")) {
    const [key, text] = piece.split("=", 2).map(decode);
    if (key === name) value = text === undefined ? true : text;
  }
  return value;
}`;

const frame = `
const launch = String(getURIParameter("tincan_params") || "").trim();
const packageAddress = getURIParameter("sth_url") + (launch ? "?" + atob(launch) : "");
addEventListener("load", () => {
  if (!/^(https?|file):/i.test(packageAddress)) return;
  const [startPage] = packageAddress.split("?");
  const version = 1000 + Math.floor(Math.random() * 9000);
  const view = document.createElement("iframe");
  view.src = packageAddress + (packageAddress.includes("?") ? "&" : "?") + "version=" + version +
    "&kvoStartFile=" + startPage.slice(startPage.lastIndexOf("/"));
  view.style.width = view.style.height = "100%";
  view.allowFullscreen = true;
  document.getElementById("processedhtmlLessondiv").append(view);
});`;

// SCORM packages read and write values, such as the score, with synchronous functions, so the requests are
// synchronous, too. Values that a package has set are kept in memory, because the package may read them
// before their upload has ended. Uploads of the same value run one after another.
const values = ({ apiUrl, storeUrl }: HostSettings) => `
const isOffline = getURIParameter("isOffline") === "true";
const known = new Map();
const writes = new Map();
const waiting = new Map();
const keyOf = (name) => ["schools", getURIParameter("school_id"), "users", getURIParameter("user_id"), "lesson",
  getURIParameter("lesson_id"), name].join("/");
function read(address, token) {
  try {
    const request = new XMLHttpRequest();
    request.open("GET", address, false);
    if (token) request.setRequestHeader("Authorization", "Bearer " + token);
    request.send();
    return request.status === 200 ? request.responseText : null;
  } catch {
    return null;
  }
}
function getValue(name) {
  if (isOffline) return "";
  if (known.has(name)) return known.get(name);
  const path = keyOf(name).split("/").map(encodeURIComponent).join("/");
  return read(${JSON.stringify(`${storeUrl}/${BUCKET}/`)} + path) || "";
}
function writeAddressOf(name) {
  const query = "?bucket=${BUCKET}&acl=public-read&region=${REGION}&expires=${SIX_DAYS}&file_path=";
  const answer = read(${JSON.stringify(`${apiUrl}/drm/getPreSignedURL`)} + query + encodeURIComponent(keyOf(name)),
    getURIParameter("lr_token"));
  try { return JSON.parse(answer).url; } catch { return undefined; }
}
function setValue(name, value) {
  if (isOffline) return true;
  const address = writeAddressOf(name);
  if (!address) return undefined;
  const body = String(value);
  known.set(name, body);
  // With keepalive, an upload continues after the page has closed. Browsers allow this only for short values.
  const write = () => fetch(address, { method: "PUT", body, keepalive: body.length < 15000 }).catch(() => {});
  const writeIfNewest = () => {
    if (waiting.get(name) !== write) return;
    waiting.delete(name);
    return write();
  };
  waiting.set(name, write);
  writes.set(name, writes.has(name) ? writes.get(name).then(writeIfNewest) : writeIfNewest());
  return true;
}
addEventListener("pagehide", () => {
  for (const write of waiting.values()) write();
  waiting.clear();
});`;

const runtime = `
console.log("initing scorm");
const yes = () => true;
const nothing = () => "";
const noError = () => 0;
window.API = {
  LMSInitialize: yes, LMSGetValue: getValue, LMSSetValue: setValue, LMSCommit: yes, LMSFinish: yes,
  LMSGetLastError: noError, LMSGetDiagnostic: nothing, LMSGetErrorString: nothing,
};
window.API_1484_11 = {
  Initialize: yes, GetValue: getValue, SetValue: setValue, Commit: yes, Terminate: yes,
  GetLastError: noError, GetDiagnostic: nothing, GetErrorString: nothing,
};`;

/** Web page that shows a learning package in a frame, and stores the values of SCORM packages. */
export const hostPageOf = (settings: HostSettings): string => `<!doctype html>
<html lang="en" dir="ltr"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
iframe { border-width: 0 }
body { margin: 0; padding: 0; border: 0; overflow: hidden }
#processedhtmlLessondiv { position: absolute; top: 0; left: 0; width: 100%; height: 100%; overflow: hidden }
</style>
<script>${parameters}${frame}</script>
<script>${values(settings)}${runtime}</script>
</head><body><div id="processedhtmlLessondiv"></div></body></html>`;
