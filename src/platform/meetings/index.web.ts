import { exposeControls } from "../simulated-device";
import { type Meetings, NO_MEETINGS } from "./contract";

export type { MeetingOptions } from "./contract";

const controls = exposeControls("meetings", {
  isBuiltIn: false,
  startRefusal: null,
  joinRefusal: null,
  participantId: "1",
  joined: [],
  left: 0,
});

const unless = (refusal: string | null) => {
  if (refusal) throw new Error(refusal);
};

/** Browsers have no SDK for meetings, but tests can simulate one. */
export const meetings: Meetings = {
  get isBuiltIn() {
    return controls.isBuiltIn;
  },
  start: async () => unless(controls.isBuiltIn ? controls.startRefusal : NO_MEETINGS),
  join: async (options) => {
    unless(controls.isBuiltIn ? controls.joinRefusal : NO_MEETINGS);
    controls.joined.push(options);
  },
  getParticipantId: async () => controls.participantId,
  leave: async () => {
    controls.left += 1;
  },
};
