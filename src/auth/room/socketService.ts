import { TAVORO_SOCKET_NOTIFICATIONS, TAVORO_SOCKET_ROOM_TYPE } from "@/core/constants";
import { Toast } from "@/core/services";
import { resetNavigationState } from "@/navigation";
import { socketJoinRoom } from "./commands";
import { type Connection, openConnection } from "./connection";
import type { Reply, RoomNotification, SocketCommand } from "./models";

const LONGEST_REPLY = 5000;
const LEAVING_TIME = 2000;
const READING_TIME = 1000;

interface Member {
  authToken?: string | null;
  studentId: number;
  studentName: string | null;
  deviceId: string;
  schoolId?: number;
}

interface Watcher {
  deviceId: string;
  studentId: number;
  doResetAuthState: () => void;
}

/** Whether a notification says that the same learner has signed in on another device. */
function isOtherDevice({ notification, join_data, user_data }: RoomNotification, own: Watcher): boolean {
  const learner = user_data?.user_id;
  return (
    notification === TAVORO_SOCKET_NOTIFICATIONS.USER_JOINED &&
    Boolean(join_data?.id) &&
    join_data?.id !== own.deviceId &&
    typeof learner === "number" &&
    learner !== 0 &&
    learner === own.studentId
  );
}

/** Manages the app's only socket connection, through which the server sends chat messages and notifications. */
export class SocketService {
  private socket: Connection | null = null;
  private authToken: string | null = null;
  private schoolLevelEvents = { connectEvent: false, notificationEvent: false };
  private leaving: ReturnType<typeof setTimeout> | undefined;

  getInstance = (): SocketService => this;

  /** Returns the connection, and opens it if necessary. Returns null if no token is known yet. */
  getSocket(authToken?: string | null): Connection | null {
    if (authToken) {
      if (this.leaving) this.clearSocket();
      this.authToken = authToken;
    }
    if (!this.authToken) {
      console.log("Auth token is missing");
      return null;
    }
    this.socket ??= openConnection(this.authToken);
    return this.socket;
  }

  handleSocketActions({ actionDetails, getResponse }: { actionDetails: SocketCommand; getResponse?: Reply }) {
    this.getSocket()
      ?.timeout(LONGEST_REPLY)
      .emit("command", actionDetails, (error: unknown, response: unknown) => {
        if (error) {
          console.log("Socket action error", error);
          return;
        }
        console.log("Socket action response", response);
        getResponse?.(response);
      });
  }

  /** Joins the room for the learner's notifications whenever the connection opens, also after a reconnect. */
  handleSchoolLevelSocketConnectEvent({ authToken, studentId, studentName, deviceId, schoolId }: Member) {
    const socket = this.getSocket();
    if (!socket || this.schoolLevelEvents.connectEvent) return;
    this.schoolLevelEvents.connectEvent = true;
    socket.on("connect", () => {
      console.log("Websocket connection successfull");
      if (!authToken) return;
      socketJoinRoom({
        roomData: { roomType: TAVORO_SOCKET_ROOM_TYPE.INAPP_NOTIFICATION, roomId: studentId },
        userData: { studentId, studentName },
        joinData: { id: deviceId },
        schoolId,
      });
    });
  }

  /**
   * Learners can only be signed in on one device. When a learner signs in on another device, this device signs the
   * learner out.
   */
  handleSchoolLevelNotificationEvent(own: Watcher) {
    const socket = this.getSocket();
    if (!socket || this.schoolLevelEvents.notificationEvent) return;
    this.schoolLevelEvents.notificationEvent = true;
    socket.on("notification", (notification: RoomNotification) => {
      if (!isOtherDevice(notification, own)) return;
      Toast({ message: "You are logged out because a new login was detected", position: "top-right" });
      setTimeout(() => {
        own.doResetAuthState();
        resetNavigationState({ isUserLoggedIn: false });
      }, READING_TIME);
    });
  }

  clearSocket(): void {
    clearTimeout(this.leaving);
    this.leaving = undefined;
    if (!this.socket) return;
    this.socket.removeAllListeners();
    this.socket.disconnect();
    this.socket = null;
    this.authToken = null;
    this.schoolLevelEvents = { connectEvent: false, notificationEvent: false };
  }

  /**
   * Closes the connection after a delay, so that the last command can still be sent. If a learner signs in during this
   * delay, the connection is closed immediately.
   */
  disconnectSoon(disconnect: () => void): void {
    clearTimeout(this.leaving);
    this.leaving = setTimeout(() => {
      this.leaving = undefined;
      disconnect();
    }, LEAVING_TIME);
  }
}

export const socketService = new SocketService();
