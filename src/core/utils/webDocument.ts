// `integrity` contains the hash of the file, so that the browser rejects the file if its content has changed.
const DOM_LIBRARY =
  '<script src="https://code.jquery.com/jquery-3.3.1.min.js" ' +
  'integrity="sha256-FgpCb/KJQlLNfOu91ta32o/NMZxltwRo8QtmkMRdAu8=" crossorigin="anonymous"></script>';

export const constructWebview = (body: string, script = "", style = ""): string =>
  `<html><head>` +
  `<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">` +
  `${DOM_LIBRARY}${style}${script}</head><body><div id="webDoc">${body}</div></body></html>`;

export const getWebviewStyle = (): string => `<style>
* { font-family: -apple-system, system-ui, sans-serif; }
::-webkit-scrollbar { display: none; }
p { font-size: 14px; line-height: 1.7; -webkit-user-select: none; user-select: none; }
html, body { margin: 0; padding: 0; color: rgba(0, 0, 0, 0.84); }
</style>`;
