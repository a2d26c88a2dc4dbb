import { NAMES } from "./page/bridgeScript";

interface Message {
  /** Id of a call. The response to the call has the same id. */
  id: number;
  command: string;
  /** The arguments of a call, or its result. */
  data?: unknown;
  reply: boolean;
  status: "success" | "fail";
}

interface Pending {
  resolve: (value: unknown) => void;
  reject: (reason: unknown) => void;
}

type Functions = Record<string, (...args: never[]) => unknown>;

function read(text: unknown): Partial<Message> | undefined {
  try {
    const message = typeof text === "string" ? JSON.parse(text) : text;
    return message && ("command" in message || "reply" in message) ? message : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Connects the app to the web page that plays a YouTube or Vimeo video. Both sides call each other's
 * functions by name and receive a result. Calls are queued until the page has loaded. On the YouTube page,
 * `bridgeScript` is the other side.
 */
export function openBridge(functions: Functions, post: (text: string) => void) {
  const pending = new Map<string, Pending>();
  const waiting: Message[] = [];
  let calls = 0;
  let isConnected = false;

  const send = (message: Message) => {
    if (isConnected || message.command === NAMES) post(JSON.stringify(message));
    else waiting.push(message);
  };
  const connect = () => {
    isConnected = true;
    for (const message of waiting.splice(0)) send(message);
  };
  const own: Functions = {
    ...functions,
    [NAMES]: () => {
      connect();
      return Object.keys(own);
    },
  };
  const settle = ({ id, command, status, data }: Message) => {
    const key = `${command}(${id})`;
    const call = pending.get(key);
    pending.delete(key);
    if (status === "success") call?.resolve(data);
    else call?.reject(data);
  };
  const answer = async ({ id, command, data }: Message) => {
    const reply = (status: Message["status"], value: unknown) =>
      send({ id, command, data: value, reply: true, status });
    if (!Object.hasOwn(own, command)) return reply("fail", `function ${command} is not defined`);
    try {
      reply("success", await own[command](...(data as never[])));
    } catch (error) {
      reply("fail", String(error));
    }
  };

  return {
    call: (command: string, ...data: unknown[]) =>
      new Promise<unknown>((resolve, reject) => {
        const id = calls++;
        pending.set(`${command}(${id})`, { resolve, reject });
        send({ id, command, data, reply: false, status: "success" });
      }),
    /** Must be called with every message that the web page sends. */
    listen: (text: unknown) => {
      const message = read(text) as Message | undefined;
      if (message?.reply) settle(message);
      else if (message) void answer(message);
    },
  };
}
