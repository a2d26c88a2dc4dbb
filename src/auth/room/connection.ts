import { io, type Socket } from "socket.io-client";
import { urls } from "@/core/constants";

export type Connection = Socket;

export const SHORTEST_WAIT = 3000;
export const LONGEST_WAIT = 5000;

/** Opens a socket connection. The token tells the server which learner has opened it. */
export const openConnection = (token: string): Connection =>
  io(urls.WEBSOCKET_URL, {
    transports: ["websocket"],
    // Prevents Socket.IO from reusing the previous learner's connection.
    forceNew: true,
    reconnection: true,
    reconnectionAttempts: Number.POSITIVE_INFINITY,
    reconnectionDelay: SHORTEST_WAIT,
    reconnectionDelayMax: LONGEST_WAIT,
    timeout: 20_000,
    withCredentials: true,
    auth: { token, envType: "prod" },
  });
