/*
 * Assembles the sections of the course that most of the special cases rely on. Small builders
 * create the drafts, and options passed last add or replace single fields. Several lessons carry
 * fixed ids because other code finds them by number: `findLesson` divides an id by 1000, so
 * 1003031 leads to course 1003, while ids between 5000 and 6000 are sent to the same course by an
 * exception. The order of the first two lessons matters too, since the course test takes them as
 * the video and the sheet whose files it fetches.
 */
import { live } from "../live/classes";
import { webPackages } from "../packages/lessons";
import { coding, exam } from "./exercises";
import type { Sections } from "./otherCourses";
import { type Draft, encrypted, film, hosted, mixed, numbered, pictures, sheet, sound } from "./slides";

const trial = { is_trial: true };
/**
 * Hidden lessons stay out of the counts in summaries and the list of recent lessons, and a
 * certificate doesn't wait for them. `findLesson` still finds them, so a link can open them.
 */
const hidden = { hide_lesson: true };

/** A video's description. Each line that begins with a time defines a chapter of the video. */
const chapters = [
  "Sit down where you are and look for a minute and a half.",
  "0:00 Sitting down",
  "0:20 What moves",
  "0:45 What stays",
  "1:10 Writing it down",
  "2:30 After the film",
].join("<br>");

/**
 * The first lesson replaces the slides of `exam` with those of two tests. Its slides refer to 6301
 * and 6399, but `quiz_id` stays 6301. The four tests from 6302 to 6305 are those listed for course
 * 1003 in the certificate rules, with 45 marks each. If one gets another number here, the rules
 * must change with it, or the certificate keeps asking for a test that this section no longer
 * offers.
 */
const doing: Draft[] = [
  {
    ...exam("Two Short Tests", 6301),
    slides: [...exam("Roots & Shoots 50%", 6301).slides, ...exam("A Test That Left", 6399).slides],
  },
  exam("Certificate: Looking", 6302),
  exam("Certificate: Naming", 6303),
  exam("Certificate: Drawing", 6304),
  exam("Certificate: Telling", 6305),
  live("Owls Before Dawn", { by: "meeting", time: "running" }),
  live("Questions for Ada", { by: "ownRoom", time: "tomorrow" }),
  live("First Steps Outdoors", { by: "link", time: "over", isLink: true }),
  live("Bats at the Bridge", { by: "webinar", time: "soon", cancelled: "It rains, and bats know it." }),
  film("An Hour in the Wood", "Long wood.mp4", 3725, { opensAfter: 72 }),
];

/** Lessons that the course doesn't list. Learners open them by links in tests. */
const supplements: Draft[] = [
  pictures("Leaf Shapes", ["Round.png", "Heart.png"], { ...hidden, id: 5011 }),
  film("How a Root Drinks", "Root.mp4", 90, { ...hidden, id: 5012 }),
  { ...live("Ask Ada", { by: "ownRoom", time: "running" }), ...hidden, id: 5013 },
];

/** One lesson of every kind, and the tests that the certificate requires. */
export const fieldBiology: Sections = [
  [
    "Looking",
    [
      film("The First Ninety Seconds", "Ninety seconds.mp4", 90, {
        ...trial,
        short_description: "Look before you name",
        long_description: chapters,
        attachments: [
          { name: "Field notes.pdf" },
          { name: "Where to sit", url: "https://example.org/benches" },
        ],
      }),
      sheet("What to Take Along", "Packing list.pdf", { short_description: "Three pages, one bag" }),
      pictures("Leaves Up Close", ["Oak.png", "Maple.png", "Birch.png"]),
      film("Ten Minutes by the Pond", "Long pond.mp4", 600),
      film("A Short Walk", "Short walk.mp4", 45),
      encrypted(film("Night Sounds", "Night.mp4", 90)),
      hosted("How Birds Steer", "youtube", "https://www.youtube.com/watch?v=aqz-KE-bpKQ"),
      hosted("A Year in One Tree", "vimeo", "https://vimeo.com/76979871"),
      film("A Twig That Is Still Sleeping", "Five looks.mp4", 90, {
        id: 1_003_031,
        thumbnail_file_name: "Five looks.png",
      }),
      hosted("Buds That Open Before the Rain", "vimeo", "https://vimeo.com/76979871/", { id: 1_003_032 }),
    ],
  ],
  [
    "Reading",
    [
      encrypted(sheet("Twelve Pages on Roots", "Twelve pages.pdf")),
      mixed("Two Views of a Moss", [pictures("", ["Moss.png"]), sheet("", "Moss.pdf")]),
      mixed("Picture, Page, Film", [
        pictures("", ["Fern.png"]),
        sheet("", "Fern.pdf"),
        film("", "Long fern.mp4", 600),
      ]),
      sound("Listening to a Hedge", "Sounds of a hedge.mp3", 90),
      ...numbered(1_003_021, webPackages),
      { ...coding("Counting Tree Rings", 6501), id: 1_003_033 },
      sheet(
        "What the Ivy on the North Wall Has Been Doing Since the Day Before Last Thursday",
        "Herbarium.pdf",
        { id: 1_003_034, resource_lesson_id: 9_100_001 },
      ),
    ],
  ],
  [
    "Growing",
    [
      ["Seeds", "Basics", 2],
      ["Soil", "Basics", 0],
      ["Water", "Weather", 7],
      ["Light", "Basics", 3],
      ["Frost", null, 0],
      ["Harvest", null, 0],
      ["Compost", null, 0],
    ].map(([title, tag, likes], index) =>
      film(String(title), `${title}.mp4`, 90, {
        tag: tag as string | null,
        like_count: Number(likes),
        attachments: index === 0 ? [{ name: "Sowing calendar.pdf" }] : [],
      }),
    ),
  ],
  ["Doing", numbered(1_003_041, doing)],
  ["Behind the scenes", supplements],
];
