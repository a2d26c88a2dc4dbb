import { openFile, split } from "./privateFolder.web";

/** A browser runs the scripts of pages and drawings as if they were the app's own, so these are saved instead. */
const isHarmless = (type: string) =>
  /^(application\/pdf|text\/plain|(image|audio|video)\/[\w.-]+)$/.test(type);

export async function openInNewTab(path: string, type: string): Promise<void> {
  const file = await (await openFile(path)).getFile();
  // The address stays: the new tab asks it for further parts of a film or a document.
  const href = URL.createObjectURL(new Blob([file], { type }));
  const link = Object.assign(document.createElement("a"), { href, target: "_blank", rel: "noopener" });
  if (!isHarmless(type)) link.download = split(path).name;
  link.click();
}
