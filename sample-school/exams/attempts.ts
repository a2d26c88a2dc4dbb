/** The API's codes for the status of an attempt. */
const state = { running: 1, submitted: 2, timeUp: 3, submittedLate: 4 } as const;

export interface Attempt {
  status: number;
  score: number;
  accuracy: number;
  speed: number;
  time_taken: number;
  /** 0 if the attempt doesn't count yet, otherwise 1. */
  retakes: number;
  qn_eval_pending: number;
  evaluation_status: number;
}

const evaluated = 2;

export const attempt = (score: number, marks = 40): Attempt => ({
  status: state.submitted,
  score,
  accuracy: marks ? Math.round((score / marks) * 100) : 0,
  speed: 0.8,
  time_taken: 1260,
  retakes: 1,
  qn_eval_pending: 0,
  evaluation_status: evaluated,
});

const begun = { ...attempt(0), evaluation_status: 0, time_taken: 300 };
export const running: Attempt = { ...begun, status: state.running };
/** An attempt that was started but not submitted before its time was up. */
export const leftOpen: Attempt = { ...begun, status: state.timeUp };
export const isOpen = ({ status }: Attempt) => status === state.running || status === state.timeUp;
export const paused: Attempt = { ...running, time_taken: 2400 };
export const tooLate: Attempt = { ...attempt(150, 400), status: state.submittedLate };
/** Half a mark less than the certificate requires. */
export const almost: Attempt = attempt(44.5, 45);
