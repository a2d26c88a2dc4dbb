import { io, type Socket } from "socket.io-client";
import { urls } from "@/core/constants";

export type Connection = Socket;

export const SHORTEST_WAIT = 3000;
export const LONGEST_WAIT = 5000;

/** Opens a connection in the learner's name. How often both sides ping is the service's to say. */
export const openConnection = (token: string): Connection =>
  io(urls.WEBSOCKET_URL, {
    transports: ["websocket"],
    // A kept connection would go on in the name of the learner who opened it.
    forceNew: true,
    reconnection: true,
    reconnectionAttempts: Number.POSITIVE_INFINITY,
    reconnectionDelay: SHORTEST_WAIT,
    reconnectionDelayMax: LONGEST_WAIT,
    timeout: 20_000,
    withCredentials: true,
    auth: { token, envType: "prod" },
  });
