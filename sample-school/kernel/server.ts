import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import { setTimeout as wait } from "node:timers/promises";
import { gzipSync } from "node:zlib";
import { answer } from "./answer";
import { answerControl } from "./control";
import { type Fault, faultyReply, putNulls, sendStart, strike } from "./faults";
import { cut } from "./ranges";
import { type Reply, refuse } from "./reply";
import { queryRecord, readBody } from "./requestLog";
import type { Route } from "./routes";
import type { RunningSchool } from "./runningSchool";
import { fillAddresses, findService, settingsFor } from "./services";

const mostBytes = 64 * 1024 * 1024;

const crossOrigin = {
  "Access-Control-Allow-Origin": "*",
  "Access-Control-Allow-Methods": "GET, HEAD, POST, PUT, PATCH, DELETE, OPTIONS",
  "Access-Control-Allow-Headers":
    "Authorization, TavoAuthorization, Cache-Control, Pragma, Content-Type, Accept, Range, x-amz-acl",
  "Access-Control-Expose-Headers": "Content-Length, Content-Type, Date",
  "Access-Control-Allow-Private-Network": "true",
  "Access-Control-Max-Age": "600",
};

async function receive(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > mostBytes) throw new Error("The request is too large");
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** The origin under which the client reaches this server. An emulator uses another host name than a browser. */
const originOf = (request: IncomingMessage) =>
  `http://${/^[\w.-]+(:\d+)?$/.test(request.headers.host ?? "") ? request.headers.host : "127.0.0.1"}`;

const isPlain = ({ type }: Reply) => /json|svg/.test(type);
const readsGzip = ({ headers }: IncomingMessage) => /\bgzip\b/.test(String(headers["accept-encoding"]));

function send(request: IncomingMessage, response: ServerResponse, reply: Reply, fault?: Fault) {
  const filled =
    typeof reply.body === "string" ? fillAddresses(reply.body, settingsFor(originOf(request))) : reply.body;
  const whole = Buffer.from(filled as string);
  const part = reply.status === 200 ? cut(whole, request.headers.range) : undefined;
  // Compresses text like real hosts do. Responses that a simulated fault cuts off stay uncompressed, so that
  // they end at the intended byte.
  const isPacked = !part && !fault && !reply.isCutOff && isPlain(reply) && readsGzip(request);
  const body = part?.body ?? (isPacked ? gzipSync(whole) : whole);
  response.writeHead(part?.status ?? reply.status, {
    ...crossOrigin,
    ...(part && { "Content-Range": part.place }),
    ...(isPacked && { "Content-Encoding": "gzip", Vary: "Accept-Encoding" }),
    "Accept-Ranges": "bytes",
    "Content-Type": reply.type,
    "Content-Length": body.length,
    ...reply.headers,
  });
  if (request.method === "HEAD") response.end();
  else if (fault?.kind === "half") sendStart(response, body, Math.floor(body.length / 2), 50);
  // A busy browser needs time to read the start of a file. Otherwise the app may see no response at all.
  else if (reply.isCutOff) sendStart(response, body, body.length - 1, 500);
  else response.end(body);
}

async function handle(
  routes: Route[],
  running: RunningSchool,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const method = request.method ?? "GET";
  response.setHeader("Date", new Date(Date.now() + running.data().clockAhead).toUTCString());
  if (method === "OPTIONS") return void response.writeHead(204, crossOrigin).end();
  const raw = await receive(request);
  const origin = originOf(request);
  const { pathname, searchParams: query } = new URL(request.url ?? "/", origin);
  const found = findService(pathname);
  if (!found) return send(request, response, refuse(404, "GET /control lists the addresses of this server."));
  const body = readBody(raw, request.headers["content-type"]);
  const { service, path } = found;
  if (service === "control" && path === "/device") return running.deviceFeed.connect(response, crossOrigin);
  if (service === "control") {
    const given = (body ?? {}) as Record<string, unknown>;
    return send(request, response, answerControl(running, { method, path, query, body: given, origin }));
  }
  const { headers } = request;
  running.log.add({ time: Date.now(), method, service, path, query: queryRecord(query), headers, body });
  const fault = strike(running.faults, method, pathname);
  if (fault?.kind === "silent") return;
  if (fault?.kind === "closed") return void request.socket.destroy();
  if (fault?.kind === "slow") await wait(fault.delay ?? 3000, undefined, { ref: false });
  const question = { ...found, method, query, headers, raw, body, settings: settingsFor(origin) };
  const reply = (fault && faultyReply(fault)) ?? (await answer(routes, running.data(), question));
  send(request, response, fault?.kind === "nulls" ? putNulls(reply) : reply, fault);
  if (service === "chat" && method === "POST") running.deviceFeed.send({ chat: path.slice(1) }, origin);
}

export const createSchoolServer = (routes: Route[], running: RunningSchool) =>
  createServer((request, response) => {
    handle(routes, running, request, response).catch((error: Error) => {
      console.error(`${request.method} ${request.url?.split("?")[0]} failed:`, error);
      if (!response.headersSent) send(request, response, refuse(500, error.message));
      else response.destroy();
    });
  });
