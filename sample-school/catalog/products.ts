/*
 * Lists the sample products as plain rows, with a separate list for the evening college. Each row
 * is a tuple, so the position of a value decides its meaning, and teacher and category are ids
 * from lists.ts. Other tables refer to products by the ids used here: holds.ts for access,
 * plans.ts for price plans and communities/data.ts for membership. An id therefore must be unique
 * across both exported lists and cannot be changed here alone.
 */
import { productKind } from "./kinds";

/**
 * A row stores the numeric code of its kind: `course` stands for 1, `testSeries` for 4.
 */
const { course, test, bundle, testSeries, freeResource, telegram, ebook, podcast, webinar, digital } =
  productKind;
const { batch, track, subscription, tier } = productKind;

/** `price` is in whole units of the school's currency; 0 is free. */
export type Row = [
  id: number,
  kind: number,
  title: string,
  about: string,
  teacher: number,
  category: number,
  price: number,
];

/**
 * Where plans.ts has a default plan for a product, the price here agrees with it: 1002 costs 2400
 * in both places. For a priced row without an entry there, `plansOf` derives the plan from this
 * price. Rows 1001, 1018 and 1019 cost 0 and get no plan from it. Row 1013 has by far the longest
 * title and the highest price, so it shows how a client copes with extremes.
 */
const courses: Row[] = [
  [1001, course, "Reading the Weather", "Clouds, wind and one good guess a day", 4, 62, 0],
  [1002, course, "Field Astronomy", "Find your way round the night sky without an app", 4, 62, 2400],
  [1003, course, "Field Biology", "A year of looking closely at what grows near you", 1, 61, 3600],
  [1004, course, "Everyday Portuguese", "A lesson a week, with homework at the bakery", 3, 63, 2900],
  [1005, course, "Paper Engineering", "Fold, cut and glue things that hold your weight", 2, 64, 1900],
  [1006, course, "Drawing from Nature", "One pencil, one tree, forty quiet minutes", 1, 64, 1500],
  [1007, course, "Kitchen Chemistry", "Why bread rises and sauces split", 1, 61, 2100],
  [1008, course, "Mentoring with Ada", "By invitation: your own research project", 1, 61, 9000],
  [1009, course, "Plain Writing", "Say what you mean in half the words", 5, 63, 1800],
  [1010, course, "Advanced Botany", "What the plants in your street do at night", 1, 61, 2800],
  [1011, course, "Letters and Ink", "Write a page that somebody wants to keep", 5, 63, 2400],
  [1012, course, "Whale Songs", "Forty minutes long, and no refrain", 1, 61, 1200],
  [
    1013,
    course,
    "A Complete Walk Around the Lake in Every Season, with Notes on Ducks, Reeds, Ice, Boats and the People Who Fish There",
    "Twelve months, one lake",
    1,
    61,
    150_000,
  ],
  [1014, course, "Knots in an Hour", "Seven knots that hold, and how to undo them", 2, 64, 500],
  [1016, course, "Winter Constellations", "Starts when the nights are long enough", 4, 62, 900],
  [1017, course, "Tree Rings", "Reading years in wood. Lessons follow in spring", 1, 61, 900],
  [1018, course, "Listening to Bats", "A free evening with a detector", 1, 61, 0],
  [1019, course, "PDF Basics", "One page about pages", 5, 63, 0],
];

/**
 * Single tests and test series share this list but behave differently: `hasLessons` is false for
 * `test` and true for `testSeries`, so the lesson search passes over 2001 to 2010. Series 3001
 * stays on offer to learners who already own it, because routes.ts names that id.
 */
const tests: Row[] = [
  [2001, test, "Cells Practice", "Twenty questions on membranes and what they let through", 1, 61, 0],
  [2002, test, "Weather Check", "Ten clouds, ten names", 4, 62, 0],
  [2003, test, "Grammar Finals", "The last test of the term", 5, 63, 300],
  [2004, test, "Star Charts", "Can you find north?", 4, 62, 200],
  [2005, test, "Tides and Moons", "Coming soon", 4, 62, 200],
  [2006, test, "R&D", "Questions about questions", 2, 64, 0],
  [2007, test, "Leaf Sheet", "On paper, with a photo of it", 1, 61, 0],
  [2008, test, "One Page, Please", "An essay that ends in time", 5, 63, 0],
  [2009, test, "Winter Finals", "Over before the snow was", 1, 61, 0],
  [2010, test, "Bread Basics", "Practise as often as you bake", 1, 61, 0],
  [3001, testSeries, "Entrance Biology Series", "Twelve tests, three sections, all explained", 1, 61, 2600],
  [3002, testSeries, "Entrance Chemistry Series", "From atoms to awkward mixtures", 1, 61, 2600],
];

/**
 * `isBundle` is true for `bundle` and `batch` but not for `track`, so 1651 counts as a product
 * with lessons of its own. A row does not say which products a bundle contains. 4003 is free and
 * gets no plan from `plansOf`, while 4004 gets plan 400401 for 100.
 */
const bundles: Row[] = [
  [4001, bundle, "The Naturalist's Shelf", "Everything about living things, in one go", 1, 61, 6400],
  [4002, bundle, "Sky and Weather", "Courses, tests and messages under one roof", 4, 62, 3900],
  [4003, bundle, "First Steps", "Our free lessons, sorted for you", 5, 63, 0],
  [4004, bundle, "The Empty Shelf", "", 5, 63, 100],
  [1701, batch, "Spring Field School", "Eight weeks with a group, live and outdoors", 1, 61, 12_000],
  [1702, batch, "Winter Writing Group", "Six evenings, one finished story", 5, 63, 7000],
  [1651, track, "Outdoor Track", "What the group does between the meetings", 1, 61, 0],
];

/**
 * `hasLessons` is false for the telegram products and true for the other kinds here. The free rows
 * 1301 and 1601 get plans only from `freePlanOf`, with the ids 130101 and 160101.
 */
const others: Row[] = [
  [1101, telegram, "Portuguese at Breakfast", "A short message in Portuguese each morning", 3, 66, 400],
  [1102, telegram, "Night Sky Alerts", "We write when it is worth going outside", 4, 66, 300],
  [1103, telegram, "Moss of the Day", "One moss, one photo, one name", 1, 66, 200],
  [1201, ebook, "A Small Book of Mosses", "Forty drawings, forty names", 1, 61, 350],
  [1202, ebook, "Short Sentences", "A handbook for long-winded people", 5, 63, 350],
  [1301, podcast, "Why Is the Sea Salty?", "One question an episode", 4, 62, 0],
  [1302, podcast, "Paper Trails", "Stories of things that folded", 2, 64, 150],
  [1401, webinar, "Saturn, Live", "An hour at the telescope", 4, 62, 250],
  [1402, webinar, "Ask an Editor", "Bring one page, leave with a better one", 5, 63, 250],
  [1501, digital, "Printable Star Wheel", "Cut it out, turn it, go outside", 4, 62, 90],
  [1502, digital, "Herbarium Sheets", "For pressing what you find", 1, 61, 90],
  [1601, freeResource, "How to Keep a Field Notebook", "Four pages that make you see more", 1, 61, 0],
];

/**
 * The college rows stay out of this list, because the college has courses of its own and routes.ts
 * filters products by school.
 */
export const mainRows = [...courses, ...tests, ...bundles, ...others];

/** Products of the evening college, another sample school: subscription plans first, then courses. */
export const collegeRows: Row[] = [
  [601, subscription, "Every Evening", "All classes for one price", 2, 64, 9000],
  [602, tier, "Two Evenings", "For beginners", 2, 64, 3000],
  [603, tier, "Weekends", "For those who work late", 2, 64, 2500],
  [604, tier, "All Week", "Most people take this one", 2, 64, 6000],
  [605, tier, "All Week and Library", "Books included", 2, 64, 7500],
  [606, tier, "Summer", "Prices follow in May", 2, 64, 0],
  [611, course, "Evening Pottery", "Bowls that stand, mostly", 2, 64, 1000],
  [612, course, "Night Photography", "Long exposures, warm gloves", 4, 62, 1200],
  [613, course, "Bookbinding", "From loose sheets to a book", 2, 64, 1100],
  [614, course, "Jazz for Listeners", "No instrument needed", 5, 63, 900],
  [615, course, "Bicycle Repair", "Ride home on what you mended", 2, 64, 800],
  [616, course, "Cooking for One", "Small pots, large taste", 1, 61, 700],
];
