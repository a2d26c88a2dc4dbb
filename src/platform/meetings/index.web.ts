import { openFeed } from "../feed";
import { type Meetings, NO_MEETINGS } from "./contract";

export type { MeetingOptions } from "./contract";

const feed = openFeed("meetings", {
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

/** Behaves like the phone unless a test simulates an SDK for meetings. */
export const meetings: Meetings = {
  get isBuiltIn() {
    return feed.isBuiltIn;
  },
  start: async () => unless(feed.isBuiltIn ? feed.startRefusal : NO_MEETINGS),
  join: async (options) => {
    unless(feed.isBuiltIn ? feed.joinRefusal : NO_MEETINGS);
    feed.joined.push(options);
  },
  getParticipantId: async () => feed.participantId,
  leave: async () => {
    feed.left += 1;
  },
};
