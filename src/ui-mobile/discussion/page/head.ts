import { userRole } from "@/core/enums";
import { getTimeFromNow, type TimeValue, toDate } from "@/core/utils";
import { escapeHtml, scriptValue } from "@/ui-mobile/html-view";
import type { CommentDetails, UserInfo } from "../models";
import type { DiscussionLook } from "./look";
import type { DiscussionTexts } from "./records";

/** A question or reply, with the key that identifies its attachment in the page. */
export interface PageEntry {
  id: string | number;
  keyName: string;
  isQuestion: boolean;
  record: Omit<CommentDetails, "replyText">;
}

export interface PageContext {
  look: DiscussionLook;
  texts: DiscussionTexts;
  isUserLoggedIn?: boolean;
  now: number;
}

const staff: readonly unknown[] = [userRole.SCHOOL_ADMIN, userRole.TEACHER, userRole.ROOT_ADMIN];
const isStaff = (author?: UserInfo | null) => staff.includes(author?.userRole);

const attributes = (given: Record<string, unknown>) =>
  Object.entries(given)
    .map(([name, value]) => ` ${name}="${escapeHtml(value)}"`)
    .join("");

/**
 * Shows the default photo if the URL is only a file name, or if the photo is an SVG, which doesn't fit the round frame.
 */
function photo(author: UserInfo | null | undefined, assetHost: string, isMarked: boolean): string {
  const address = author?.profilePhotoUrl ?? "";
  const nobody = `${assetHost}/assets/defaultProfile-mobile-app.jpeg`;
  const isShown = address.indexOf("/") > 0 && !address.includes(".svg");
  return `<img${attributes({
    class: `photo${isMarked ? " staff" : ""}`,
    alt: "",
    src: isShown ? address : nobody,
    onerror: `this.onerror = null; this.src = ${scriptValue(nobody)}`,
  })}>`;
}

function relativeTime(createdAt: TimeValue, now: number): string {
  const time = toDate(createdAt).getTime();
  return getTimeFromNow(Math.floor(time / 1000) * 1000, now);
}

function attachmentIcon({ id, keyName, isQuestion, record }: PageEntry, { look, texts }: PageContext) {
  if (!record.attachmentUrl) return "";
  return `<img${attributes({
    id: keyName,
    class: `icon attachment download-attachment${isQuestion ? "" : " comment-download-attachment"}`,
    src: `${look.assetHost}/assets/icons/${look.isDarkMode ? "Attachment" : "AttachmentDark"}.png`,
    alt: texts.attachment,
    role: "button",
    tabindex: 0,
    "data-attachment-url": record.attachmentUrl,
    "data-download-state": record.downloadState ?? 0,
    "data-attachment-file-path": record.attachmentFilePath,
    "data-discussion-comment": id,
    "data-key-name": keyName,
    "data-is-discussion": isQuestion,
  })}>`;
}

const moreIcon = ({ id, isQuestion }: PageEntry, { look, texts }: PageContext) =>
  `<img${attributes({
    id: "edit-delete-modal",
    class: `icon${isQuestion ? "" : " comment-download-attachment"}`,
    src: `${look.assetHost}/assets/icons/${look.isDarkMode ? "Ellipsis" : "EllipsisDark"}.png`,
    alt: texts.options,
    role: "button",
    tabindex: 0,
    "comment-data": id,
    "is-from-edit-or-delete-question": isQuestion,
  })}>`;

/** The header of a question or reply: the author and the time at the left, the buttons at the right. */
export function entryHead(entry: PageEntry, context: PageContext, tag = ""): string {
  const { userInfo, createdAt } = entry.record;
  const { look, texts, now, isUserLoggedIn } = context;
  // A reply that the school's staff has written gets a mark. A question by the staff doesn't.
  const isMarked = !entry.isQuestion && isStaff(userInfo);
  const hasOptions = isUserLoggedIn && entry.record.hasOptions !== false;
  const faculty = `<span><i class="faculty-dot"></i><span class="faculty">${escapeHtml(texts.facultyText)}</span></span>`;
  const time = `<span><i class="dot">•</i><span class="time">${escapeHtml(relativeTime(createdAt, now))}</span></span>`;
  return `<div class="head"><div class="author">
${photo(userInfo, look.assetHost, isMarked)}
<div class="about"><div class="line"><span class="name">${escapeHtml(userInfo?.userName)}</span>
${isMarked ? faculty : ""}${time}</div>${tag}</div></div>
<div class="actions">${attachmentIcon(entry, context)}${hasOptions ? moreIcon(entry, context) : ""}</div></div>`;
}
