/*
 * Builds the commands of a chat or notification room and hands them to the socket service. The
 * exported functions all go through `send`, and differ only in the command's code, the name of the
 * reply callback and the extra data. They return nothing, so a response can only reach the caller
 * through that callback.
 */
import { getCustomerConfig } from "@/core/config";
import { WEB_SOCKET_COMMANDS } from "@/core/constants";
import { socketService } from "@/core/services";
import type { Reply, RoomCall, SocketCommand } from "./models";

/**
 * An id of 0, a missing name and an empty name all count as unknown. A call without `roomData`
 * passes, because undefined is not 0.
 */
const isReady = ({ userData, roomData }: RoomCall): boolean =>
  Boolean(userData?.studentId && userData.studentName) && roomData?.roomId !== 0;

/**
 * Sends a command for a chat room or a notification room to the socket server. If the learner is unknown or the room's
 * id is 0, nothing is sent, and `getResponse` is never called.
 */
function send(call: RoomCall, command: number, getResponse?: Reply, more?: Partial<SocketCommand>): void {
  const { userData, roomData, schoolId } = call;
  // `isReady` already rejects missing user data. The second test only tells TypeScript that
  // `userData` is set from here on.
  if (!isReady(call) || !userData) return;
  // A `schoolId` that is missing or 0 is replaced by the configured school. `more` comes last, so
  // its fields would win over those above.
  const actionDetails: SocketCommand = {
    command,
    school_id: schoolId || getCustomerConfig().SCHOOL_ID,
    user_data: { user_id: userData.studentId, user_name: userData.studentName ?? "" },
    room_data: { room_type: roomData?.roomType, room_id: roomData?.roomId },
    ...more,
  };
  socketService.handleSocketActions({ actionDetails, getResponse });
}

/**
 * Adds an optional callback under the given name, so `Call<"onlineUsers">` is a `RoomCall` that
 * may have `onlineUsers`.
 */
type Call<Name extends string, Own = unknown> = RoomCall & Own & { [reply in Name]?: Reply };

/**
 * The spread makes `join_data` an empty object if there is no `joinData`, so the field is always
 * sent.
 */
export const socketJoinRoom = (call: Call<"joinRoomResponse", { joinData?: object }>) =>
  send(call, WEB_SOCKET_COMMANDS.JOIN_ROOM, call.joinRoomResponse, { join_data: { ...call.joinData } });

export const socketLeaveRoom = (call: Call<"leaveRoomResponse">) =>
  send(call, WEB_SOCKET_COMMANDS.LEAVE_ROOM, call.leaveRoomResponse);

/**
 * The message's id is the current time in milliseconds. It is created here and not returned.
 */
export const socketSendMessage = (
  call: Call<"sendMessageResponse", { messageData: { type: unknown; message: string } }>,
) =>
  send(call, WEB_SOCKET_COMMANDS.SEND_MSG, call.sendMessageResponse, {
    command_data: {
      msg_id: Date.now(),
      msg: { type: call.messageData.type, text: call.messageData.message },
    },
  });

/**
 * `messageId` goes into `msg_id`, the same field in which `socketSendMessage` sends a new
 * message's id.
 */
export const socketDeleteMessage = (call: Call<"deleteMessageResponse", { messageId: number }>) =>
  send(call, WEB_SOCKET_COMMANDS.DELETE_MSG, call.deleteMessageResponse, {
    command_data: { msg_id: call.messageId },
  });

export const getSocketOnlineUserCount = (call: Call<"onlineUserCount">) =>
  send(call, WEB_SOCKET_COMMANDS.ONLINE_USER_COUNT, call.onlineUserCount);

export const getSocketRoomOnlineUsers = (call: Call<"onlineUsers">) =>
  send(call, WEB_SOCKET_COMMANDS.ONLINE_USERS, call.onlineUsers);

export const getSocketMessageHistory = (call: Call<"messageHistory">) =>
  send(call, WEB_SOCKET_COMMANDS.MSG_HISTORY, call.messageHistory);

export const getUnreadMessageCount = (call: Call<"unreadCount">) =>
  send(call, WEB_SOCKET_COMMANDS.UNREAD_MSG_COUNT, call.unreadCount);

export const getSocketRoomParticipantsList = (call: Call<"getParticipantList">) =>
  send(call, WEB_SOCKET_COMMANDS.ROOM_PARTICIPANTS, call.getParticipantList);

/**
 * Only the learner and the room are sent, so a single message can't be chosen.
 */
export const setMessageAsRead = (call: Call<"messageReadResponse">) =>
  send(call, WEB_SOCKET_COMMANDS.MARK_MSG_READ, call.messageReadResponse);

/**
 * Sends one heartbeat per call; repeating it is up to the caller.
 */
export const sendSocketHeartBeat = (call: Call<"heartBeatResponse">) =>
  send(call, WEB_SOCKET_COMMANDS.HEART_BEAT, call.heartBeatResponse);
