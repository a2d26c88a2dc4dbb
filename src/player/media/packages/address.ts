import { urls } from "@/core/constants";
import { mediaType } from "@/core/enums";
import type { LessonData } from "../../core";
import type { ReadySlideProps } from "../../gates";
import { recordStoreOf } from "./settings";

const { UNENCRYPTED_HTML, UNENCRYPTED_SCORM, UNENCRYPTED_TINCAN, DCF_TINCAN } = mediaType;

/**
 * Registration id that Tin Can packages send to the learning record store. It can be the same for all
 * learners, because the store identifies them by their e-mail address.
 */
const REGISTRATION = "347b8606-cb47-1466-71c2-77565bde36c9";

/** `btoa` only accepts Latin characters, so all others are escaped. The page that receives the text decodes them. */
const pack = (text: string) => btoa(text.replace(/[\u0100-\uffff]+/g, encodeURIComponent));
const withoutQuery = (address: string) => address.split("?")[0];

function activityOf(address: string): string | undefined {
  const pairs = (address.split("?")[1] ?? "").trim().split("&");
  const pair = pairs
    .map((piece) => piece.split("="))
    .find((parts) => parts.length === 2 && parts[0].trim().toLowerCase() === "activityid");
  return pair?.[1].trim();
}

/** Parameters with which a Tin Can package reports to the school's learning record store. */
export function launchTextOf(address: string, learner: Pick<LessonData, "schoolId" | "userName" | "email">) {
  const { endpoint = "", auth = "" } = recordStoreOf(learner.schoolId) ?? {};
  const email = learner.email ?? "";
  const name = JSON.stringify(learner.userName || email.split("@")[0] || "Unknown");
  const actor = `{"name": ${name}, "mbox": ${JSON.stringify(`mailto:${email}`)}}`;
  const activity = activityOf(address);
  return [
    `endpoint=${encodeURIComponent(endpoint)}`,
    `auth=${auth}`,
    `actor=${encodeURIComponent(actor)}`,
    `registration=${REGISTRATION}`,
    ...(activity ? [`activity_id=${activity}`] : []),
  ].join("&");
}

/**
 * Query string of the web page that shows a learning package (such as SCORM) in a frame. It contains the auth
 * token, so it must never be logged.
 */
export function packedQueryOf({ data, params }: Pick<ReadySlideProps, "data" | "params">): string {
  const isTincan = data.type === UNENCRYPTED_TINCAN || data.type === DCF_TINCAN;
  const pairs = [
    `lesson_id=${params.lessonId}`,
    `user_id=${params.studentId}`,
    `lr_token=${params.lr_token}`,
    `school_id=${params.schoolId}`,
    // `&` and `=` would end the value, so they are escaped.
    `sth_url=${withoutQuery(data.uri).replace(/[&=]/g, encodeURIComponent)}`,
    `isOffline=${data.origuri.startsWith("file://")}`,
    ...(isTincan ? [`tincan_params=${pack(launchTextOf(data.origuri, params))}`] : []),
  ];
  return pack(pairs.join("&"));
}

export const isArticle = ({ uri, type }: Pick<ReadySlideProps["data"], "uri" | "type">) =>
  uri.startsWith("http") && type === UNENCRYPTED_HTML;

/**
 * Path or URL of the web page that shows a downloaded learning package (such as SCORM) in a frame. `uri` is
 * the path or URL of the package's own start page.
 */
export const localHostPage = (uri: string) => `${uri.slice(0, uri.lastIndexOf("/"))}/sthPlayer/sthPlayer`;

/** URL that the web view opens for an article or a learning package, and whether the page can be cached. */
export function pageOf(slide: Pick<ReadySlideProps, "data" | "params">, version: number) {
  const { uri, type } = slide.data;
  const isOnline = uri.startsWith("http");
  if (isOnline && (type === UNENCRYPTED_SCORM || type === UNENCRYPTED_TINCAN))
    return {
      address: `${urls.CDN_BASE_URL}/sthPlayer/sthPlayer_v11?${packedQueryOf(slide)}`,
      isCacheEnabled: true,
    };
  if (isArticle(slide.data))
    return { address: `${withoutQuery(uri)}?version=${version}`, isCacheEnabled: false };
  return { address: `${localHostPage(uri)}?${packedQueryOf(slide)}`, isCacheEnabled: true };
}
