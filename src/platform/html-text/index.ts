/*
 * Collects text while the parser runs through the HTML, and drops what stands inside scripts and
 * styles.
 */
import { Parser } from "htmlparser2";
import type { ReadHtmlText } from "./contract";

const UNSEEN = ["script", "style"];

export const readHtmlText: ReadHtmlText = (html) => {
  let text = "";
  let unseen = 0;
  const parser = new Parser({
    onopentagname(name) {
      if (UNSEEN.includes(name)) unseen++;
      else if (name === "br") text += "\n";
    },
    onclosetag(name) {
      if (UNSEEN.includes(name)) unseen--;
    },
    // One text may arrive in several pieces, for example around an entity, so they are joined.
    ontext(piece) {
      if (!unseen) text += piece;
    },
  });
  parser.end(html);
  return text;
};
