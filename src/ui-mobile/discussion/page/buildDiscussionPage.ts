/*
 * Builds the discussion's HTML as one string: the question first, then a title and either the
 * replies or a drawing with a "no replies" text. Each entry consists of a head from `entryHead`
 * and a body from `writtenText`. The records supply the content, while one shared context carries
 * the look, the texts, the time and whether the learner is signed in. Nothing is kept between
 * calls, so a later `now` needs a new call.
 */
import { isHtml } from "@/core/utils";
import { escapeHtml, safeHtml } from "@/ui-mobile/html-view";
import { convertSvgPrimaryColorsToBrandColor } from "@/ui-mobile/images";
import { entryHead, type PageContext } from "./head";
import type { DiscussionLook } from "./look";
import { type DiscussionRecords, type DiscussionTexts, questionKey, replyKey } from "./records";

/** Returns a learner's text as HTML without scripts. Plain text is escaped. */
function writtenText(
  stored: string | null | undefined,
  decode: DiscussionRecords["decodeServerData"],
): string {
  // A missing or empty text isn't decoded at all, and a failed decoding that gives null also ends
  // up as an empty string.
  const text = (stored && decode(stored)) || "";
  // Markup goes through `safeHtml` and keeps its formatting. Escaping is for text that only
  // contains signs such as `<`, as in "x<y", which would otherwise be read as the start of a tag.
  return isHtml(text)
    ? `<div class="text">${safeHtml(text)}</div>`
    : `<div class="text typed">${escapeHtml(text)}</div>`;
}

function question({ discussion, decodeServerData }: DiscussionRecords, context: PageContext): string {
  const { discussionId: id = "", discussionTag, discussionText } = discussion;
  const entry = { id, keyName: questionKey(id), isQuestion: true, record: discussion };
  // Escaped here because the head receives the tag as finished HTML. Without a tag, the empty
  // string adds no element.
  const tag = discussionTag ? `<div class="tag">${escapeHtml(discussionTag)}</div>` : "";
  return `<div class="question">${entryHead(entry, context, tag)}${writtenText(discussionText, decodeServerData)}</div>`;
}

const replies = ({ comments, decodeServerData }: DiscussionRecords, context: PageContext): string =>
  comments.commentIds
    .map((id) => {
      const record = comments.commentDetails[id];
      // An id may have no details, and is then left out. The order of `commentIds` decides the
      // order of the replies.
      if (!record) return "";
      const head = entryHead({ id, keyName: replyKey(id), isQuestion: false, record }, context);
      return `<div class="reply">${head}${writtenText(record.replyText, decodeServerData)}</div>`;
    })
    .join("");

const noReplies = ({ look, texts }: PageContext): string => {
  const drawing = convertSvgPrimaryColorsToBrandColor(look.emptyDrawing, look.colors["color-primary-500"]);
  return `<div class="empty">${drawing}<div>${escapeHtml(texts.noReply)}</div></div>`;
};

/** The HTML of a question with all its replies. Times such as "3 minutes ago" are relative to `now`. */
export function buildDiscussionPage(
  records: DiscussionRecords,
  texts: DiscussionTexts,
  look: DiscussionLook,
  now: number,
): string {
  // All entries share the same `now`, so that their relative times agree with each other.
  const context = { look, texts, now, isUserLoggedIn: records.isUserLoggedIn };
  const answers = records.comments.commentIds.length > 0 ? replies(records, context) : noReplies(context);
  return `<div class="discussions">${question(records, context)}<div class="replies">
<div class="title">${escapeHtml(texts.allReply)}</div><div class="separator"></div>${answers}</div></div>`;
}
