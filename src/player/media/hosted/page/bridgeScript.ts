/** Name of the web page's first call to the app. Both sides queue all other calls until it is answered. */
export const NAMES = "bridge:names";

/** Counterpart of `bridge.ts` in the page of a YouTube video. Both sides call each other's functions. */
export const bridgeScript = `
function openBridge(functions) {
  const pending = new Map();
  const waiting = [];
  let calls = 0;
  let isConnected = false;

  function send(message) {
    if (!isConnected && message.command !== "${NAMES}") return waiting.push(message);
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, "*");
  }
  function connect() {
    isConnected = true;
    waiting.splice(0).forEach(send);
  }
  function call(command, ...data) {
    const id = calls++;
    const answered = new Promise((resolve, reject) => pending.set(command + "(" + id + ")", { resolve, reject }));
    send({ id, command, data, reply: false, status: "success" });
    return answered;
  }
  const own = {
    ...functions,
    "${NAMES}": () => {
      connect();
      return Object.keys(own);
    }
  };
  async function answer({ id, command, data }) {
    const reply = (status, value) => send({ id, command, data: value, reply: true, status });
    if (!Object.hasOwn(own, command)) return reply("fail", "function " + command + " is not defined");
    try {
      reply("success", await own[command](...data));
    } catch (error) {
      reply("fail", String(error));
    }
  }
  function read(text) {
    try {
      return Object(typeof text === "string" ? JSON.parse(text) : text);
    } catch {
      return undefined;
    }
  }
  function listen(text) {
    const message = read(text);
    if (!message || !("command" in message || "reply" in message)) return;
    if (!message.reply) return answer(message);
    const key = message.command + "(" + message.id + ")";
    const known = pending.get(key);
    pending.delete(key);
    if (known) known[message.status === "success" ? "resolve" : "reject"](message.data);
  }

  // Players embedded in the page send messages to this window, too. Messages of the app come from the parent
  // window in a browser, and have no source on phones.
  window.addEventListener("message", ({ source, data }) => {
    if (!source || source === parent) listen(data);
  });
  const start = () => call("${NAMES}", Object.keys(own)).then(connect);
  if (window.ReactNativeWebView || parent !== window) start();
  else {
    // Some web views define ReactNativeWebView only after the page's scripts have run.
    const timer = setInterval(() => {
      if (!window.ReactNativeWebView) return;
      clearInterval(timer);
      start();
    }, 50);
  }
  return call;
}`;
