/**
 * Describes the groups that learners can choose as a nested tree and flattens it into the list of
 * records sent to the app. records walks the tree and calls record for each branch, passing down
 * the ids of the ancestors. Since the list is flat, ancestry and subsegment_order are what lets a
 * reader rebuild the tree.
 */
interface Segment {
  id: number;
  name: string;
  slug: string;
  description: string;
  short_desc: string;
  status: number;
  /**
   * Ids from the top down to the parent, joined by slashes: 2/21 for segment 211, null at the top
   * level.
   */
  ancestry: string | null;
  subsegment_order: string | null;
  segment_type: "parent_segment" | "leaf_segment";
  product_type: number | null;
  product_order: string;
  segment_image: string | null;
  cover_image: string | null;
}

interface Branch {
  id: number;
  name: string;
  about: string;
  /** Subsegments. If this array is missing, `subsegment_order` is null in the response. */
  inside?: Branch[];
  hasPicture?: boolean;
}

const tree: Branch[] = [
  {
    id: 1,
    name: "School years",
    about: "For learners in years 9 to 12",
    inside: [
      { id: 11, name: "Years 9 and 10", about: "Foundations in science and language" },
      { id: 12, name: "Years 11 and 12", about: "Depth, and calm before the finals" },
    ],
  },
  {
    id: 2,
    name: "University entrance",
    about: "Entrance tests, a year ahead",
    inside: [
      {
        id: 21,
        name: "Science and medicine",
        about: "Biology, chemistry and a clear head",
        inside: [
          { id: 211, name: "Medicine", about: "Cells first, people later" },
          { id: 212, name: "Field sciences", about: "Boots and notebooks" },
        ],
      },
      { id: 22, name: "Languages and humanities", about: "Reading closely, writing plainly", inside: [] },
    ],
  },
  { id: 3, name: "Just for me", about: "Learn what you like, when you like", hasPicture: false },
];

/**
 * Each run of other characters becomes one hyphen: Years 9 and 10 gives years-9-and-10. The result
 * also names the cover file, so renaming a branch changes which picture it points to.
 */
const slug = (name: string) => name.toLowerCase().replace(/[^a-z0-9]+/g, "-");

/**
 * An empty inside gives the order [] but still a leaf_segment, as for segment 22.
 */
const record = (
  { id, name, about, inside, hasPicture = true }: Branch,
  ancestry: string | null,
): Segment => ({
  id,
  name,
  slug: slug(name),
  description: about,
  short_desc: about,
  status: 1,
  ancestry,
  subsegment_order: inside ? JSON.stringify(inside.map((one) => one.id)) : null,
  segment_type: inside?.length ? "parent_segment" : "leaf_segment",
  product_type: null,
  product_order: "[]",
  segment_image: hasPicture ? `{{CDN_BASE_URL}}/covers/${slug(name)}.svg` : null,
  cover_image: null,
});

/**
 * Each parent comes right before its descendants: 1, 11, 12, 2, 21, 211, 212, 22, 3.
 */
const records = (branches: Branch[], ancestry: string | null = null): Segment[] =>
  branches.flatMap((branch) => [
    record(branch, ancestry),
    ...records(branch.inside ?? [], ancestry ? `${ancestry}/${branch.id}` : String(branch.id)),
  ]);

/** The id of a deleted segment. `order` still contains it, which also happens on the real server. */
const givenUp = 9;

export const createSegments = () => ({
  all: records(tree),
  order: [...tree.map((branch) => branch.id), givenUp],
  /** Product ids by segment id, for segments whose learners see only some of the products. */
  products: new Map([[21, [1001, 1002, 1003, 1007, 1010, 2001, 3001, 3002, 4001]]]),
});
