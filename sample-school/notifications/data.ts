/**
 * Creates the notifications of the sample school: general messages, announcements for one batch of
 * learners, and empty stores for read times and devices. `createNotifications` passes the two
 * lists of drafts through `toMessages`, which adds ids, full links and dates. Everything is
 * computed from the start time, and each call builds new objects, so schools don't share messages
 * or read times.
 */
const hour = 3600 * 1000;

/**
 * A message as it is stored. Link and image are null rather than absent when the draft has none,
 * and both begin with a placeholder for the base URL.
 */
interface Message {
  id: number;
  title: string;
  description: string;
  deeplink_url: string | null;
  img_url: string | null;
  created_at: string;
}

/** Title, text, link and cover image of a notification. The lists below begin with the newest one. */
type Draft = [title: string, description: string, link?: string, cover?: string];

/**
 * Order matters, since ids and dates follow from the position. The 25 entries get the ids 3025
 * down to 3001; to add one at the top without renumbering the others, raise the first id in
 * `createNotifications` as well.
 */
const general: Draft[] = [
  [
    "Night sky live at eight",
    "Bring a blanket. We look for Saturn together.",
    "field-astronomy",
    "field-astronomy",
  ],
  ["Your leaf essay is back", "Ada left three notes and a smiley.", "field-biology"],
  [
    "New lesson: how bread rises",
    "Twelve minutes, one bowl, no mess.",
    "kitchen-chemistry",
    "kitchen-chemistry",
  ],
  ["Study circle tonight", "Question of the week: why is the sea salty?"],
  ["Seven days in a row", "That is a whole week of learning. Well done."],
  ["Practice test is open", "Cells and membranes, 20 questions, until Sunday.", "cells-practice"],
  ["Portuguese: lesson 9 is here", "Ordering coffee, and sending it back politely.", "everyday-portuguese"],
  ["Library hours change", "Open until nine on Thursdays from next week.", "pages/library"],
  ["A reply to your question", "Ravi answered: because the fold carries the load.", "paper-engineering"],
  [
    "Sketch along on Saturday",
    "One pencil, one tree, forty minutes.",
    "drawing-from-nature",
    "drawing-from-nature",
  ],
  ["Certificate ready", "You finished PDF Basics. Frame it!", "pdf-basics"],
  ["Two places left", "The winter writing group starts on Monday.", "plain-writing"],
  ["Maths clinic moved", "This week in the blue room, same time."],
  ["Your referral arrived", "Noor joined with your code. You both get credits."],
  ["New teacher: Beatriz Lemos", "She brings Lisbon, patience and good coffee.", "everyday-portuguese"],
  ["Tip: download before you travel", "Lessons wait for you without a network."],
  ["Weekly summary", "Four lessons, one test, two hours and ten minutes."],
  ["Poll closed", "You chose owls. Owls it is.", "newsfeed/owls-it-is"],
  ["Test series extended", "Entrance Biology stays open for two more weeks.", "entrance-biology-series"],
  ["Thank you for your review", "Other learners found it helpful."],
  ["Planned pause", "Sunday, 2:00 to 2:30: the school takes a nap."],
  ["Your mentor wrote", "How did the experiment go?", "kitchen-chemistry"],
  ["Spring catalogue", "Nine new courses, one of them outdoors.", "pages/about", "lumen-academy"],
  ["Profile photo looks great", "Your classmates can now recognise you."],
  [
    "Welcome to Lumen",
    "Start anywhere. We suggest the weather.",
    "reading-the-weather",
    "reading-the-weather",
  ],
];

/**
 * These get the ids 3103 down to 3101, a range apart from that of the general messages.
 */
const announcements: Draft[] = [
  ["Field trip on Friday", "Meet at the north gate at nine. Wear boots."],
  ["Slides are up", "Week three, with the missing diagram."],
  ["Welcome to the spring batch", "Say hello in the discussion circle."],
];

/**
 * Ids count down while age grows with the square of the index, so the highest id is also the
 * newest. The first messages are 1, 2, 5 and 10 hours old and the 25th is 577 hours, about 24
 * days, which gives a list with both recent and old dates.
 */
const toMessages = (drafts: Draft[], firstId: number, startedAt: number): Message[] =>
  drafts.map(([title, description, link, cover], index) => ({
    id: firstId - index,
    title,
    description,
    deeplink_url: link ? `{{WEB_URL}}/learn/${link}` : null,
    img_url: cover ? `{{CDN_BASE_URL}}/covers/${cover}.svg` : null,
    created_at: new Date(startedAt - (index * index + 1) * hour).toISOString(),
  }));

/**
 * `lastLooks` starts empty, so at first no learner has a recorded time for any batch.
 */
export const createNotifications = (startedAt: number) => ({
  general: toMessages(general, 3025, startedAt),
  /** Announcements by batch id. A batch is a group of learners. */
  batches: new Map([[1701, toMessages(announcements, 3103, startedAt)]]),
  /** When a learner last read a group's announcements. The keys have the form "learnerId/batchId". */
  lastLooks: new Map<string, number>(),
  /** Devices that registered for push messages, newest last. */
  devices: [] as Record<string, unknown>[],
});
