/*
 * Holds the lessons of several sample courses as sections of drafts, built with the helpers from
 * `slides`. Except in `dripping`, the drafts carry no id: `syllabusOf` numbers them by position,
 * so inserting or moving a lesson changes the ids of those after it. `single` and `few` build
 * their sections around a title that the caller passes in.
 */
import { type Draft, film, mixed, pictures, sheet, sound } from "./slides";

export type Sections = [title: string, lessons: Draft[]][];

const trial = { is_trial: true };

const astronomyParts = [
  ["Dusk", "Stars"],
  ["North", "Finding it"],
  ["Moon", "Phases"],
  ["Planets", "Wanderers"],
  ["Summer", "Triangle"],
  ["Autumn", "Square"],
  ["Winter", "Hunter"],
  ["Spring", "Lion"],
  ["Dawn", "Farewell"],
];

/**
 * Only index 0 is falsy, so Dusk gets films of 150 and 330 seconds marked as trial lessons. The
 * other eight sections get 90-second films and no mark.
 */
export const astronomy: Sections = astronomyParts.map(([title, part], index) => [
  title,
  [
    film(`${title}: ${part}`, `${title}.mp4`, index ? 90 : 150, index ? {} : trial),
    film(`${title}: Looking Up`, `${title} up.mp4`, index ? 90 : 330, index ? {} : trial),
    sheet(`${title}: The Chart`, `${title} chart.pdf`, index ? {} : trial),
  ],
]);

/**
 * Cumulus and Stratus, the first two of the first section, are trial lessons. The literal mixes
 * strings with lists, hence the conversion and the cast.
 */
export const weather: Sections = [
  ["Clouds", ["Cumulus", "Stratus", "Cirrus", "Fog"]],
  ["Wind", ["Breeze", "Gale", "Gust", "Calm"]],
  ["Guessing", ["Morning", "Noon", "Evening", "Tomorrow"]],
].map(([title, names], index) => [
  String(title),
  (names as string[]).map((name, place) =>
    film(name, `${name}.mp4`, 90, index === 0 && place < 2 ? trial : {}),
  ),
]);

/**
 * The opening days in `traits` are keyed by these ids, so they must not depend on position:
 * `portuguese(3)` gives 1004003, which opens on day 1.
 */
const portuguese = (number: number) => ({ id: 1_004_000 + number });

/** A course whose lessons open on different days. One lesson is missing from the schedule. */
export const dripping: Sections = [
  [
    "Good morning",
    [
      film("Bom dia", "Bom dia.mp4", 90, portuguese(1)),
      sound("At the Bakery", "Sounds of a bakery.mp3", 90, portuguese(2)),
    ],
  ],
  [
    "Numbers",
    [film("One to Ten", "Ten.mp4", 90, portuguese(3)), sheet("Prices", "Prices.pdf", portuguese(5))],
  ],
  ["Exercises", []],
  ["In between", [pictures("Signs in the Street", ["Rua.png", "Saida.png"], portuguese(4))]],
  [
    "Small talk",
    [
      film("The Weather", "Weather.mp4", 90, { ...portuguese(6), attachments: [{ name: "Small talk.pdf" }] }),
      sound("Until Tomorrow", "Sounds of an evening.mp3", 90, portuguese(7)),
    ],
  ],
];

export const paper: Sections = [
  [
    "Folding",
    [
      film("One Fold", "One fold.mp4", 90, trial),
      sheet("A Beam", "Beam.pdf"),
      film("A Bridge", "Bridge.mp4", 90, trial),
      film("Standing on It", "Standing.mp4", 90),
    ],
  ],
];

export const episodes: Sections = [
  [
    "Episodes",
    ["Salt", "Tides", "Depth"].map((name) => sound(`Episode: ${name}`, `Sounds of ${name}.mp3`, 90, trial)),
  ],
];

/**
 * The inner titles never reach the lesson, because `mixed` takes only the slides of its drafts.
 */
export const single = (title: string): Sections => [
  ["The lesson", [mixed(title, [sheet("", "Short.pdf"), pictures("", ["End.png"])])]],
];

export const few = (title: string): Sections => [
  [
    "Beginning",
    [film(`${title}: Welcome`, "Welcome.mp4", 90, trial), sheet("Reading for the Week", "Week.pdf")],
  ],
  ["Going on", [film("The Next Step", "Next.mp4", 90), sound("In Your Ear", "Sounds of the week.mp3", 90)]],
];
