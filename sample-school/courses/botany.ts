/*
 * Lays out a course as sections, each a title paired with its lesson drafts. Drafts are built from
 * the inside out: `film` or `sheet` makes one, `encrypted` wraps it, and `trial` marks the result
 * as open for trying. Test 6312 in the last section is the one for which the certificate rules
 * demand 2 marks, so both places must keep the same number.
 */
import { exam } from "./exercises";
import type { Sections } from "./otherCourses";
import { type Draft, encrypted, film, lessonKind, pictures, sheet, slide, sound } from "./slides";

/**
 * Copies the draft, so the one passed in keeps its own flag.
 */
const trial = (draft: Draft): Draft => ({ ...draft, is_trial: true });

/**
 * `url` comes after the spread and therefore replaces whatever `slide` has set.
 */
const bundled = (title: string, src: string): Draft => ({
  title,
  lesson_type: lessonKind.package,
  slides: [{ ...slide("encryptedPackage", src), url: "index.html" }],
});

/** Contains every kind of lesson that can be downloaded, two damaged files, and the test for the certificate. */
export const botany: Sections = [
  [
    "At night",
    [
      trial(encrypted(film("Leaves Asleep", "Asleep.mp4", 90))),
      trial(encrypted(sheet("Twelve Night Flowers", "Twelve flowers.pdf"))),
      trial(encrypted(sound("A Garden at Two", "Sounds of a garden.mp3", 90))),
      encrypted(pictures("Moths and What They Visit", ["Moth.png", "Evening primrose.png"])),
    ],
  ],
  ["In the wall", ["Ivy", "Fern", "Stonecrop"].map((name) => encrypted(film(name, `${name}.mp4`, 90)))],
  [
    "Under the street",
    [
      encrypted(film("Ten Metres of Root", "Long root.mp4", 600)),
      encrypted(sheet("Root Names", "Roots.pdf")),
      encrypted(sheet("A Torn Page", "Cut off.pdf")),
      bundled("Build a Root", "Root lab.zip"),
      bundled("A Broken Box", "Broken box.zip"),
    ],
  ],
  ["By heart", [exam("One Night, Five Questions", 6312)]],
];
