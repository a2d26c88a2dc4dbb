import { type Meetings, NO_MEETINGS } from "./contract";

export type { MeetingOptions } from "./contract";

const refuse = async (): Promise<never> => {
  throw new Error(NO_MEETINGS);
};

/** This build includes no SDK for meetings, so learners join through the meeting's link. */
export const meetings: Meetings = {
  isBuiltIn: false,
  start: refuse,
  join: refuse,
  getParticipantId: refuse,
  leave: async () => undefined,
};
