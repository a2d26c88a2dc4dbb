export { LiveChatRoom } from "./LiveChatRoom";
export { type LiveRoom, useLiveRoom } from "./useLiveRoom";
