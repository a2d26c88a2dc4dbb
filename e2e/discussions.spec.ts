/*
 * Checks how learners write, edit, report and delete questions, replies and comments, and how the
 * app copes when a request fails. Most tests sign in, start the app again at one lesson through
 * visit, open the Discussions tab and work from there. The outcome is checked on two sides: on the
 * screen, and in the requests or data that the simulated school has recorded. Faults are set just
 * before the press they are meant for, since the next matching request uses up those with a count
 * of one.
 */
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, expectMessage, test, testInHand } from "./support";

/**
 * Relative to /learn/ at the school's address, which visit adds. Because visit opens the app anew,
 * the tests sign in first and then start at this lesson.
 */
const lesson = "home/field-biology/section/10031/lesson/1003001";
const sendQuestion = { name: "Send question" };
const sendReply = { name: "Send reply" };

test("a learner asks a question about a video, replies to another one, and returns to the list", async ({
  app,
  school,
  page,
}) => {
  const question = page.getByRole("link", { name: "Où est la mousse ?" });
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Discussions" }).click();
  await expect(page.getByText("Tomas Lindqvist").first()).toBeInViewport();
  await page.getByPlaceholder("Ask a question here...").fill("Où est la mousse ?");
  await page.getByRole("button", sendQuestion).click();
  await expect(question).toBeInViewport();

  await page.getByText("Tomas Lindqvist").first().click();
  // The messages of a thread are rendered in an iframe, while the reply field and its button
  // belong to the page around it.
  const thread = page.frameLocator("iframe").last();
  await expect(thread.getByText("It has found food there before.")).toBeVisible();
  await page.getByPlaceholder("Add your reply here...").fill("Mine likes the wet one.");
  await page.getByRole("button", sendReply).click();
  await expect(thread.getByText("Mine likes the wet one.")).toBeVisible();

  await page.goBack();
  await expect(question).toBeInViewport();
});

testInHand(
  "a rejected question stays in the field, also when the phone is rotated",
  async ({ app, school, page }) => {
    await openSignedIn(app, school);
    await visit(app, school, lesson);
    await page.getByRole("tab", { name: "Discussions" }).click();
    await expect(page.getByText("Tomas Lindqvist").first()).toBeInViewport();
    // With times set to 1, the fault is used up by the first attempt, and the second attempt below
    // can succeed with the same text.
    school.fault({ kind: "status", method: "POST", path: "/discussion_boards", status: 500, times: 1 });
    const field = page.getByPlaceholder("Ask a question here...");
    await field.fill("Is it wet?");
    await page.getByRole("button", sendQuestion).click();
    await expectMessage(page, "Something went wrong, Server is under maintenance.");
    await expect(field).toHaveValue("Is it wet?");
    await expect(page.getByText("Why does the wagtail")).toBeVisible();

    // In landscape only the video is visible. Back in portrait, the field still has its text.
    await page.setViewportSize({ width: 800, height: 400 });
    await expect(field).toBeHidden();
    await page.setViewportSize({ width: 400, height: 800 });
    await expect(field).toBeInViewport();
    await expect(field).toHaveValue("Is it wet?");
    await page.getByRole("button", sendQuestion).click();
    await expect(field).toHaveValue("");
    await expect(page.getByText("Is it wet?")).toBeInViewport();
  },
);

test("questions and notes refer to the lesson and the position at which they were sent", async ({
  app,
  school,
  page,
}) => {
  const open = (name: string) => page.getByRole("tab", { name }).click();
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  // The question and the note are typed while one lesson is open and sent while another one is.
  // The place must be taken at the moment of sending, so both must name the video and not the
  // lesson with the PDF.
  await page.getByRole("button", { name: "What to Take Along" }).click();
  await expect(page.getByText("OPEN PDF")).toBeVisible();
  await open("Discussions");
  await page.getByPlaceholder("Ask a question here...").fill("What is it?");
  await open("Bookmarks");
  await page.getByPlaceholder("Add a note here...").fill("It moved");
  await open("Lessons");
  await page.getByRole("button", { name: /^The First Ninety Seconds/ }).click();
  await open("Chapters");
  await page.getByRole("link", { name: "What moves" }).click();
  const film = page.locator("video");
  await expect.poll(() => film.evaluate((one: HTMLVideoElement) => one.currentTime)).toBeGreaterThan(20);

  const sentTo = (path: string) => school.requests({ path, method: "POST" }).map(({ body }) => body);
  const place = { lesson_id: 1003001, tag: "The First Ninety Seconds" };
  // The number after "link:0:" is the position in seconds. A note sent at 23 seconds matches,
  // while one sent at 5 seconds has no two digits starting with 2 to 9 and doesn't.
  const link = expect.stringMatching(/1003001\?link:0:[2-9]\d/);
  await open("Bookmarks");
  await page.getByRole("button", { name: "Save note" }).click();
  await expect(page.getByText("It moved").last()).toBeInViewport();
  // Matching against an array also compares its length, so this proves that exactly one note was
  // sent. The two endpoints take the same link under different keys, link and discussion_link.
  expect(sentTo("/notebooks")).toMatchObject([{ ...place, link }]);
  await open("Discussions");
  await page.getByRole("button", sendQuestion).click();
  await expect(page.getByRole("link", { name: "What is it?" })).toBeInViewport();
  expect(sentTo("/discussion_boards")).toMatchObject([{ ...place, discussion_link: link }]);
});

test("focusing a field in a hidden tab doesn't scroll the visible tab", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  const question = page.getByPlaceholder("Ask a question here...");
  await page.getByRole("tab", { name: "Discussions" }).click();
  await expect(question).toBeInViewport({ ratio: 1 });
  await page.getByRole("tab", { name: "Lessons" }).click();
  const search = page.getByRole("button", { name: "Search Syllabus" });
  await search.click({ trial: true }); // waits until the tab animation has ended
  await question.focus();
  // Focusing a field makes the browser scroll it into view, which could pull the hidden tab into
  // the picture. Two animation frames give such a scroll time to happen before the position of the
  // visible tab is checked.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  await expect(search).toBeInViewport({ ratio: 1 });
});

test("the form for reporting a question stays open until the report is accepted", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Discussions" }).click();
  await page.getByText("Tomas Lindqvist").first().click();
  const report = page.getByRole("button", { name: "Report" });
  const write = async () => {
    await page
      .frameLocator("iframe")
      .getByRole("button", { name: /option|more/i })
      .first()
      .click();
    await page.getByText("Report", { exact: true }).click();
    await page.getByText("Advertising").click();
    await page.getByPlaceholder("Please explain further").fill("It sells boots.");
  };
  await write();
  await report.click();
  const reported = "Content reported successfully";
  await expectMessage(page, reported);
  // The message must be gone first. Otherwise the check after the second report could be met by
  // the message of the first one.
  await expect(page.getByText(reported)).toBeHidden();
  // The learner sends the same report again, and this request fails. The app must not take the first report as proof
  // that the second one was stored.
  await write();
  school.fault({ kind: "status", method: "POST", path: "/tickets", status: 500, times: 1 });
  await report.click();
  await expect(page.getByRole("alert")).toBeVisible();
  // The form isn't filled in again: it must still hold the category and the text of the rejected
  // report.
  await report.click();
  await expectMessage(page, reported);
  const reports = school.data().tickets.all.filter(({ title }) => title === "Advertising");
  const expected = { title: "Advertising", description: "It sells boots.", course_id: 1003 };
  expect(reports).toMatchObject([expected, expected]);
});

test("a table that is wider than the phone can be scrolled to its end", async ({ app, school, page }) => {
  const [reply] = school.data().discussions.replies;
  // Nine equal columns before the last one make the table wider than the screen. The reply is
  // changed before the app opens, so the thread loads with the table in it.
  reply.text = `<table><tr>${"<td>Something</td>".repeat(9)}<td>The end</td></tr></table>`;
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Discussions" }).click();
  await page.getByText("Tomas Lindqvist").first().click();
  const thread = page.frameLocator("iframe");
  const end = thread.getByText("The end");
  await expect(end).not.toBeInViewport();
  await thread.getByText("Something").first().hover();
  await page.mouse.wheel(2000, 0);
  await expect(end).toBeInViewport({ ratio: 1 });
});

test("deleting a reply removes only this reply, even if it has the same id as its question", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Discussions" }).click();
  const question = page.getByPlaceholder("Ask a question here...");
  await question.fill("Is it wet?");
  await page.getByRole("button", sendQuestion).click();
  await expect(question).toHaveValue("");
  const { discussions } = school.data();
  // Questions and replies are numbered separately. If the question got id 50, next is now 51, and
  // setting nextReply to 50 gives the reply the same id. This has to happen after the question was
  // stored and before the reply is sent.
  discussions.nextReply = discussions.next - 1;
  await page.getByText("Is it wet?").click();
  const thread = page.frameLocator("iframe").last();
  await expect(thread.getByText("Is it wet?")).toBeVisible();
  await page.getByPlaceholder("Add your reply here...").fill("Very.");
  await page.getByRole("button", sendReply).click();
  await expect(thread.getByText("Very.")).toBeVisible();
  await thread
    .getByRole("button", { name: /option|more/i })
    .last()
    .click();
  await page.getByRole("button", { name: "delete" }).click();
  await page.getByRole("button", { name: "YES, DELETE" }).click();
  await expect(thread.getByText("Very.")).toBeHidden();
  await expect(thread.getByText("Is it wet?")).toBeVisible();
});

test("a lost response doesn't post a question twice, and an unsent question is restored after a restart", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  const open = async () => {
    await visit(app, school, lesson);
    await page.getByRole("tab", { name: "Discussions" }).click();
  };
  await open();
  const field = page.getByPlaceholder("Ask a question here...");
  const button = page.getByRole("button", sendQuestion);
  school.fault({ kind: "half", method: "POST", path: "/discussion_boards", times: 1 });
  await field.fill("Is it wet?");
  await button.click();
  // The question was stored although its response got lost. The app has to find that out, clear
  // the field and show the question.
  await expect(field).toHaveValue("");
  await expect(page.getByText("Is it wet?")).toBeInViewport();

  // The response is lost, and the request that looks for the new question fails, too. So after its restart, the app
  // doesn't know whether the question was stored.
  school.fault({ kind: "half", method: "POST", path: "/discussion_boards", times: 1 });
  school.fault({ kind: "status", method: "GET", path: "/discussion_boards", times: 1 });
  await field.fill("Is it cold?");
  await button.click();
  await expect(page.getByRole("alert")).toBeVisible();
  await open();
  await expect(field).toHaveValue("Is it cold?");
  // Sending the restored text must not add a second copy. The stored list shows this: both
  // questions occur once, the newer one first.
  await button.click();
  await expect(field).toHaveValue("");
  const asked = school.data().discussions.questions.map(({ message }) => message);
  expect(asked.filter((message) => /^Is it/.test(message))).toEqual(["Is it cold?", "Is it wet?"]);
});

test("text in angle brackets is shown and edited as it was typed", async ({ app, school, page }) => {
  // Contains a complete tag and a closing tag without a start. Treated as HTML, both would vanish
  // from the text, and the comparisons with the typed string would fail.
  const typed = "Why does <b>moss</b> need </p> here";
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Discussions" }).click();
  const question = page.getByPlaceholder("Ask a question here...");
  await question.fill(typed);
  await page.getByRole("button", sendQuestion).click();
  await page.getByRole("link").getByText(typed).click();
  const thread = page.frameLocator("iframe").last();
  await expect(thread.getByText(typed)).toBeVisible();
  await thread
    .getByRole("button", { name: /option|more/i })
    .first()
    .click();
  await page.getByRole("button", { name: "edit" }).click();
  await expect(page.getByPlaceholder("Add your reply here...")).toHaveValue(typed);
  // The list behind the thread has a button of the same name, so the last one is taken. Saving the
  // unchanged text must not alter it, for example by escaping the brackets twice.
  await page.getByRole("button", sendQuestion).last().click();
  await expect(page.getByPlaceholder("Add your reply here...")).toHaveValue("");
  await expect(thread.getByText(typed)).toBeVisible();
});

// The path serves to open the post and to build the expected link, so newsfeed/how-moss-drinks has
// to arrive as /learn/newsfeed/how-moss-drinks. The second value names the button that leads to
// the comments.
for (const [post, open] of [
  ["newsfeed/how-moss-drinks", "Comment"],
  ["communities/night-sky-watchers/8119", "Discussions"],
])
  test(`a comment is sent with its attachment and names its post: ${post}`, async ({ app, school, page }) => {
    await openSignedIn(app, school);
    await visit(app, school, post);
    await page.getByRole("button", { name: open }).click();
    await page.getByRole("button", { name: /attach/i }).click();
    const chooser = page.waitForEvent("filechooser");
    await page.getByText("File Manager").click();
    await (await chooser).setFiles({ name: "moss.txt", mimeType: "text/plain", buffer: Buffer.from("Moss") });
    await expect(page.getByText(/moss_.*txt/)).toBeVisible();
    await page.getByPlaceholder("Write a Comment...").fill("Mine is wet");
    // The double click simulates an impatient press. The check below expects a single request, so
    // the second press must not send the comment again.
    await page.getByRole("button", { name: "Send comment" }).dblclick();
    await expect(page.getByRole("link", { name: "Mine is wet" })).toBeVisible();
    const sent = school.requests({ method: "POST", path: "/discussion_boards" }).map(({ body }) => body);
    expect(sent).toMatchObject([
      { discussion_link: `/learn/${post}`, attachment_url: expect.stringContaining("moss") },
    ]);
  });
