/*
 * Answers requests for the school's web pages: fixed articles, the list of sent mails, the targets
 * of links in mails, and pages built by neighbouring modules. pageRoutes pairs each path with a
 * function that turns the call into a page. Builders that may find nothing return a nullish value,
 * and the route then falls back to missing, so unknown names end in the same 404 page.
 */
import { confirmAddress } from "../account/recovery";
import { page } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";
import { bridgePage } from "./bridge";
import { membersPage } from "./communities";
import { bookmarksPage, discussionsPage } from "./kept";
import { escapeHtml, layout } from "./layout";
import { batchPage, groupPage } from "./products";
import { testPageRoutes } from "./tests";
import { articles } from "./texts";

const missing = () =>
  page(
    layout("This page has moved on", '<p>Try <a href="{{WEB_URL}}/learn">the classroom</a> instead.</p>'),
    404,
  );

function article({ params }: Call) {
  // Object.hasOwn keeps inherited keys out: a name such as constructor would otherwise find a
  // function on the prototype, and reading its parts would fail.
  if (!Object.hasOwn(articles, params.name)) return missing();
  const { title, lead, parts } = articles[params.name];
  const sections = parts.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join("");
  return page(layout(title, `<p class="soft">${lead}</p>${sections}`));
}

const classroom = () =>
  page(
    layout(
      "Lumen Academy",
      `<p class="soft">This is the web classroom. The app has more room for your lessons.</p>
<a class="button" href="{{WEB_URL}}/learn/pages/about">About the academy</a>
<a class="button" href="{{WEB_URL}}/learn/bridge">Talking to the app</a>`,
    ),
  );

function mailbox({ school }: Call) {
  const mails = school.mails.map(
    ({ to, subject, text, link }) =>
      `<div class="sheet"><p class="soft">To ${escapeHtml(to)}</p><strong>${escapeHtml(subject)}</strong>
<p>${escapeHtml(text)}</p>${link ? `<a href="${link}">${link}</a>` : ""}</div>`,
  );
  // With no mails the joined text is empty, so the sentence takes its place.
  return page(
    layout("Mails from the school", mails.join("") || '<p class="soft">No mail has been sent yet.</p>'),
  );
}

const confirmation = (call: Call) =>
  confirmAddress(call)
    ? page(layout("Thank you", "<p>Your e-mail address is confirmed. You can go back to the app.</p>"))
    : page(layout("This link has run out", "<p>Ask for a new mail in the app.</p>"), 404);

const resetHint = () =>
  page(layout("Choose a new password", "<p>Open this link on your phone: the app takes it from here.</p>"));

export const pageRoutes = [
  open("site", "GET", "/learn", classroom),
  open("site", "GET", "/learn/pages/:name", article),
  open("site", "GET", "/help/:name", article),
  open("site", "GET", "/learn/bridge", () => page(bridgePage())),
  open("site", "GET", "/learn/communities/:community/all-members", (call) => membersPage(call) ?? missing()),
  ...testPageRoutes,
  open("site", "GET", "/learn/bookmarks", bookmarksPage),
  open("site", "GET", "/learn/discussions", discussionsPage),
  open("site", "GET", "/learn/batch/:name", (call) => batchPage(call) ?? missing()),
  open("site", "GET", "/learn/:name", (call) => groupPage(call) ?? missing()),
  open("site", "GET", "/mailbox", mailbox),
  open("site", "GET", "/confirmations/:key", confirmation),
  open("site", "GET", "/passwords/:id/edit", resetHint),
  open("site", "GET", "/*", missing),
];
