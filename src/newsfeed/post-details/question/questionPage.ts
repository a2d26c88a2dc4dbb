/*
 * Turns a question and its vote counts into the HTML, CSS and script of a web page, and reads the
 * question's JSON fields. renderQuestionWebview joins the parts: getInstruction gives the optional
 * text at the top, and renderMCQ draws the options with their shares from shareOf. Once an option
 * is ticked, the script disables all options, adds the class that reveals the result bars, and
 * sends the choice and then the new height of the page to the app.
 */
import { isRecord, safeJsonParse } from "@/core/utils";
import { escapeHtml, scriptValue } from "@/ui-mobile/html-view";
import type { FeedsEmbeddedQuestionData } from "../../feeds/models";

interface Option {
  option_text?: string;
  /**
   * Identifies the option: it is the value of the checkbox, the key of the option's votes and what
   * the correct answer is compared with.
   */
  group_order?: number | string | null;
}

interface PageColours {
  correct: string;
  wrong: string;
}

/**
 * Parses a non-empty string and returns anything else unchanged, so a field that already holds
 * parsed data works too. A string that parses to undefined or null is logged with its purpose. The
 * result has an unknown type, so callers have to check its shape.
 */
function readJson(text: unknown, purpose: string): unknown {
  const value = typeof text === "string" && text ? safeJsonParse(text) : text;
  if (typeof text === "string" && text && (value === undefined || value === null))
    console.log(`${purpose} parse fail`);
  return value;
}

/** Parses the number of votes for each option. */
export function readPoll(content?: string | null): Record<string, number> {
  const votes = readJson(content || "{}", "question poll");
  // Content that isn't a record counts as no votes, so shareOf can read the values without a check
  // of its own.
  return isRecord(votes) ? (votes as Record<string, number>) : {};
}

export function hasExplanation(question?: FeedsEmbeddedQuestionData | null): boolean {
  const slides = readJson(question?.lessonAnswerDescription, "answerSlide");
  // An empty array of slides doesn't count, but a text in answerDescription is enough by itself.
  return (Array.isArray(slides) && slides.length > 0) || Boolean(question?.answerDescription);
}

/** An option's share of all votes in percent. */
export function shareOf(votes: Record<string, number>, option: unknown): number {
  // A count that isn't a number adds 0; otherwise it would turn the sum, and with it every share,
  // into NaN.
  const sum = Object.values(votes).reduce((all, count) => all + (Number(count) || 0), 0);
  // A sum of 0 gives 0 instead of a division by zero. Each share is rounded separately, so the
  // shares needn't add up to 100: three options with one vote each show 33, 33 and 33.
  return sum ? Math.round(((Number(votes[String(option)]) || 0) / sum) * 100) : 0;
}

export function renderMCQ(
  choices: unknown,
  votes: Record<string, number>,
  answer: unknown,
  { correct, wrong }: PageColours,
  isDark: boolean,
): string {
  const options = readJson(choices, "options");
  if (!Array.isArray(options)) return "";
  // A question without a correct answer is a poll. All its options get the colour of a correct answer.
  const isPoll = answer === undefined || answer === null || answer === "";
  return (options as Option[])
    .map(({ option_text: text = "", group_order: order }) => {
      // Both sides are compared as strings, because the order may be a number and the answer a
      // text: 1 matches "1".
      const isRight = isPoll || String(order) === String(answer);
      const colour = isRight ? correct : wrong;
      const share = shareOf(votes, order);
      // Votes are looked up by the order, so an option without one gets no bar. An order of 0 is
      // valid and does get one.
      const result =
        order === null || order === undefined
          ? ""
          : `<div class="result"><span class="track" style="background:${isDark ? "#222B45" : "#EBEBEB"}"><span
class="fill" style="width:${share}%;background:${escapeHtml(colour)}"></span></span><span>${share}%</span></div>`;
      // The --mark property hands the option's colour to the style sheet, which paints the mark
      // only while the input is checked.
      return `<label class="option" style="--mark:${escapeHtml(colour)}"><input type="checkbox"
value="${escapeHtml(order)}"><span class="mark"></span><div class="words">${text}${result}</div></label>`;
    })
    .join("");
}

/**
 * Without an instruction, the dividing line is left out too.
 */
export const getInstruction = (instruction: string | undefined, isDark: boolean): string =>
  instruction
    ? `<div class="instruction">${instruction}</div><hr style="border-top:1px solid ${isDark ? "#f5f5f5" : "#d3d3d3"}">`
    : "";

/**
 * The class names tie the markup to the script: .result is hidden until the question element has
 * the class answered. The checkbox is transparent, not removed, so it can still take the focus,
 * and its outline is drawn on the mark beside it.
 */
const css = (color: string, isDark: boolean) => `<style>
body { -webkit-touch-callout: none; color: ${color}; }
.question { padding-bottom: 100px; }
a { color: ${isDark ? "#8ab4f8" : "blue"}; }
hr { border: 0; }
.instruction, .text { padding: 0 15px; overflow-x: auto; }
.text { margin: 8px 0; }
.option { display: flex; align-items: flex-start; gap: 12px; padding: 12px 15px; }
.option input { position: absolute; opacity: 0; }
.option input:focus-visible + .mark { outline: 2px solid ${color}; outline-offset: 2px; }
.mark { flex: none; width: 14px; height: 14px; margin-top: 4px; border: 1px solid ${color}; border-radius: 50%; }
.option input:checked + .mark { background: var(--mark); border-color: var(--mark); }
.words { flex: 1; min-width: 0; }
.words p { margin: 0; }
.result { display: none; align-items: center; gap: 8px; margin-top: 6px; }
.answered .result { display: flex; }
.track, .fill { display: block; height: 4px; border-radius: 4px; }
.track { flex: 1; overflow: hidden; }
</style>`;

// The learner can answer only once each time the page is opened. If the chosen option has no value, no vote
// is sent, but the question still counts as answered.
const script = `
var ticks = document.querySelectorAll(".option input");
ticks.forEach(function (tick) {
  tick.addEventListener("change", function () {
    ticks.forEach(function (other) { other.disabled = true; });
    document.querySelector(".question").classList.add("answered");
    WebViewBridge.send(JSON.stringify(tick.value ? { selected: [tick.value, true] } : { answer: {} }));
    WebViewBridge.send(JSON.stringify({ height: document.getElementById("formula").offsetHeight }));
  });
});`;

/**
 * Builds the web page of a question. It already contains each option's share of the votes, which is hidden until the
 * learner has answered.
 */
export function renderQuestionWebview(
  question: FeedsEmbeddedQuestionData,
  votes: Record<string, number>,
  colours: PageColours,
  isDark: boolean,
) {
  const color = isDark ? "rgba(255,255,255,0.9)" : "rgba(0,0,0,0.9)";
  const options = renderMCQ(question.choices, votes, question.answer, colours, isDark);
  return {
    allHtml: `<div class="question" data-id=${scriptValue(String(question.id ?? ""))}>${getInstruction(
      question.instruction,
      isDark,
    )}<div class="text">${question.qText ?? ""}</div>${options}</div>`,
    allScript: script,
    allCss: css(color, isDark),
  };
}
