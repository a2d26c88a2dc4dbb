/** What a change of the words shows, and how long it stands. */
export interface Frame {
  text: string;
  pause: number;
  /** The colours change with it. */
  colourStep?: number;
  /** A character came or went. */
  isKey?: boolean;
}

const TYPING = 60;
const DELETING = 15;
const READING = 500;

/** Words to be typed, and numbers of colour steps. */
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

/** Types and deletes the app's promises, without end. */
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
