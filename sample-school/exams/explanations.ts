import { type SlideRecord, slide } from "../courses/slides";
import { json } from "../kernel/reply";
import { type Call, forLearners } from "../kernel/routes";
import type { Question } from "./questions";
import type { Quiz } from "./quizzes";

/** An image that is wider than a phone, with width and height attributes, as the school's editor creates them. */
const vessels = `<img alt="Three vessels" width="900" height="300" src="data:image/svg+xml,${encodeURIComponent(
  "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 3' fill='#2f6f73'><path d='M1 0h.2v3H1zM4 0h.5v3H4zM7 0h1v3H7z'/></svg>",
)}">`;

const comparison = `<table><tr><th>Plant</th><th>Drinks with</th></tr><tr><td>Moss</td><td>Its whole surface</td></tr>
<tr><td>Fern</td><td>Roots and vessels</td></tr></table><p>Water climbs a vessel of the radius \\(r\\) by
\\(h = \\frac{2 \\gamma \\cos \\theta}{\\rho g r}\\), so the narrow ones win.</p>${vessels}`;

interface Explained {
  slides?: SlideRecord[];
  /** HTML that is appended to the question's standard explanation. */
  more?: string;
  /** The explanation consists of a slide only. */
  hasNoText?: boolean;
}

/** Explanations with slides or additional HTML, by question id. All other explanations are a single sentence. */
const explained: Record<number, Explained> = {
  7002: { slides: [slide("video", "Green light.mp4")], hasNoText: true },
  7003: { slides: [slide("pdf", "Moss and fern.pdf"), slide("image", "Vessels.png")], more: comparison },
};

/** A question whose explanation files were deleted. */
const withoutFiles = 7004;

/** The message that a test's web page sends to the app when the learner opens an explanation. */
export function explanationOf({ id, why }: Question, quiz: Quiz) {
  const { slides = [], more = "", hasNoText } = explained[id] ?? {};
  return {
    event: "onAnswerExplanationOpened",
    data: {
      answerDescription: hasNoText ? "" : `<p>${why}</p>${more}`,
      answerExplanation: slides,
      currentQuestionId: id,
      quizId: quiz.id,
      mockTestId: quiz.id - 4000,
      isFreeProduct: false,
      testPlayerLessonId: 0,
    },
  };
}

function signFiles({ params, query, settings }: Call) {
  if (Number(params.id) === withoutFiles) return json({});
  const product = Number(query.get("quiz_id")) - 4000;
  return json({
    content_signed_url: `${settings.CDNV6_BASE_URL}/v5/trial/7/${product}/ndrm/*?sig=${params.id}`,
  });
}

export const explanationRoutes = [forLearners("GET", "/learner/v8/question_contents/:id", signFiles)];
