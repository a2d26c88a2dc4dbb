export { LiveChatRoom } from "./LiveChatRoom";
export { useLiveRoom } from "./useLiveRoom";
