type Strength = "weak" | "moderate" | "strong";

const LOWEST_MODERATE = 40;
const HIGHEST_MODERATE = 70;

/** Kinds of characters in a password, and the number of different characters of each kind. */
const kinds: readonly [RegExp, number][] = [
  [/[a-z]/, 26],
  [/[A-Z]/, 26],
  [/\d/, 10],
  [/[^a-zA-Z\d]/, 33],
];

/** The entropy of a text in bits, rounded. */
function entropyOf(text: string): number {
  const characters = kinds.reduce((sum, [kind, size]) => (kind.test(text) ? sum + size : sum), 0);
  return characters ? Math.round(text.length * Math.log2(characters)) : 0;
}

function strengthOf(bits: number): Strength {
  if (bits < LOWEST_MODERATE) return "weak";
  return bits > HIGHEST_MODERATE ? "strong" : "moderate";
}

const EMPTY = "background-basic-color-3";
const bars = {
  weak: ["color-danger-500", EMPTY, EMPTY],
  moderate: ["color-warning-500", "color-warning-500", EMPTY],
  strong: ["color-success-500", "color-success-500", "color-success-500"],
} as const;

export const EmailAuthHelpers = Object.freeze({
  /** The strength of a password, and the colours of the three bars in the strength meter. */
  calculatePasswordEntropy(text?: string | null) {
    const strength = strengthOf(entropyOf(text ?? ""));
    const [weakColor, moderateColor, strongColor] = bars[strength];
    return { strength, weakColor, moderateColor, strongColor };
  },
});
export type PasswordStrength = ReturnType<typeof EmailAuthHelpers.calculatePasswordEntropy>;
