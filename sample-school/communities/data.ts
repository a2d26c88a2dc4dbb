/*
 * Creates the sample communities and their posts. Both exported functions build new community and
 * post objects on each call, so a member added to one result does not show up in another. The
 * posts of community 801 are generated from their place in a sequence and then overlaid with the
 * special fields for their id. Communities 804 and 805 reuse the same generator with ids of their
 * own. Post times are counted back from the given start.
 */
import { classmates } from "../catalog/classmates";

export interface Community {
  id: number;
  slug: string;
  title: string;
  short_description: string;
  privacy_type: "public_type" | "private_type";
  join_mode: string | null;
  logo: string | null;
  image: string | null;
  rules: object | null;
  /**
   * `grant` in holds.ts makes a learner who gets one of these products a member. It keeps an entry
   * that exists, so a banned learner stays banned.
   */
  products: number[];
  /** The members by learner id. The value is true if the member is banned. */
  members: Record<number, boolean>;
}

export interface CommunityPost {
  id: number;
  community: number;
  title: string;
  slug: string;
  summary: string;
  published_content: string;
  featured_image: string | null;
  attachment_url: string | null;
  created_at: string;
  post_type_id: number;
  pinned: boolean;
  is_answered: boolean;
  /** Number of likes from other learners. */
  likes: number;
  author: { id: number; name: string } | null;
}

const maya = { id: 101, name: "Maya" };
const hour = 3_600_000;

/**
 * Only whitespace is replaced in the slug, as in `night-sky-watchers`. An accented letter would
 * stay, so community 806 passes its encoded slug through `known`.
 */
const community = (id: number, title: string, known: Partial<Community> = {}): Community => ({
  id,
  title,
  slug: title.toLowerCase().replace(/\s+/g, "-"),
  short_description: "A place to ask, and to answer",
  privacy_type: "public_type",
  join_mode: "join_on_signup",
  logo: `{{CDN_BASE_URL}}/landscapes/community-${id}.png`,
  image: `{{CDN_BASE_URL}}/covers/community-${id}.svg`,
  rules: null,
  products: [],
  members: {},
  ...known,
});

const memberList = (count: number) =>
  Object.fromEntries(classmates.slice(0, count).map(({ id }) => [id, false]));

/**
 * In 801 the order of the keys matters: `memberList(13)` enters `classmates[5]` as not banned, and
 * the later key turns this into a ban.
 */
export const createCommunities = () => [
  community(801, "Night Sky Watchers", {
    short_description: "Cold hands, warm tea, and the whole sky",
    members: { ...memberList(13), [maya.id]: false, [classmates[5].id]: true },
    rules: {
      title: "Before you write",
      short_description: "Be kind, name your telescope, and no white light after ten.",
      image_url: null,
      button_text: "Read the whole list",
      button_link: "{{WEB_URL}}/learn/pages/rules",
      is_enabled: true,
    },
  }),
  community(802, "Bread Lab", { logo: null, image: null, members: memberList(1) }),
  community(803, "Field Notes", {
    join_mode: "join_on_enrollment",
    products: [1001, 1002, 1008, 4002],
    members: memberList(4),
  }),
  community(804, "Paper Bridges", {
    privacy_type: "private_type",
    join_mode: "join_on_enrollment",
    members: memberList(6),
  }),
  community(805, "Debate Corner", { members: { ...memberList(8), [maya.id]: true } }),
  community(806, "Café Lisboa", { slug: "caf%C3%A9-lisboa", join_mode: "join_through_invite" }),
];

const titles = [
  "Saturn tonight, low in the west",
  "My first galaxy",
  "Which red lamp do you use?",
  "Clouds again",
  "A meteor, and then another",
];

/**
 * Places 0 to 24 give the ids 8101 to 8125, and a higher place is a newer post: place 0 dates from
 * 175 hours before the start, place 24 from 7 hours before.
 */
const skyPost = (place: number, startedAt: number): CommunityPost => {
  const id = 8101 + place;
  // Authors repeat after twelve places, which keeps them within the 13 classmates that are members
  // of 801.
  const author = classmates[place % 12];
  return {
    id,
    community: 801,
    title: titles[place % titles.length],
    slug: `post-${id}`,
    summary: "It was the clearest night since October.",
    published_content: "<p>It was the clearest night since October. What did you see?</p>",
    featured_image: null,
    attachment_url: null,
    created_at: new Date(startedAt - (25 - place) * 7 * hour).toISOString(),
    post_type_id: 71,
    pinned: false,
    is_answered: false,
    likes: place % 5,
    author,
  };
};

/** Fields of some posts that differ from the defaults. */
const special: Record<number, Partial<CommunityPost>> = {
  8110: { pinned: true, is_answered: true, title: "Read this first" },
  8120: {
    author: maya,
    title: "The moon through my kitchen window",
    featured_image: "{{CDN_BASE_URL}}/covers/kitchen-moon.svg",
    attachment_url: "{{CDN_BASE_URL}}/certificates/moon-map.pdf",
  },
  8119: { author: maya, title: "Four questions about eyepieces" },
  8118: {
    title: "Q&A with the observatory",
    published_content:
      '<p>The recording: <a href="https://example.org/night">https://example.org/night</a>, and the notes at https://example.org/notes for everybody.</p>',
  },
  8117: { author: null },
  8116: { post_type_id: 72 },
  8115: { post_type_id: 73 },
  8114: { post_type_id: 146 },
  8113: { likes: 3 },
  8111: {
    title: "A picture that does more than it should",
    published_content:
      '<p>Look</p><script>document.body.innerHTML = "taken over"</script><img src="none.png" onerror="document.title = \'run\'">',
  },
  8109: { author: classmates[5] },
  8108: { author: { id: 199, name: "Ilse" } },
};

/**
 * The id picks the place, so 8201 takes the text and time of place 1. The id, slug and community
 * must follow the spread, or the post would keep 8102 and 801.
 */
const elsewhere = (id: number, community: number, startedAt: number): CommunityPost => ({
  ...skyPost(id % 5, startedAt),
  id,
  slug: `post-${id}`,
  community,
});

/**
 * `next` lies above the highest id in the list, 8302, so ids counted up from it do not clash with
 * these posts.
 */
export const createCommunityPosts = (startedAt: number): { list: CommunityPost[]; next: number } => ({
  list: [
    ...Array.from({ length: 25 }, (_, place) => {
      const post = skyPost(place, startedAt);
      // A post without an entry in `special` stays as generated, since spreading undefined adds
      // nothing.
      return { ...post, ...special[post.id] };
    }),
    ...[8201, 8202].map((id) => elsewhere(id, 804, startedAt)),
    ...[8301, 8302].map((id) => elsewhere(id, 805, startedAt)),
  ],
  next: 8400,
});
