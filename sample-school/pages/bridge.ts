/*
 * Builds a page for trying out the messages between a web page and the app around it. Each entry
 * of the message table becomes a button that sends its message, and a separate button reports a
 * changed address. In the other direction, the script shows the type of each tavor_web_view_bridge
 * event and lists the parameters that the page received in its URL.
 */
import { explanationOf } from "../exams/explanations";
import { questionsOf } from "../exams/questions";
import { quizzes } from "../exams/quizzes";
import { layout } from "./layout";
import { messageButton, toApp } from "./toApp";

/**
 * The explanation message below is built from the first question of this quiz while the module
 * loads, so the list of quizzes must not be empty.
 */
const [quiz] = quizzes;

/** The messages that a web page can send to the app, with the labels of the buttons that send them. */
const messages: [label: string, message: object][] = [
  ["Go back", { event: "onGoBackCalled" }],
  ["Copy a text", { event: "onCopyToClipboard", data: { text: "Copied from Lumen Academy" } }],
  ["Open a community", { event: "onCommunityOpened", data: { communitySlug: "night-sky-watchers" } }],
  [
    "Open a course",
    {
      event: "navigate",
      data: { navigatorScreen: "courseDetails", navigationParams: { productSeo: "field-biology" } },
    },
  ],
  [
    "Open the sign-in screen",
    { event: "navigate", data: { navigatorScreen: "signin", navigationParams: {} } },
  ],
  ["Open a supplement", { event: "onSupplementPlayerOpen", data: { supplementLessonId: 5012 } }],
  ["Open an answer explanation", explanationOf(questionsOf(quiz)[0], quiz)],
  [
    "Open a page in the browser",
    { event: "onOpenLinkInBrowser", params: { url: "{{WEB_URL}}/learn/pages/about" } },
  ],
  ["Send something unknown", { event: "onTeaTime" }],
];

/**
 * The leave button changes the address with pushState, which loads no page, and then tells the app
 * the new address. Parameters are written through textContent, so markup in them stays plain text,
 * and authToken is cut to its first 12 characters.
 */
const script = `
${toApp}
document.getElementById("leave").onclick = () => {
  history.pushState({}, "", "{{WEB_URL}}/learn");
  tell(JSON.stringify({ url: location.href }));
};
window.addEventListener("tavor_web_view_bridge", (event) => {
  document.getElementById("heard").textContent = event.detail.eventType + " at " + new Date().toLocaleTimeString();
});
const known = document.getElementById("known");
for (const [name, value] of new URLSearchParams(location.search)) {
  const title = document.createElement("dt");
  const text = document.createElement("dd");
  title.textContent = name;
  text.textContent = name === "authToken" ? value.slice(0, 12) + "…" : value;
  known.append(title, text);
}`;

/**
 * The script has to come after the elements, because it looks up "leave" and "known" as soon as it
 * runs.
 */
export const bridgePage = () =>
  layout(
    "Talking to the app",
    `<p class="soft">Each button sends one message to the app around this page.</p>
${messages.map(([label, message]) => messageButton(label, message)).join("\n")}
<button id="leave">Back to the classroom</button>
<h2>Heard from the app</h2><div class="sheet" id="heard">Nothing yet</div>
<h2>What the app told this page</h2><dl class="sheet" id="known"></dl>
<script>${script}</script>`,
  );
