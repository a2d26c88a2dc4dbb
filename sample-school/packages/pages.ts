/*
 * Generates the HTML of the sample lesson packages: two articles, a counter and a quiz. The route
 * handler picks a function from packagePages by file name and calls it for each request. The
 * counter needs an API object in the parent window and starts at 0 if no count is stored there.
 * The quiz takes actor, endpoint, auth and activity_id from its URL, and without an actor its
 * script stops before the buttons work.
 */
import { layout } from "../pages/layout";
import { asWebView } from "../pages/toApp";

const paragraphs = [
  "A hedge begins with a stick that somebody forgot to pull out.",
  "In its second year it holds the first nest, usually of a bird with no patience for trees.",
  "In its tenth year nobody remembers the wall behind it.",
  "Count the kinds of bushes on thirty steps: each stands for about a hundred years.",
];

/**
 * One link leads to another site. The other is relative, so it resolves to short.html in the
 * folder from which long.html was loaded.
 */
const links = `<p><a href="https://example.org/hedges">A site about hedges</a></p>
<p><a href="short.html">A note on patience</a></p>`;

const short = () => layout("A Note on Patience", `${asWebView}<p>Sit. Look. That was the lesson.</p>`);
/**
 * Repeats the four paragraphs in turn until there are 24, six of each. Index 5, for example, gives
 * the paragraph at 5 % 4 = 1.
 */
const long = () => {
  const text = Array.from({ length: 24 }, (_, index) => `<p>${paragraphs[index % paragraphs.length]}</p>`);
  return layout("How a Hedge Grows", `${asWebView}${links}${text.join("")}`);
};

/**
 * A SCORM package with a counter. It stores the count through the API of the surrounding page, and continues from the
 * stored count when it is opened again.
 */
const counter = () =>
  layout(
    "Count the Leaves",
    `<p class="soft">Press for every leaf on your table.</p>
<button id="leaf">One more leaf</button><div class="sheet"><b id="count"></b> leaves so far</div>
<script>
const course = parent.API;
course.LMSInitialize("");
let count = Number(course.LMSGetValue("cmi.suspend_data")) || 0;
const show = () => { document.getElementById("count").textContent = count; };
document.getElementById("leaf").onclick = () => {
  count += 1;
  course.LMSSetValue("cmi.suspend_data", count);
  course.LMSCommit("");
  show();
};
show();
</script>`,
  );

/** An xAPI (Tin Can) package: it sends statements to the learning record store that is named in its URL. */
const quiz = () =>
  layout(
    "Who Sings?",
    `<p class="soft" id="who"></p><button>Blackbird</button><button>Wren</button><div class="sheet" id="said">Listen first.</div>
<script>
const launch = new URLSearchParams(location.search);
const actor = JSON.parse(launch.get("actor"));
document.getElementById("who").textContent = actor.name + ", which bird is it?";
for (const button of document.querySelectorAll("button")) button.onclick = async () => {
  const statement = { actor, verb: { id: "answered" }, object: { id: launch.get("activity_id") }, result: { response: button.textContent } };
  const { ok } = await fetch(launch.get("endpoint") + "statements", {
    method: "POST",
    headers: { Authorization: launch.get("auth"), "Content-Type": "application/json" },
    body: JSON.stringify(statement),
  });
  document.getElementById("said").textContent = ok ? "Noted: " + button.textContent : "That was not noted.";
};
</script>`,
  );

/**
 * Keys are a file name or a folder and a file name. The longer form is looked up first, so
 * index.html in Birds_uenc is the quiz, while index.html in other folders is the counter.
 */
export const packagePages: Record<string, () => string> = {
  "short.html": short,
  "long.html": long,
  "index.html": counter,
  "Birds_uenc/index.html": quiz,
};
