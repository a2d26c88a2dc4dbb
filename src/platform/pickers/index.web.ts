/*
 * Lets the learner pick a file in browsers through an input element that isn't added to the page.
 * Photos and documents both go through `choose`, whose promise resolves with a file or a
 * cancellation. No pick is kept for later, so `giveUpPhoto` resolves to false and `forgetPhoto`
 * has nothing to clear.
 */
import type { PickedFile, Pickers, PickResult } from "./contract";

export type { PickedFile, PickResult, RefusalTexts } from "./contract";
export { temporaryName } from "./contract";

const describe = (file: File): PickedFile => ({
  uri: URL.createObjectURL(file),
  size: file.size,
  name: file.name,
  type: file.type || undefined,
});

/** Opens the browser's file dialog. */
function choose(accept: string, capture = ""): Promise<PickResult> {
  const input = Object.assign(document.createElement("input"), { type: "file", accept });
  // Set only when needed, because even an empty `capture` attribute counts as present.
  if (capture) input.setAttribute("capture", capture);
  return new Promise((resolve) => {
    input.addEventListener("cancel", () => resolve({ kind: "cancelled" }));
    input.addEventListener("change", () => {
      const file = input.files?.[0];
      resolve(file ? { kind: "picked", file: describe(file) } : { kind: "cancelled" });
    });
    input.click();
  });
}

export const pickers: Pickers = {
  pickPhoto: async (source) => {
    const result = await choose("image/*", source === "camera" ? "environment" : "");
    if (result.kind !== "picked") return result;
    // Photos are returned without their `type`, unlike documents.
    const { type: _, ...photo } = result.file;
    return { kind: "picked", file: photo };
  },
  pickDocument: (types) => choose(types.join(",")),
  giveUpPhoto: async () => false,
  forgetPhoto: () => undefined,
};
