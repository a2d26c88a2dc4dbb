const kinds = { start: 1, message: 2, joined: 3, left: 4 } as const;

const people = [
  { userId: 9001, userName: "Tobias Lindqvist", profilePhoto: "" },
  { userId: 9002, userName: "Ananya Raghunathan-Villanueva de la Cruz", profilePhoto: "" },
  { userId: 9003, userName: "Jo", profilePhoto: "{{CDN_BASE_URL}}/people/maya.png" },
];

const words = [
  "How warm should the water be?",
  "Mine is sticking to everything 🙈",
  "<b>Bold</b> question: <script>alert('dough')</script> does rye need more water & more time?",
  "क्या आटा ठंडा हो सकता है?",
  "I fold it four times, wait half an hour, fold it again, and then leave it in the fridge until the morning. By then it has doubled, smells of apples and hardly needs any kneading at all. Try it, it works!",
  "Thanks!",
];

const minute = 60_000;

/** An hour of chat messages, one for each minute. */
export const createConversation = (startedAt: number) => {
  const say = (minutesAgo: number, type: number, message: string) => ({
    ...people[minutesAgo % people.length],
    id: `line-${minutesAgo}`,
    timestamp: startedAt - minutesAgo * minute,
    message,
    type,
  });
  return Array.from({ length: 60 }, (_, index) => {
    const minutesAgo = 60 - index;
    if (!index) return say(minutesAgo, kinds.start, "The class has begun");
    if (index <= people.length) return say(minutesAgo, kinds.joined, "user joined");
    if (index === 50) return say(minutesAgo, kinds.left, "user left");
    return say(minutesAgo, kinds.message, words[index % words.length]);
  });
};
