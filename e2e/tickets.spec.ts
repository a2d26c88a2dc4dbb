/*
 * Sends support tickets and replies while requests fail, are held back or lose their responses,
 * and checks that no text is lost and nothing is stored twice. Faults are set on the sample school
 * just before the step that they should hit, and `times: 1` lets the next attempt through. The
 * outcome is checked on both sides: in the form and its messages, and in the school's own tickets.
 * Drafts are tested by opening the page again and looking at the field before anything is typed.
 */
import { follow, holdBack, visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, expectMessage, test } from "./support";

const TICKETS = "/learner/v8/tickets";
const REPLIES = "/learner/v8/reply_tickets";

test("a ticket is sent with its diagnosis and can be answered, and lost responses don't create duplicates", async ({
  app,
  school,
  page,
}) => {
  const open = (path: string) => visit(app, school, `support${path}`);
  await openSignedIn(app, school);
  await open("");
  await page.getByText("Lesson player: audio, video or live class").click();
  await page.getByText("Lesson player", { exact: true }).click();
  await page.getByPlaceholder("Please explain further").fill("It stops after a minute");
  await page.getByText("I acknowledge that my device information will be shared").click();
  // The school stores the ticket but the response is lost, once. The app still has to report
  // success, without sending a duplicate.
  school.fault({ kind: "half", method: "POST", path: TICKETS, times: 1 });
  await page.getByRole("button", { name: "SUBMIT" }).click();
  await expectMessage(page, "New ticket created successfully");
  const raised = school.data().tickets.all.filter(({ description }) => /after a minute$/.test(description));
  // An array only matches one of the same length, so this also proves that exactly one ticket was
  // stored. The link has to contain the ID of the signed-in learner, 101.
  expect(raised).toMatchObject([{ title: "Lesson player", issue_link: expect.stringMatching(/_user_101_/) }]);

  await open(`/${raised[0].id}`);
  const field = page.getByPlaceholder("Write here");
  const send = page.getByRole("button", { name: "Send reply" });
  // Unlike the lost response further down, this reply must not be stored, because the count at the
  // end allows for one reply in total.
  school.fault({ kind: "status", method: "POST", path: REPLIES, status: 500, times: 1 });
  await field.fill("Thanks");
  await send.click();
  await expectMessage(page, "Failed to post reply. Please try again");
  await open(`/${raised[0].id}`);
  // The text was not typed again after the ticket was reopened, so it comes from the saved draft.
  await expect(field).toHaveValue("Thanks");
  school.fault({ kind: "half", method: "POST", path: REPLIES, times: 1 });
  await send.click();
  await expect(field).toHaveValue("");
  await expect(page.getByText("ALL REPLIES (1)")).toBeVisible();
  // Two replies were attempted: the first failed, and the second was stored although its response
  // was lost. `raised[0]` is the school's own object, so it shows replies that were added after it
  // was read.
  expect(raised[0].replies).toHaveLength(1);
});

test("a reply that is sent while its page is closed appears once, and its field is cleared", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "support/57001");
  const field = page.getByPlaceholder("Write here");
  await field.fill("Thanks");
  // Holds the request until `letGo()` is called. It has to be in place before the button is
  // pressed, or the reply could arrive too early.
  const letGo = await holdBack(page, `**${REPLIES}*`, "POST");
  await page.getByRole("button", { name: "Send reply" }).click();
  await page.getByRole("button", { name: "Go Back" }).last().click();
  await expect(field).toBeHidden();
  await follow(app, `${school.settings.WEB_URL}/learn/support/57001`);
  await expect(field).toHaveValue("Thanks");
  // While the first request is under way, the reopened page shows the text but locks it, so the
  // same reply can't be changed or sent again.
  await expect(field).not.toBeEditable();
  letGo();
  await expect(field).toHaveValue("");
  await expect(page.getByText("ALL REPLIES (1)")).toBeVisible();
});

test("a rejected ticket stays in its form, and learners who leave the form while it is sent see the result", async ({
  app,
  school,
  page,
}) => {
  // After a failed request, the app checks whether the server has stored the ticket. It must not mistake this older
  // ticket with the same text for the new one.
  const [older] = school.data().tickets.all;
  // Changes the school's own ticket before the app loads, and gives it to the learner who signs in
  // below. With another owner or text, it couldn't be mistaken for the new one.
  Object.assign(older, { user_id: 101, description: "The page stays white" });
  await openSignedIn(app, school);
  await visit(app, school, "support");
  await page.getByText("Sign-in issue").click();
  await page.getByText("Payments").click();
  await page.getByText("I cannot pay").click();
  const field = page.getByPlaceholder("Please explain further");
  await field.fill("The page stays white");
  await page.getByText("I acknowledge that my device information will be shared").click();
  school.fault({ kind: "status", method: "POST", path: TICKETS, status: 500, times: 1 });
  await page.getByRole("button", { name: "SUBMIT" }).click();
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(field).toHaveValue("The page stays white");

  const letGo = await holdBack(page, `**${TICKETS}*`, "POST");
  await page.getByRole("button", { name: "SUBMIT" }).click();
  // Closes the form while the request is still held back. The result therefore has to appear
  // outside of the form, as a message.
  await page.keyboard.press("Escape");
  await expect(field).toBeHidden();
  letGo();
  await expectMessage(page, "Your ticket is reported to Admin");
});

test("a ticket can be sent without its report from a phone without free space, and its text is restored after a restart", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  // 5e7 of 1e11 leaves 0.05% of the disk free, which is too little for the report.
  const feeds = { deviceInfo: { FreeDiskStorage: 5e7, TotalDiskCapacity: 1e11 } };
  // Init scripts run at every page load from now on, before the page's own scripts. The values
  // therefore apply to both calls of `open()` below, including the restart.
  await page.addInitScript((device) => Object.assign(globalThis, { __device: device }), feeds);
  const open = () => visit(app, school, "support");
  const field = page.getByPlaceholder("Please explain further");
  await open();
  await page.getByText("Sign-in issue").click();
  await page.getByText("Signing in").click();
  await field.fill("My money was taken");
  await open();
  await page.getByText("Sign-in issue").click();
  await expect(field).toHaveValue("My money was taken");
  await page.getByText("Payments").click();
  // Goes back to the choice of a topic. The text isn't entered again, so the stored description
  // also proves that it survives a change of topic.
  await page.getByRole("button", { name: "CHANGE" }).click();
  await page.getByText("Payments").click();
  await page.getByText("Money was taken, but").click();
  await page.getByText("I acknowledge that my device information will be shared").click();
  await page.getByRole("button", { name: "SUBMIT" }).click();
  await expectMessage(page, "The ticket was sent without a report");
  // The newest ticket comes first in the school's list.
  const [ticket] = school.data().tickets.all;
  expect(ticket).toMatchObject({ description: "My money was taken", issue_link: null });
  await page.getByText("Sign-in issue").click();
  // The draft has to be gone once its ticket was sent, or the next ticket would start with the old
  // text.
  await expect(field).toHaveValue("");
});

test("a technical issue can be reported after a failed diagnosis", async ({ app, school, page }) => {
  school.scene("no-legacy-support");
  // The fault has no `times`, so a repeated check would fail too. The second press of NEXT has to
  // lead on to the form despite that.
  school.fault({ kind: "status", status: 500, path: "check_internet" });
  await openSignedIn(app, school);
  await visit(app, school, "support");
  await page.getByText("Technical Issue").click();
  await page.getByRole("button", { name: "NEXT" }).click();
  await expect(page.getByRole("button", { name: "RETRY" })).toBeVisible();
  await page.getByRole("button", { name: "NEXT" }).click();
  await expect(page.getByRole("heading", { name: "Raise Ticket" })).toBeVisible();
});
