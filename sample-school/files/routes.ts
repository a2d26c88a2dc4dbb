/*
 * Issues signed upload addresses, stores what is uploaded there and hands it out again. signUpload
 * builds a folder path from the request and signs it; store derives the folder from the address it
 * receives, signs that again and compares. Files live in school.files.stored under their path,
 * next to the signing key, so a signature fits only the school that issued it. Reading needs no
 * signature and falls back to a generated PDF for attachments of demo lessons.
 */
import { readToken } from "../account/tokens";
import { findLesson } from "../courses/lessons";
import { bytes, json, refuse } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";
import { services } from "../kernel/services";
import { sheet } from "../media/lessonFiles";
import { signFolder } from "./data";

const profilePhoto = 8;

/** The folder of each kind of upload, and the field of the request that contains the subfolder's name. */
const purposes: Record<number, [folder: string, member: string]> = {
  2: ["questions", "question_id"],
  4: ["discussions", "course_id"],
  [profilePhoto]: ["people", "user_id"],
  11: ["attachments", "lesson_id"],
  22: ["answers", "quiz_id"],
  24: ["autosave", "quiz_id"],
  35: ["posts", "post_id"],
  38: ["communities", "post_id"],
  44: ["certificates", "user_id"],
};

/**
 * Removes slashes and dots too, so a value always stays one path segment: "a/b.c" becomes "abc". A
 * missing value, or one with nothing left, becomes "0", which keeps the segment from being empty.
 */
const clean = (text: unknown) => String(text ?? "").replace(/[^\w-]/g, "") || "0";

/** Returns a signed URL for an upload, with "*" in place of the file name. */
function signUpload({ school, body, settings, now }: Call) {
  const purpose = purposes[Number(body.action)];
  if (!purpose) return refuse(422, "This kind of upload is not known.");
  if (!body.token) return refuse(403, "The upload token is missing.");
  if (Number(body.action) === profilePhoto && !readToken(school.accounts, String(body.token), now)) {
    return refuse(401, "The sign-in token has run out or was refused.");
  }
  const [folder, member] = purpose;
  // Autosaved answers get one more level for the user, as in schools/7/autosave/12/101 for quiz 12
  // and user 101. Other kinds stop at the first subfolder.
  const owner = folder === "autosave" ? `/${clean(body.user_id)}` : "";
  const path = `schools/7/${folder}/${clean(body[member])}${owner}`;
  const base = new URL(settings.API_BASE_URL).origin + services.files;
  return json({ content_signed_url: `${base}/${path}/*?signature=${signFolder(school.files, path)}` });
}

function store({ school, params, query, raw, headers }: Call) {
  // Drops the file name, because the signature covers the folder only. For schools/7/posts/5/a.png
  // this gives schools/7/posts/5, which must match the path in signUpload character for character.
  const folder = params.rest.split("/").slice(0, -1).join("/");
  if (query.get("signature") !== signFolder(school.files, folder)) {
    return refuse(403, "The signature does not fit this address.");
  }
  school.files.stored.set(params.rest, {
    body: raw,
    type: String(headers["content-type"] ?? "application/octet-stream"),
  });
  return json({ stored: params.rest });
}

/** Generates an attachment of a demo lesson, because the attachments of demo lessons were never uploaded. */
function handout({ school, params }: Call) {
  const [, lesson, name] = /\/attachments\/(\d+)\/([^/]+)$/.exec(params.rest) ?? [];
  const attached = findLesson(school, Number(lesson))?.lesson.attachments ?? [];
  return attached.some((one) => one.name === name && !one.url)
    ? { body: sheet(name.replace(/\.pdf$/, "")), type: "application/pdf" }
    : undefined;
}

function fetchFile(call: Call) {
  // An upload stored under the same path takes precedence over the generated handout.
  const file = call.school.files.stored.get(call.params.rest) ?? handout(call);
  return file ? bytes(file.body, file.type) : refuse(404, "There is no such file.");
}

/** Learners upload these files, so a browser must not run scripts in them. */
const fetchSafely = (call: Call) => {
  const reply = fetchFile(call);
  return { ...reply, headers: { "X-Content-Type-Options": "nosniff", "Content-Security-Policy": "sandbox" } };
};

export const fileRoutes = [
  open("signer", "POST", "/", signUpload),
  open("files", "PUT", "/*", store),
  open("files", "GET", "/*", fetchSafely),
  open("probe", "GET", "/", () => json({ reachable: true })),
  open("reports", "PUT", "/*", ({ school, params, raw }) => {
    // The prefix keeps reports apart from uploads in the shared map. The type is fixed, whatever
    // the request's header says.
    school.files.stored.set(`reports/${params.rest}`, { body: raw, type: "text/plain" });
    return json({ stored: params.rest });
  }),
];
