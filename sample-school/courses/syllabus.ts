import { liveClasses } from "../live/classes";
import { webPackages } from "../packages/lessons";
import {
  type Draft,
  encryptedFilm,
  film,
  hosted,
  type LessonRecord,
  mixed,
  pictures,
  sheet,
  sound,
} from "./slides";

export interface Section {
  id: number;
  title: string;
}

export interface Syllabus {
  sections: Section[];
  lessons: LessonRecord[];
}

type Sections = [title: string, lessons: Draft[]][];

const trial = { is_trial: true };
const hidden = { hide_lesson: true };

/** Lines of a film's description that begin with a time are its chapters. */
const chapters = [
  "Sit down where you are and look for a minute and a half.",
  "0:00 Sitting down",
  "0:20 What moves",
  "0:45 What stays",
  "1:10 Writing it down",
].join("<br>");

const fieldBiology: Sections = [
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
      encryptedFilm("Night Sounds", "Night.mp4", 90),
      hosted("How Birds Steer", "youtube", "https://www.youtube.com/watch?v=aqz-KE-bpKQ"),
      hosted("A Year in One Tree", "vimeo", "https://vimeo.com/76979871"),
    ],
  ],
  [
    "Reading",
    [
      sheet("Twelve Pages on Roots", "Twelve pages.pdf"),
      mixed("Two Views of a Moss", [pictures("", ["Moss.png"]), sheet("", "Moss.pdf")]),
      mixed("Picture, Page, Film", [
        pictures("", ["Fern.png"]),
        sheet("", "Fern.pdf"),
        film("", "Long fern.mp4", 600),
      ]),
      sound("Listening to a Hedge", "Hedge.mp3", 60),
    ],
  ],
  [
    "Growing",
    [
      ["Seeds", "Basics", 3],
      ["Soil", "Basics", 0],
      ["Water", "Weather", 7],
      ["Light", "Basics", 3],
      ["Frost", null, 0],
      ["Harvest", null, 0],
      ["Compost", null, 0],
    ].map(([title, tag, likes]) =>
      film(String(title), `${title}.mp4`, 90, { tag: tag as string | null, like_count: Number(likes) }),
    ),
  ],
  ["Behind the scenes", [film("Out-takes", "Out-takes.mp4", 45, hidden)]],
  ["Trying it out", webPackages],
];

const astronomy: Sections = [
  ["Dusk", "Stars"],
  ["North", "Finding it"],
  ["Moon", "Phases"],
  ["Planets", "Wanderers"],
  ["Summer", "Triangle"],
  ["Autumn", "Square"],
  ["Winter", "Hunter"],
  ["Spring", "Lion"],
  ["Dawn", "Farewell"],
].map(([title, part], index) => [
  title,
  [
    film(`${title}: ${part}`, `${title}.mp4`, index ? 90 : 150, index ? {} : trial),
    film(`${title}: Looking Up`, `${title} up.mp4`, index ? 90 : 330, index ? {} : trial),
    sheet(`${title}: The Chart`, `${title} chart.pdf`, index ? {} : trial),
  ],
]);

const weather: Sections = [
  ["Clouds", ["Cumulus", "Stratus", "Cirrus", "Fog"]],
  ["Wind", ["Breeze", "Gale", "Gust", "Calm"]],
  ["Guessing", ["Morning", "Noon", "Evening", "Tomorrow"]],
].map(([title, names], index) => [
  String(title),
  (names as string[]).map((name, place) =>
    film(name, `${name}.mp4`, 90, index === 0 && place < 2 ? trial : {}),
  ),
]);

const portuguese: Sections = [
  ["Good morning", [film("Bom dia", "Bom dia.mp4", 90), sound("At the Bakery", "Bakery.mp3", 60)]],
  ["Numbers", [film("One to Ten", "Ten.mp4", 90), sheet("Prices", "Prices.pdf")]],
  ["Small talk", [film("The Weather", "Weather.mp4", 90), sound("Until Tomorrow", "Tomorrow.mp3", 60)]],
];

const paper: Sections = [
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

const kitchen: Sections = [
  [
    "Bread",
    [
      film("Why It Rises", "Rises.mp4", 90),
      sheet("Ratios", "Ratios.pdf"),
      sound("The Crust", "Crust.mp3", 60),
    ],
  ],
  [
    "Two hundred experiments",
    Array.from({ length: 200 }, (_, index) => film(`Experiment ${index + 1}`, `Short ${index + 1}.mp4`, 45)),
  ],
  ["Live", liveClasses],
];

const few = (title: string): Sections => [
  [
    "Beginning",
    [film(`${title}: Welcome`, "Welcome.mp4", 90, trial), sheet("Reading for the Week", "Week.pdf")],
  ],
  ["Going on", [film("The Next Step", "Next.mp4", 90), sound("In Your Ear", "Ear.mp3", 60)]],
];

const written: Record<number, Sections> = {
  1001: weather,
  1002: astronomy,
  1003: fieldBiology,
  1004: portuguese,
  1005: paper,
  1007: kitchen,
  1301: [
    [
      "Episodes",
      ["Salt", "Tides", "Depth"].map((name) => sound(`Episode: ${name}`, `${name}.mp3`, 60, trial)),
    ],
  ],
};

const place = (draft: Draft, id: number, section_id: number): LessonRecord => ({
  duration: 0,
  short_description: "",
  long_description: null,
  tag: null,
  is_trial: false,
  hide_lesson: false,
  like_count: 0,
  attachments: [],
  ...draft,
  id,
  section_id,
});

/** Sections are numbered from the product's id times 10 on, lessons from its id times 1000 on. */
export function syllabusOf(product: { id: number; title: string }): Syllabus {
  const sections = written[product.id] ?? few(product.title);
  const lessons: LessonRecord[] = [];
  for (const [index, [, drafts]] of sections.entries())
    for (const draft of drafts)
      lessons.push(place(draft, product.id * 1000 + lessons.length + 1, product.id * 10 + index + 1));
  return {
    sections: sections.map(([title], index) => ({ id: product.id * 10 + index + 1, title })),
    lessons,
  };
}
