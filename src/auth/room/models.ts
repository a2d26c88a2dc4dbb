/**
 * Describes what passes between the app and the socket server: a `RoomCall` from the app is turned
 * into a `SocketCommand`, while a `RoomNotification` comes in with fields that may all be missing.
 */
export interface SocketCommand {
  command: number;
  school_id: number | string;
  user_data: { user_id: number; user_name: string };
  room_data: { room_type?: number; room_id?: number | string };
  join_data?: object;
  command_data?: object;
}

export type Reply = (response: unknown) => void;

export interface RoomCall {
  roomData?: { roomType: number; roomId: number | string };
  userData?: { studentId: number; studentName: string | null };
  schoolId?: number;
}

export interface RoomNotification {
  notification?: number;
  join_data?: { id?: string };
  user_data?: { user_id?: number };
}
