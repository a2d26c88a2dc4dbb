import { getCustomerConfig } from "@/core/config";
import { type LiveStatus, liveChatStatus, liveStatus } from "@/core/enums";
import { formatDate, type TimeValue, timeAtSchool } from "@/core/utils";
import type { ChatRoom } from "@/platform/chat";

/**
 * Identifies the chat room of a live class. Rooms are grouped by the day on which the class ends, in the phone's time
 * zone.
 */
export interface RoomPlace {
  day: string;
  name: string;
}

export const placeOf = (lessonId: number, end: unknown): RoomPlace => ({
  day: formatDate((end || timeAtSchool()) as TimeValue, "YYYYMMDD"),
  name: `${getCustomerConfig().SCHOOL_ID}_${lessonId}`,
});

/** State of a live class. */
export interface RoomState {
  status: LiveStatus;
  isChatDisabled: boolean;
}

export const unread: RoomState = { status: liveStatus.IDLE, isChatDisabled: false };

/** Reads the state of a live class from its chat room. If the room doesn't exist yet, the class hasn't started. */
export const readRoom = (room: ChatRoom | null): RoomState => ({
  status: Object.values(liveStatus).find((one) => one === room?.liveClassStatus) ?? liveStatus.NOT_STARTED,
  isChatDisabled: room?.liveChatStatus === liveChatStatus.DISABLED,
});
