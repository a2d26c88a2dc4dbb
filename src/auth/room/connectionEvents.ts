/*
 * Opens, follows and closes the learner's socket connection, and reconnects where Socket.IO
 * doesn't do so itself. `getSocketConnectionEvents` gets the connection from `socketService` and
 * attaches the listeners. When the connection fails or drops, `active` tells whether Socket.IO is
 * going to retry; if not, `connectLater` does, unless the token was rejected.
 */
import { type Connection, LONGEST_WAIT, SHORTEST_WAIT } from "./connection";
import { socketService } from "./socketService";

/**
 * Connections that have their listeners. Membership prevents attaching them twice, and a delayed
 * reconnect requires it. The set is weak, so it doesn't keep old connections in memory.
 */
const followed = new WeakSet<Connection>();

/** Connects again after a pause, so that a server that rejects connections isn't flooded with requests. */
function connectLater(connection: Connection): void {
  // Gives 3000 to just under 5000 ms; a random value of 0.5 gives 3000 + 0.5 * 2000 = 4000. The
  // spread keeps many devices from reconnecting at the same moment.
  const wait = SHORTEST_WAIT + Math.random() * (LONGEST_WAIT - SHORTEST_WAIT);
  setTimeout(() => {
    // The timer isn't cancelled, so this checks whether `disconnectSocketEvents` was called during
    // the wait.
    if (followed.has(connection)) connection.connect();
  }, wait);
}

function onConnectError(connection: Connection, error: Error): void {
  console.log("WebSocket connection error:", error);
  if (connection.active) return;
  // Another attempt would send the same token again. Only the start is compared, so
  // "Authentication failed: expired" matches too.
  if (error.message.startsWith("Authentication failed")) console.log("Authentication failed.");
  else connectLater(connection);
}

function onDisconnect(connection: Connection, reason: string): void {
  // Not active means, for example, that the server closed the connection; Socket.IO doesn't
  // reconnect by itself then.
  if (connection.active) {
    console.log("Temporary disconnection, attempting to reconnect...", reason);
    return;
  }
  console.log("WebSocket disconnected, reconnecting...", reason);
  connectLater(connection);
}

export function handleSocketEventHandlers(connection: Connection): void {
  if (followed.has(connection)) return;
  followed.add(connection);
  connection.on("disconnect", (reason) => onDisconnect(connection, reason));
  connection.on("connect_error", (error) => onConnectError(connection, error));
  // The reconnect events come from the manager, not from the socket. Each connection has its own
  // manager because of `forceNew`.
  const manager = connection.io;
  manager.on("reconnect_attempt", (attempt) =>
    console.log(`Attempting to reconnect WebSocket (attempt ${attempt})...`),
  );
  manager.on("reconnect", (attempt) =>
    console.log(`WebSocket successfully reconnected (attempt ${attempt}).`),
  );
  manager.on("reconnect_failed", () =>
    console.log("WebSocket reconnection attempts exhausted. Unable to reconnect."),
  );
  manager.on("error", (error) => console.log("WebSocket error received:", error));
}

/** Opens the learner's socket connection, or closes it if nobody is signed in. */
export function getSocketConnectionEvents({ authData }: { authData?: { authToken?: string | null } | null }) {
  if (!authData?.authToken) {
    console.log("No auth token provided for socket connection.");
    socketService.clearSocket();
    return null;
  }
  // If a delayed sign-out is still waiting, this closes the old connection and opens a new one.
  const connection = socketService.getSocket(authData.authToken);
  if (connection) handleSocketEventHandlers(connection);
  return connection;
}

export function disconnectSocketEvents(): void {
  const connection = socketService.getSocket();
  if (!connection) return;
  // Makes a reconnect that is already waiting do nothing.
  followed.delete(connection);
  socketService.clearSocket();
}
