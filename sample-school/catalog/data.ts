/** The platform's numbers for kinds of products. */
export const productKind = {
  course: 1,
  test: 2,
  bundle: 3,
  testSeries: 4,
  subscription: 5,
  tier: 6,
  freeResource: 10,
  telegram: 11,
  ebook: 12,
  podcast: 13,
  webinar: 14,
  digital: 15,
  track: 16,
  batch: 17,
} as const;

/** How the demo learner stands to a product. */
export type Hold = "offered" | "bought" | "trial" | "expired";

export interface Product {
  id: number;
  seo_title: string;
  course_type: number;
  title: string;
  short_description: string;
  image_url: string;
  teacher: number;
  categories: number[];
  /** In whole units of the school's currency; 0 is free. */
  price: number;
  hold: Hold;
  /** Ends the learner's access; null never does. */
  endsAt: number | null;
}

export const teachers = [
  { id: 1, name: "Ada Brook", bio: "Botanist. Has named two mosses and one dog." },
  { id: 2, name: "Ravi Menon", bio: "Builds bridges out of paper, then stands on them." },
  { id: 3, name: "Beatriz Lemos", bio: "Teaches Portuguese the way it is spoken at breakfast." },
  { id: 4, name: "Henrik Dahl", bio: "Looks up a lot. Runs the school's telescope." },
  { id: 5, name: "Grace Achieng", bio: "Editor for twenty years, still loves a short sentence." },
];

export const categories = [
  { id: 61, category_name: "Living things", slug: "living-things" },
  { id: 62, category_name: "Earth and sky", slug: "earth-and-sky" },
  { id: 63, category_name: "Languages and writing", slug: "languages-and-writing" },
  { id: 64, category_name: "Making things", slug: "making-things" },
  { id: 65, category_name: "Coming soon", slug: "coming-soon" },
];

type Row = [
  id: number,
  kind: number,
  title: string,
  about: string,
  teacher: number,
  category: number,
  price: number,
  hold: Hold,
  days?: number,
];

const { course, test, bundle, testSeries, freeResource, telegram, ebook, podcast, webinar, digital, batch } =
  productKind;

const rows: Row[] = [
  [1001, course, "Reading the Weather", "Clouds, wind and one good guess a day", 4, 62, 0, "offered"],
  [
    1002,
    course,
    "Field Astronomy",
    "Find your way round the night sky without an app",
    4,
    62,
    2400,
    "offered",
  ],
  [
    1003,
    course,
    "Field Biology",
    "A year of looking closely at what grows near you",
    1,
    61,
    3600,
    "bought",
    220,
  ],
  [
    1004,
    course,
    "Everyday Portuguese",
    "A lesson a week, with homework at the bakery",
    3,
    63,
    2900,
    "bought",
    90,
  ],
  [
    1005,
    course,
    "Paper Engineering",
    "Fold, cut and glue things that hold your weight",
    2,
    64,
    1900,
    "bought",
  ],
  [
    1006,
    course,
    "Drawing from Nature",
    "One pencil, one tree, forty quiet minutes",
    1,
    64,
    1500,
    "expired",
    -12,
  ],
  [1007, course, "Kitchen Chemistry", "Why bread rises and sauces split", 1, 61, 2100, "bought", 30],
  [1008, course, "Mentoring with Ada", "By invitation: your own research project", 1, 61, 9000, "offered"],
  [1009, course, "Plain Writing", "Say what you mean in half the words", 5, 63, 1800, "trial", 5],
  [
    2001,
    test,
    "Cells Practice",
    "Twenty questions on membranes and what they let through",
    1,
    61,
    0,
    "bought",
  ],
  [2002, test, "Weather Check", "Ten clouds, ten names", 4, 62, 0, "bought"],
  [2003, test, "Grammar Finals", "The last test of the term", 5, 63, 300, "bought"],
  [2004, test, "Star Charts", "Can you find north?", 4, 62, 200, "offered"],
  [
    3001,
    testSeries,
    "Entrance Biology Series",
    "Twelve tests, three sections, all explained",
    1,
    61,
    2600,
    "bought",
    120,
  ],
  [3002, testSeries, "Entrance Chemistry Series", "From atoms to awkward mixtures", 1, 61, 2600, "offered"],
  [
    4001,
    bundle,
    "The Naturalist's Shelf",
    "Everything about living things, in one go",
    1,
    61,
    6400,
    "bought",
    300,
  ],
  [4002, bundle, "Sky and Weather", "Two courses and a test under one roof", 4, 62, 3900, "offered"],
  [4003, bundle, "First Steps", "Our free lessons, sorted for you", 5, 63, 0, "offered"],
  [
    1701,
    batch,
    "Spring Field School",
    "Eight weeks with a group, live and outdoors",
    1,
    61,
    12000,
    "bought",
    56,
  ],
  [1702, batch, "Winter Writing Group", "Six evenings, one finished story", 5, 63, 7000, "offered"],
  [
    1101,
    telegram,
    "Portuguese at Breakfast",
    "A short message in Portuguese each morning",
    3,
    63,
    400,
    "bought",
    25,
  ],
  [1102, telegram, "Night Sky Alerts", "We write when it is worth going outside", 4, 62, 300, "offered"],
  [1201, ebook, "A Small Book of Mosses", "Forty drawings, forty names", 1, 61, 350, "bought"],
  [1202, ebook, "Short Sentences", "A handbook for long-winded people", 5, 63, 350, "offered"],
  [1301, podcast, "Why Is the Sea Salty?", "One question an episode", 4, 62, 0, "bought"],
  [1302, podcast, "Paper Trails", "Stories of things that folded", 2, 64, 150, "offered"],
  [1401, webinar, "Saturn, Live", "An hour at the telescope", 4, 62, 250, "bought"],
  [1402, webinar, "Ask an Editor", "Bring one page, leave with a better one", 5, 63, 250, "offered"],
  [1501, digital, "Printable Star Wheel", "Cut it out, turn it, go outside", 4, 62, 90, "bought"],
  [1502, digital, "Herbarium Sheets", "For pressing what you find", 1, 61, 90, "offered"],
  [
    1601,
    freeResource,
    "How to Keep a Field Notebook",
    "Four pages that make you see more",
    1,
    61,
    0,
    "offered",
  ],
];

const day = 24 * 3600 * 1000;

const slug = (title: string) =>
  title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

const product = (
  [id, kind, title, about, teacher, category, price, hold, days]: Row,
  startedAt: number,
): Product => ({
  id,
  seo_title: slug(title),
  course_type: kind,
  title,
  short_description: about,
  image_url: `{{CDN_BASE_URL}}/covers/${slug(title)}.svg`,
  teacher,
  categories: [category],
  price,
  hold,
  endsAt: days === undefined ? null : startedAt + days * day,
});

/** One record per product, from which every reply that shows it is made. */
export const createCatalog = (startedAt: number) => ({
  products: rows.map((row) => product(row, startedAt)),
  categories,
  teachers,
});
