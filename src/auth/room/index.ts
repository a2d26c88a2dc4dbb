export {
  getSocketMessageHistory,
  getSocketOnlineUserCount,
  getSocketRoomOnlineUsers,
  getSocketRoomParticipantsList,
  getUnreadMessageCount,
  sendSocketHeartBeat,
  setMessageAsRead,
  socketDeleteMessage,
  socketJoinRoom,
  socketLeaveRoom,
  socketSendMessage,
} from "./commands";
export {
  disconnectSocketEvents,
  getSocketConnectionEvents,
  handleSocketEventHandlers,
} from "./connectionEvents";
export { SocketService, socketService } from "./socketService";
