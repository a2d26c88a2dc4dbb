import { eventsOf } from "../catalog/batchEvents";
import { productKind } from "../catalog/data";
import { page } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { escapeHtml, layout } from "./layout";

const find = ({ school, params }: Call, kind: number) =>
  school.catalog.products.find((one) => one.course_type === kind && one.seo_title === params.name);

/** The dashboard of a batch (a group of learners with a common schedule), with the next classes. */
export function batchPage(call: Call) {
  const batch = find(call, productKind.batch);
  if (!batch) return undefined;
  const coming = eventsOf(call).filter(({ occurs_at }) => Date.parse(occurs_at) > call.now);
  const rows = coming.map(
    ({ title, occurs_at }) => `<li>${escapeHtml(title)}, ${new Date(occurs_at).toDateString()}</li>`,
  );
  return page(layout(escapeHtml(batch.title), `<h2>Coming classes</h2><ul>${rows.join("")}</ul>`));
}

/** The web page of a Telegram group, for learners who have joined the group. */
export function groupPage(call: Call) {
  const group = find(call, productKind.telegram);
  return group && page(layout(escapeHtml(group.title), "<p>You are one of us. Say hello to the others.</p>"));
}
