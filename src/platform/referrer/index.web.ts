/*
 * Answers from `controls` at each read, where a `failure` takes precedence over `text` and rejects
 * with its message and `code`.
 */
import { exposeControls } from "../simulated-device";
import type { Referrer } from "./contract";

const controls = exposeControls("referrer", { text: "", failure: null });

export const referrer: Referrer = {
  read: async () => {
    const { failure, text } = controls;
    if (failure) throw Object.assign(new Error(failure.message), { code: failure.code });
    return text;
  },
};
