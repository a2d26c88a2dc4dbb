import { openFile, split } from "./privateFolder.web";

/** Scripts in HTML and SVG files would run with the app's origin, so such files are downloaded instead of opened. */
const isHarmless = (type: string) =>
  /^(application\/pdf|text\/plain|(image|audio|video)\/[\w.-]+)$/.test(type);

export async function openInNewTab(path: string, type: string): Promise<void> {
  const file = await (await openFile(path)).getFile();
  // The URL isn't revoked, because the new tab uses it to load further parts of a video or document.
  const href = URL.createObjectURL(new Blob([file], { type }));
  const link = Object.assign(document.createElement("a"), { href, target: "_blank", rel: "noopener" });
  if (!isHarmless(type)) link.download = split(path).name;
  link.click();
}
