import { openFeed } from "../feed";
import { type Meetings, NO_MEETINGS } from "./contract";

export type { MeetingOptions, Meetings } from "./contract";

const feed = openFeed("meetings", {
  startRefusal: NO_MEETINGS,
  joinRefusal: null,
  participantId: "1",
  joined: [],
  left: 0,
});

const unless = (refusal: string | null) => {
  if (refusal) throw new Error(refusal);
};

/** A browser behaves as the phone does, until a test plays the kit. */
export const meetings: Meetings = {
  start: async () => unless(feed.startRefusal),
  join: async (options) => {
    unless(feed.joinRefusal);
    feed.joined.push(options);
  },
  getParticipantId: async () => feed.participantId,
  leave: async () => {
    feed.left += 1;
  },
};
