/*
 * Serves lesson packages and stores what they report. A learner first asks for a signed address,
 * then the value is sent to that address with PUT and can be read back from the same path. Stored
 * values, xAPI statements and the signing key live together in school.packages.
 */
import { createHmac, randomBytes } from "node:crypto";
import { hostPageOf } from "../../src/player/media/packages/hostPage";
import { bytes, json, page, refuse } from "../kernel/reply";
import { type Call, forLearners, open } from "../kernel/routes";
import { packagePages } from "./pages";

/**
 * Each call draws a new key, so addresses signed with earlier records no longer fit, and the
 * stored values start empty too.
 */
export const createPackageRecords = () => ({
  key: randomBytes(16),
  /** Data that SCORM lessons have stored on the server, such as the learner's score, by path. */
  values: new Map<string, Buffer>(),
  /** xAPI statements that lessons have sent. */
  statements: [] as unknown[],
});

const signatureOf = ({ school }: Call, path: string) =>
  createHmac("sha256", school.packages.key).update(path).digest("hex").slice(0, 32);

function signValue(call: Call) {
  const path = `${call.query.get("bucket")}/${call.query.get("file_path")}`;
  // Encodes each segment by itself so that the slashes remain. The signature covers the path
  // before encoding, and keep computes it again from params.rest, so both must be the same text.
  const address = path.split("/").map(encodeURIComponent).join("/");
  const url = `${call.settings.PACKAGE_VALUES_URL}/${address}?signature=${signatureOf(call, path)}`;
  return json({ url });
}

function keep(call: Call) {
  const path = call.params.rest;
  if (call.query.get("signature") !== signatureOf(call, path))
    return refuse(403, "The signature does not fit this address.");
  // Stores the body as raw bytes. A second value for the same path replaces the first.
  call.school.packages.values.set(path, call.raw);
  return json({ stored: path });
}

function recall({ school, params }: Call) {
  const value = school.packages.values.get(params.rest);
  return value ? bytes(value, "text/plain; charset=utf-8") : refuse(404, "This value was never set.");
}

function report({ school, given, headers }: Call) {
  if (!String(headers.authorization).startsWith("Basic "))
    return refuse(401, "This store is not open to all.");
  school.packages.statements.push(given);
  // The id is the number of statements after the push, so the first one is statement-1.
  return json([`statement-${school.packages.statements.length}`]);
}

function packageFile({ params }: Call) {
  const { folder, file } = params;
  // The name with its folder has to be tried first. Otherwise the general index.html would hide
  // the quiz.
  const found = packagePages[`${folder}/${file}`] ?? packagePages[file];
  return found ? page(found()) : refuse(404, "This package has no such file.");
}

const hostPage = ({ settings }: Call) =>
  page(hostPageOf({ apiUrl: settings.API_BASE_URL, storeUrl: settings.PACKAGE_VALUES_URL }));

export const packageRoutes = [
  open("media", "GET", "/sthPlayer/sthPlayer_v11", hostPage),
  forLearners("GET", "/drm/getPreSignedURL", signValue),
  open("values", "PUT", "/*", keep),
  open("values", "GET", "/*", recall),
  open("media", "POST", "/data/xAPI/statements", report),
  open("stream", "GET", "/:scheme/:access/:school/:course/ndrm/:lesson/sth/:folder/:file", packageFile),
  open("stream", "GET", "/v6/:access/:school/:lesson/:folder/:mark/ndrm/sth/:file", packageFile),
];
