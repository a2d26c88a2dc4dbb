/*
 * Shows a learner's bookmarks and discussion questions as web pages. Both pages read the learner's
 * id from the token in the URL, filter the school's records by it and pass pairs of heading and
 * text to listPage, which escapes them.
 */
import { readToken } from "../account/tokens";
import { page } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { escapeHtml, layout } from "./layout";

const listPage = (title: string, rows: [heading: unknown, text: unknown][]) => {
  const sheets = rows.map(
    ([heading, text]) =>
      `<div class="sheet"><strong>${escapeHtml(String(heading ?? ""))}</strong><p>${escapeHtml(String(text ?? ""))}</p></div>`,
  );
  return page(layout(title, sheets.join("") || '<p class="soft">There is nothing here yet.</p>'));
};

/** The app passes the learner's session token in the URL. */
const learnerOf = ({ school, query, now }: Call) =>
  readToken(school.accounts, query.get("authToken") ?? "", now)?.sub;

export function bookmarksPage(call: Call) {
  const learner = learnerOf(call);
  // Notebook entries without a lesson id are left out.
  const own = call.school.notebooks.entries.filter(
    ({ user_id, lesson_id }) => lesson_id && user_id === learner,
  );
  return listPage(
    "My bookmarks",
    own.map(({ tag, notes, created_at }) => [tag, notes ?? new Date(created_at).toDateString()]),
  );
}

/** Lists the learner's questions from all courses. */
export function discussionsPage(call: Call) {
  const learner = learnerOf(call);
  const own = call.school.discussions.questions.filter(({ author }) => author === learner);
  // The message holds UTF-8 bytes as one character each, so it is turned back into bytes and
  // decoded: "Ã©" becomes "é".
  return listPage(
    "My discussions",
    own.map(({ message, tag }) => [tag ?? "Question", Buffer.from(message, "latin1").toString("utf8")]),
  );
}
