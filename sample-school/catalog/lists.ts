/**
 * Holds the fixed teachers and product categories. The product rows in products.ts point to both
 * by id, so changing an id here means changing those rows too. Nothing here is computed or depends
 * on an order of calls.
 */
export interface Teacher {
  id: number;
  name: string;
  bio: string;
  /** The name of an image file on the school's server. */
  photo?: string;
  /** Links to social networks. Null if the school's server has no record of the links. */
  social?: Record<string, string> | null;
  /**
   * An account name such as `jane.doe`, not a full address like the values in `social`.
   */
  facebook?: string;
}

/**
 * `social` is filled, null or left out in different entries, so readers must handle all three.
 */
export const teachers: Teacher[] = [
  { id: 1, name: "Ada Brook", bio: "Botanist. Has named two mosses and one dog." },
  { id: 2, name: "Ravi Menon", bio: "Builds bridges out of paper, then stands on them." },
  {
    id: 3,
    name: "Beatriz Lemos",
    bio: "Teaches Portuguese the way it is spoken at breakfast.",
    social: {
      youtube_link: "https://example.org/beatriz/films",
      whatsapp_link: "https://example.org/beatriz/chat",
      telegram_link: "https://example.org/beatriz/notes",
    },
  },
  { id: 4, name: "Henrik Dahl", bio: "Looks up a lot. Runs the school's telescope.", social: null },
  {
    id: 5,
    name: "Grace Achieng",
    bio: "Editor for twenty years, still loves a short sentence.",
    photo: "grace.png",
  },
  { id: 6, name: "Jane Doe", bio: "Answers in the discussions.", facebook: "jane.doe" },
];

/**
 * No row in products.ts uses 65, 67 or 68, so that table puts no products in them.
 */
export const categories = [
  { id: 61, category_name: "Living things", slug: "living-things" },
  { id: 62, category_name: "Earth and sky", slug: "earth-and-sky" },
  { id: 63, category_name: "Languages and writing", slug: "languages-and-writing" },
  { id: 64, category_name: "Making things", slug: "making-things" },
  { id: 65, category_name: "Coming soon", slug: "coming-soon" },
  { id: 66, category_name: "Messages", slug: "messages" },
  { id: 67, category_name: "Odds and ends", slug: "odds-and-ends" },
  { id: 68, category_name: "Seasonal", slug: "seasonal" },
];
