/*
 * Shows the members of a community as a web page, marks the banned ones and offers buttons that
 * send messages to the app. An unknown community gives undefined instead of a page.
 */
import { findAccount } from "../account/data";
import { classmates } from "../catalog/classmates";
import { page } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { escapeHtml, layout } from "./layout";
import { asWebView, messageButton, toApp } from "./toApp";

export function membersPage({ school, params }: Call) {
  // A slug may be stored in percent-encoded form, so the parameter is compared with both the
  // stored and the decoded text.
  const found = school.communities.find(({ slug }) =>
    [slug, decodeURIComponent(slug)].includes(params.community),
  );
  if (!found) return undefined;
  // Classmates take precedence over accounts with the same id, and an id found in neither becomes
  // "Somebody".
  const nameOf = (id: number) =>
    (classmates.find((one) => one.id === id) ?? findAccount(school.accounts, id))?.name ?? "Somebody";
  const rows = Object.entries(found.members).map(
    ([id, isBanned]) => `<li>${escapeHtml(nameOf(Number(id)))}${isBanned ? " (banned)" : ""}</li>`,
  );
  const open = { event: "onCommunityOpened", data: { communitySlug: found.slug } };
  return page(
    layout(
      found.title,
      `${asWebView}<h2>Members</h2><ul class="sheet">${rows.join("")}</ul>
${messageButton("Open the community", open)}
${messageButton("Go back", { event: "onGoBackCalled" })}
<script>${toApp}</script>`,
    ),
  );
}
