// A service worker that serves downloaded files in a browser, so that the pages of a web package can load the files
// beside them. On phones the web view does this.

/** Only pages that the app has generated have no file extension. */
const typeOf = (file) => file.type || (file.name.includes(".") ? "application/octet-stream" : "text/html");

async function findFile(address) {
  const names = decodeURIComponent(new URL(address).pathname).split("/").slice(2);
  let folder = await navigator.storage.getDirectory();
  for (const name of names.slice(0, -1)) folder = await folder.getDirectoryHandle(name);
  return (await folder.getFileHandle(names.at(-1))).getFile();
}

async function answer({ url, headers }) {
  try {
    const file = await findFile(url);
    const type = { "Content-Type": typeOf(file), "Accept-Ranges": "bytes" };
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.get("Range") ?? "") ?? [];
    if (from === undefined) return new Response(file, { headers: type });
    const end = to ? Math.min(Number(to) + 1, file.size) : file.size;
    const range = { "Content-Range": `bytes ${from}-${end - 1}/${file.size}` };
    return new Response(file.slice(Number(from), end), { status: 206, headers: { ...type, ...range } });
  } catch {
    return new Response("There is no such file.", { status: 404 });
  }
}

self.addEventListener("fetch", (event) => event.respondWith(answer(event.request)));
