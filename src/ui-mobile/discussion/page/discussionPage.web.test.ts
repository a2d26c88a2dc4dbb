/*
 * Loads the generated HTML and its script into a test document, and checks both as a browser would
 * treat them. `show` replaces the document's content with the page for the given records and
 * installs a bridge that collects the page's messages in `sent`. The tests then query the
 * elements, or click and press keys and read the messages. The sample records mix hostile markup,
 * a missing reply and different roles, so that several tests can share them.
 */
import { baseThemeUi, type ColorTheme, lightPalette } from "@/ui-mobile/theme";
import { buildDiscussionPage } from "./buildDiscussionPage";
import type { DiscussionRecords } from "./records";
import { discussionScript } from "./script";

/**
 * A fixed time, so that the relative times don't depend on the clock.
 */
const now = Date.parse("2026-03-01T12:00:00Z");
/**
 * If this became a real element, the image would fail to load and its handler would run.
 */
const attack = "<img src=x onerror=alert(1)>";
const look = {
  colors: lightPalette as ColorTheme,
  scales: baseThemeUi,
  assetHost: "https://media.example",
  emptyDrawing: "",
};
const texts = {
  facultyText: "Faculty",
  allReply: "ALL",
  noReply: "No Replies",
  attachment: "File",
  options: "More",
};

/**
 * By default an entry is one hour and 0.9 seconds old, which reads "an hour ago". A `userInfo` in
 * `extra` replaces the default one as a whole.
 */
const reply = (extra: object) => ({
  createdAt: now - 3_600_900,
  userInfo: { userName: "Ila", userRole: 4 },
  ...extra,
});

/**
 * Id 99 has no details and must not appear. Reply 1 tries to close the surrounding elements with
 * extra `</div>` tags, and its URL contains a quote that could end the attribute.
 */
const records: DiscussionRecords = {
  discussion: {
    discussionId: 31,
    createdAt: now,
    discussionText: "Why?",
    userInfo: { userName: attack, userRole: 3 },
  },
  comments: {
    commentIds: [1, 2, 99],
    commentDetails: {
      1: reply({
        replyText: `Hi <script>alert(1)</script>${attack}</div></div>`,
        attachmentUrl: `https://f.example/"${attack}`,
      }),
      2: reply({
        userInfo: { userName: "Rao", userRole: 3, profilePhotoUrl: "photo.svg" },
        replyText: "Because",
      }),
    },
  },
  isUserLoggedIn: true,
  decodeServerData: (text) => text,
};

/**
 * Shared by all tests and never emptied. The last test reads it from the start, so a message sent
 * by an earlier test would shift its results.
 */
const sent: { [name: string]: Record<string, unknown> }[] = [];

function show(shown: DiscussionRecords) {
  document.body.innerHTML = buildDiscussionPage(shown, texts, look, now);
  Object.assign(window, { WebViewBridge: { send: (text: string) => sent.push(JSON.parse(text)) } });
  // A script inserted through `innerHTML` doesn't run, so an element is created and added by hand.
  // It comes last, when the page and the bridge are already in place.
  const script = document.createElement("script");
  script.textContent = discussionScript();
  document.head.replaceChildren(script);
}

const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];

test("scripts in learners' texts never run", () => {
  show(records);
  // The hostile name appears as plain characters. Three names also show that id 99 was skipped.
  expect(all(".name").map((name) => name.textContent)).toEqual([attack, "Ila", "Rao"]);
  expect(all(".discussions script, [src=x]")).toEqual([]);
  expect(all("[onerror*=alert]")).toEqual([]);
  // Both replies are still direct children of the list, so the extra closing tags in reply 1
  // didn't break the structure.
  expect(all(".discussions > .replies > .reply")).toHaveLength(2);
  expect(all(".download-attachment")[0].dataset.attachmentUrl).toBe(`https://f.example/"${attack}`);
});

test("plain text is shown exactly as it was typed", () => {
  // "<y and y>" looks like a tag, and the line break, the spaces, the quotes and the "&" must
  // survive as well.
  const typed = 'If x<y and y>z then\n  x<z & "more"';
  const discussion = { ...records.discussion, discussionText: typed };
  show({ ...records, discussion });
  expect(all(".question .text").map((text) => text.textContent)).toEqual([typed]);
});

test("only replies by staff are marked, and times are relative", () => {
  show(records);
  // The question's author has the same role as Rao but gets no mark; a mark there would add an
  // undefined entry to this list.
  expect(all(".faculty").map((mark) => mark.closest(".reply")?.querySelector(".text")?.textContent)).toEqual([
    "Because",
  ]);
  expect(all(".time").map((time) => time.textContent)).toEqual([
    "a few seconds ago",
    "an hour ago",
    "an hour ago",
  ]);
});

test("visitors can download attachments, but get no menu", () => {
  show({ ...records, isUserLoggedIn: false });
  expect(all(".download-attachment")).toHaveLength(1);
  expect(all("#edit-delete-modal")).toEqual([]);
});

test("taps and key presses are reported to the app, and a download changes its icon", () => {
  show(records);
  // The menus share one id, and the query returns them in page order: the question's first, then
  // that of reply 1.
  const [menuOfQuestion, menuOfReply] = all("#edit-delete-modal");
  const [attachment] = all(".download-attachment");
  menuOfQuestion.click();
  menuOfReply.focus();
  document.activeElement?.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
  const page = window as unknown as { downloadProgress(text: string): void };
  // Incomplete JSON must be ignored without an error, and so must the report for an unknown key
  // below.
  page.downloadProgress("{");
  page.downloadProgress(JSON.stringify({ type: 2, keyName: "1id", attachmentFilePath: null }));
  page.downloadProgress(JSON.stringify({ type: 3, keyName: "unknown", attachmentFilePath: "/a" }));
  // The report of type 2 has no path, and this click still sends state "0". Only the report of
  // type 3 below changes the state and the path that the next click sends.
  attachment.click();
  page.downloadProgress(JSON.stringify({ type: 3, keyName: "1id", attachmentFilePath: "/files/a.pdf" }));
  attachment.click();
  expect(sent.slice(0, 2)).toEqual([
    { openModal: { value: "31", isFromEditOrDeleteQuestion: "true" } },
    { openModal: { value: "1", isFromEditOrDeleteQuestion: "false" } },
  ]);
  expect(sent.slice(2).map(({ downloadAttachment }) => downloadAttachment.value)).toEqual([
    expect.objectContaining({ keyName: "1id", comment: "1", isDiscussion: "false", downloadState: "0" }),
    expect.objectContaining({ downloadState: "3", attachmentFilePath: "/files/a.pdf" }),
  ]);
});
