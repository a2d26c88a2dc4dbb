import { getCustomerConfig } from "@/core/config";
import { type LiveStatus, liveChatStatus, liveStatus } from "@/core/enums";
import { formatDate, type TimeValue, timeAtSchool } from "@/core/utils";
import type { ChatRoom } from "@/platform/chat";

/** Where the room of a lesson's live class is found: rooms are filed by the day, on the phone's calendar, that the class ends on. */
export interface RoomPlace {
  day: string;
  name: string;
}

export const placeOf = (lessonId: number, end: unknown): RoomPlace => ({
  day: formatDate((end || timeAtSchool()) as TimeValue, "YYYYMMDD"),
  name: `${getCustomerConfig().SCHOOL_ID}_${lessonId}`,
});

/** How a live class stands. */
export interface RoomState {
  status: LiveStatus;
  isChatDisabled: boolean;
}

export const unread: RoomState = { status: liveStatus.IDLE, isChatDisabled: false };

/** A class without a room has not begun. */
export const readRoom = (room: ChatRoom | null): RoomState => ({
  status: Object.values(liveStatus).find((one) => one === room?.liveClassStatus) ?? liveStatus.NOT_STARTED,
  isChatDisabled: room?.liveChatStatus === liveChatStatus.DISABLED,
});
