import type { ValueOf } from "@/core/constants";

/** The exam pattern (a quiz's `test_type`). Quizzes without a `test_type` are `GENERAL`. */
export const quizTypes = Object.freeze({
  GENERAL: 1,
  CAT: 2,
  TREVIMARK: 3, // has no question overview and no submit button
  UPSC_PAPER_1: 4,
  UPSC_PAPER_2: 5,
  IIT_JEE_MAIN_PAPER_1: 6,
  IIT_JEE_ADV: 7,
  SSC_CGL_TIER_I: 8,
  SSC_COMBINED_HIGHER_SECONDARY_LEVEL_TIER_I: 9,
  IBPS_CLERKS_V_PRELIMINARY: 10,
  IBPS_CLERKS_V_MAIN: 11,
  IBPS_CLERKS_VI_PRELIMINARY: 12,
  IBPS_CLERKS_VI_MAIN: 13,
  IBPS_PO_V_PRELIMINARY: 14,
  IBPS_PO_VI_PRELIMINARY: 16,
  IBPS_PO_VI_MAIN: 17,
  GATE: 18,
  GATE_GG: 19,
  GATE_XE: 20,
  GATE_XL: 21,
  GRE: 22,
  SSC_CGL_TIER_II_PAPER_I: 23,
  SSC_CGL_TIER_II_PAPER_II: 24,
  SSC_CGL_TIER_II_PAPER_III: 25,
  SSC_CGL_TIER_II_PAPER_IV: 26,
  IBPS_PO_VII_PRELIMINARY: 27,
  IBPS_PO_VII_MAIN: 28,
  CLAT: 29,
  EAMCET_ENGINEERING: 30,
  EAMCET_AGRICULTURE_MEDICAL: 31,
  PRACTICE_QUIZ: 32,
  CSAT: 33,
  NEET_MDS: 34,
  KESTRA: 35, // the only type whose tests start with an acknowledgement screen
  PRACTICE_QUIZ_GENERAL: 36,
  OFFLINE_QUIZ: 50, // answered by an uploaded PDF
} as const);
export type QuizType = ValueOf<typeof quizTypes>;

/** Order of the questions (a quiz's `is_random_quiz`). */
export const randomization = Object.freeze({
  NO_RANDOM_QUIZ: 0, // sorted by `position`
  SHUFFLED_QUIZ: 1, // groups, and questions inside each group, shuffled by a seed
  RULES_RANDOM_QUIZ: 2, // shown in the order in which the server sends them
} as const);

/** How a quiz is taken. The server sends it as the quiz's `mode`. */
export const QuizTakeMode = Object.freeze({ Online: 0, Offline: 1 } as const);
export type QuizTakeMode = ValueOf<typeof QuizTakeMode>;
export const OFFLINE_MODE = QuizTakeMode.Offline;

/** Values of a quiz's `show_calculator`. The app only checks whether the value is 0. */
export const SHOW_CALCULATOR = Object.freeze({ NONE: 0, NORMAL: 1, SCIENTIFIC: 2 } as const);

/** Section counts for quizzes in which learners choose some of the sections. */
export const vessorQuizPlayer = Object.freeze({ maximumOptionalSection: 2, defaultSectionCount: 2 } as const);
