/*
 * Serves a folder of built files over HTTP to this machine only. The path of a request leads to a
 * file or to `index.html`, and the extension of the file found then decides its type, compression
 * and caching. The caller receives the running server with its address, and must close it.
 */
import { createReadStream, existsSync, statSync } from "node:fs";
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join, normalize } from "node:path";
import { createGzip } from "node:zlib";

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".mjs": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".ttf": "font/ttf",
  ".ico": "image/x-icon",
};
/**
 * PNG and JPEG are missing here because they are compressed already.
 */
const COMPRESSED = new Set([".html", ".js", ".mjs", ".css", ".json", ".svg", ".ttf"]);

/** Serves a web build like a real host: compressed, and with `index.html` for every path that isn't a file. */
export async function serveFolder(folder: string, port = 0): Promise<{ url: string; server: Server }> {
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? "/", "http://localhost").pathname));
    const wanted = join(folder, path);
    const file =
      wanted.startsWith(folder) && existsSync(wanted) && statSync(wanted).isFile()
        ? wanted
        : join(folder, "index.html");
    const extension = extname(file);
    const packed = COMPRESSED.has(extension) && /\bgzip\b/.test(String(request.headers["accept-encoding"]));
    // Pages are checked for changes on each visit, while other files may stay in the cache for 365
    // days.
    response.writeHead(200, {
      "Content-Type": TYPES[extension] ?? "application/octet-stream",
      "Cache-Control": extension === ".html" ? "no-cache" : "public, max-age=31536000, immutable",
      ...(packed && { "Content-Encoding": "gzip" }),
    });
    const content = createReadStream(file);
    (packed ? content.pipe(createGzip()) : content).pipe(response);
  });
  await new Promise<void>((resolve) => server.listen(port, "127.0.0.1", resolve));
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  return { url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`, server };
}
