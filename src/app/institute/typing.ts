/** One step of the typing animation: the visible text, and how long it stays. */
export interface Frame {
  text: string;
  pause: number;
  /** Starts this step of the colour animation. */
  colourStep?: number;
  /** True if this step types or deletes a character. */
  isKey?: boolean;
}

const TYPING = 60;
const DELETING = 15;
const READING = 500;

/** The texts that the animation types. Each number starts a step of the colour animation. */
const script = [
  ...["", "Learn Offline", "", 1],
  ...["Learn Anywhere", "", 2],
  ...["Learn Anytime", "", 3],
  ...["Learn at your Pace", "", 4],
  ...["Start Today", "", 5],
];

function* typeOver(shown: string, text: string): Generator<Frame> {
  for (let length = shown.length - 1; length >= 0; length--)
    yield { text: shown.slice(0, length), pause: DELETING, isKey: true };
  for (let length = 1; length <= text.length; length++)
    yield { text: text.slice(0, length), pause: TYPING, isKey: true };
  yield { text, pause: READING };
}

/** Generates the steps of the typing animation in an endless loop. */
export function* typedWords(): Generator<Frame, never> {
  let shown = "";
  while (true) {
    for (const step of script) {
      if (typeof step === "number") yield { text: shown, pause: 0, colourStep: step };
      else {
        yield* typeOver(shown, step);
        shown = step;
      }
    }
  }
}
