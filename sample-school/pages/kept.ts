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

/** The app names the learner in the address. */
const learnerOf = ({ school, query, now }: Call) =>
  readToken(school.accounts, query.get("authToken") ?? "", now)?.sub;

/** What the learner has marked in all of their courses. */
export function bookmarksPage(call: Call) {
  const learner = learnerOf(call);
  const own = call.school.notebooks.entries.filter(
    ({ user_id, lesson_id }) => lesson_id && user_id === learner,
  );
  return listPage(
    "My bookmarks",
    own.map(({ tag, notes, created_at }) => [tag, notes ?? new Date(created_at).toDateString()]),
  );
}

/** What the learner has asked in all of their courses. */
export function discussionsPage(call: Call) {
  const learner = learnerOf(call);
  const own = call.school.discussions.questions.filter(({ author }) => author === learner);
  return listPage(
    "My discussions",
    own.map(({ message, tag }) => [tag ?? "Question", Buffer.from(message, "latin1").toString("utf8")]),
  );
}
