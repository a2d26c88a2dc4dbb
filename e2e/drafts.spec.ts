import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

const lesson = "home/field-biology/section/10031/lesson/1003001";
const words = "Any news?";

type Data = ReturnType<SampleSchool["data"]>;

interface Form {
  path: string;
  /** Opens the form. Missing if the page shows the form immediately. */
  open?: (page: Page) => Promise<unknown>;
  /** Fills in the form's required fields, except for `field`. */
  complete?: (page: Page) => Promise<unknown>;
  field: (page: Page) => ReturnType<Page["getByText"]>;
  send: string;
  /** Path of the request that sends the form. */
  post: string;
  /** Path of the request that checks whether the text was stored, if the response to the form was lost. */
  list: string;
  /** Returns all texts that the school has stored from this form. */
  texts: (data: Data) => unknown[];
}

const openTab = (name: string) => (page: Page) => page.getByRole("tab", { name }).click();
const placeholder = (text: string) => (page: Page) => page.getByPlaceholder(text);

const forms: Record<string, Form> = {
  "a question about a lesson": {
    path: lesson,
    open: openTab("Discussions"),
    field: placeholder("Ask a question here..."),
    send: "Send question",
    post: "/discussion_boards",
    list: "/discussion_boards",
    texts: ({ discussions }) => discussions.questions.map(({ message }) => message),
  },
  "a comment on a post": {
    path: "discussions?postId=9001",
    field: placeholder("Write a comment..."),
    send: "Send comment",
    post: "/discussion_boards",
    list: "/discussion_boards",
    texts: ({ discussions }) => discussions.questions.map(({ message }) => message),
  },
  "a reply to a question": {
    path: lesson,
    open: async (page) => {
      await openTab("Discussions")(page);
      await page.getByText("Tomas Lindqvist").first().click();
    },
    field: placeholder("Add your reply here..."),
    send: "Send reply",
    post: "/comments",
    list: "/discussion_boards",
    texts: ({ discussions }) => discussions.replies.map(({ text }) => text),
  },
  "a note about a lesson": {
    path: lesson,
    open: openTab("Bookmarks"),
    field: placeholder("Add a note here..."),
    send: "Save note",
    post: "/notebooks",
    list: "/notebooks",
    texts: ({ notebooks }) => notebooks.entries.map(({ notes }) => notes),
  },
  "a note about a course": {
    path: "bookmarks?courseId=1003",
    open: (page) => page.getByRole("button", { name: "ADD NOTE" }).click(),
    complete: (page) => page.getByPlaceholder("Add title for your note").fill("Asked"),
    field: placeholder("Add description"),
    send: "SAVE",
    post: "/notebooks",
    list: "/notebooks",
    texts: ({ notebooks }) => notebooks.entries.map(({ notes }) => notes),
  },
  "a reply to a ticket": {
    path: "support/57001",
    field: placeholder("Write here"),
    send: "Send reply",
    post: "/reply_tickets",
    list: "/tickets",
    texts: ({ tickets }) => tickets.all.flatMap(({ replies }) => replies.map((one) => one.reply_message)),
  },
  "a ticket": {
    path: "support",
    open: async (page) => {
      await page.getByText("Sign-in issue").click();
      await page.getByText("Payments").click();
      await page.getByText("I cannot pay").click();
    },
    complete: (page) => page.getByRole("checkbox").check(),
    field: placeholder("Please explain further"),
    send: "SUBMIT",
    post: "/learner/v8/tickets",
    list: "/learner/v8/tickets",
    texts: ({ tickets }) => tickets.all.map(({ description }) => description),
  },
  "a post of a community": {
    path: "communities/night-sky-watchers",
    open: (page) => page.getByRole("button", { name: "CREATE" }).click(),
    complete: async (page) => {
      const body = page.frameLocator("iframe").getByRole("textbox");
      if (await body.textContent()) return;
      await body.click();
      await page.keyboard.type("From the roof");
    },
    field: (page) => page.getByRole("textbox", { name: "Title" }),
    send: "POST",
    post: "/community_contents",
    list: "/community_contents",
    texts: ({ communityPosts }) => communityPosts.list.map(({ title }) => title),
  },
};

for (const [name, form] of Object.entries(forms))
  test(`each draft is stored only once on the server: ${name}`, async ({ app, school, page }) => {
    const count = () => form.texts(school.data()).filter((text) => text === words).length;
    const field = form.field(page);
    const open = async (kept = "") => {
      await visit(app, school, form.path);
      await form.open?.(page);
      await expect(field).toHaveValue(kept);
    };
    const send = async () => {
      await form.complete?.(page);
      await page.getByRole("button", { name: form.send, exact: true }).last().click();
    };
    const expectSent = async (times: number) => {
      // After a successful request the form is either cleared or closed.
      await expect(async () => {
        if (await field.isVisible()) await expect(field).not.toHaveValue(words, { timeout: 100 });
      }).toPass();
      expect(count()).toBe(times);
    };
    const expectRefused = async (times: number) => {
      await expect.poll(count).toBe(times);
      await expect(field).toBeEditable();
      await expect(field).toHaveValue(words);
    };
    /**
     * Sends the form. The school stores the entry, but the response is lost, and the request that looks for the new
     * entry fails, too.
     */
    const sendWithoutAnswer = async (times: number) => {
      school.fault({ kind: "half", method: "POST", path: form.post, times: 1 });
      const list = (url: URL) => url.pathname.includes(form.list);
      await page.route(list, (route) => (count() < times ? route.continue() : route.abort()));
      await send();
      await expectRefused(times);
      await page.unroute(list);
    };
    await openSignedIn(app, school);

    await open();
    await field.fill(words);
    await send();
    await expectSent(1);

    // The response is lost, but the app immediately finds the stored entry.
    await open();
    await field.fill(words);
    school.fault({ kind: "half", method: "POST", path: form.post, times: 1 });
    await send();
    await expectSent(2);

    // The request fails and nothing is stored. The app must not take the earlier entries with the same text as proof
    // that this entry was stored.
    await open();
    await field.fill(words);
    school.fault({ kind: "status", method: "POST", path: form.post, status: 500, times: 1 });
    await send();
    await expectRefused(2);
    await send();
    await expectSent(3);

    // After a restart, the app still knows that it got no response for this draft.
    await open();
    await field.fill(words);
    await sendWithoutAnswer(4);
    await open(words);
    await send();
    await expectSent(4);

    // The same text counts as a new draft if it was deleted and typed again.
    await open();
    await field.fill(words);
    await sendWithoutAnswer(5);
    await field.fill("");
    await field.fill(words);
    await send();
    await expectSent(6);
  });

test("a question whose response was lost isn't posted again when it is sent from the next lesson", async ({
  app,
  school,
  page,
}) => {
  const findAsked = () => school.data().discussions.questions.filter(({ message }) => message === words);
  const field = page.getByPlaceholder("Ask a question here...");
  const send = page.getByRole("button", { name: "Send question" });
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await openTab("Discussions")(page);
  await field.fill(words);
  school.fault({ kind: "half", method: "POST", path: "/discussion_boards" });
  school.fault({ kind: "status", method: "GET", path: "/discussion_boards", status: 500 });
  await send.click();
  await expect(page.getByRole("alert")).toBeVisible();
  school.clearFaults();
  await openTab("Lessons")(page);
  await page.getByRole("button", { name: "What to Take Along" }).click();
  await openTab("Discussions")(page);
  await send.click();
  await expect(field).toHaveValue("");
  expect(findAsked()).toMatchObject([{ lesson: 1003001 }]);
});
