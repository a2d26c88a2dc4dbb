import { type Draft, webPackage } from "../courses/slides";

/** The file name by which the app recognises articles that were written in the school's editor. */
const WRITTEN = "htmllesson.html";

export const webPackages: Draft[] = [
  webPackage("A Note on Patience", "article", WRITTEN, "short.html"),
  webPackage("How a Hedge Grows", "article", WRITTEN, "long.html"),
  webPackage("Count the Leaves", "scorm", "Leaves.zip", "index.html"),
  webPackage("Who Sings?", "tincan", "Birds.zip", "index.html?activityId=birds"),
  webPackage("पत्ते & Twigs", "scorm", "पत्ते & Twigs.zip", "index.html"),
];
