/*
 * Converts server leaderboards, for a single test or for a course's content, into entries keyed by
 * rank. Both kinds turn the listed learners into items, build a separate item for the learner who
 * is viewing, and pass both to one ranking step that adds the own item only if it lies beyond the
 * list. Ranks come from positions, so the server's order has to be best first. The test
 * leaderboard also carries the topper's figures and averages.
 */
import { leaderBoardType } from "@/core/quiz";
import type {
  ContentLeaderBoardDetails,
  ContentLeaderItemDetails,
  LeaderBoardDetails,
  LeaderItemDetails,
  Onlooker,
} from "./models";

interface RankedAnswer {
  user_id?: number;
  name?: string;
  score?: unknown;
  accuracy?: unknown;
  profile_photo_file_name?: string | null;
  no_of_evaluated?: number;
}

export interface LeaderBoardAnswer {
  /**
   * Sums over all learners in the first entry, which are divided by the total number of users.
   */
  total_user_quiz_stat: { total_accuracy?: number; total_score?: number }[];
  total_user?: number;
  user_quizzes: RankedAnswer[];
  myrank?: number;
  user_quiz?: { user_id?: number; score?: unknown } | null;
}

interface OwnScores {
  quizzes_score?: number;
  quizzes_completed?: number;
  assignments_score?: number;
  assignments_completed?: number;
  overall_score?: number;
  overall_quiz_and_assignments_completed?: number;
}

export interface ContentLeaderBoardAnswer {
  user_quizzes: RankedAnswer[];
  total_user?: number;
  myrank?: number;
  /**
   * Only the first entry is used, and which of its fields count depends on the leaderboard type.
   */
  my_leader_board_data?: OwnScores[] | null;
}

/** The server's leaderboard lists only the 10 best learners. */
const LISTED = 10;

const toItem = (entry: RankedAnswer, { userId }: Onlooker): LeaderItemDetails => ({
  isMe: entry.user_id === userId,
  userId: entry.user_id,
  userName: entry.name,
  score: entry.score,
  profilePhotoUrl: entry.profile_photo_file_name,
});

/**
 * The listed learners by rank. If the learner who views the leaderboard isn't among them, `own` is added at the end.
 */
function rank<Item>(listed: Item[], own: Item, myRank = 0) {
  // The rank is the place in the list, so learners with equal scores still get different ranks.
  const ranked = listed.map((item, index) => [index + 1, item] as const);
  // With rank 12, the ranks become 1 to 10 and then 12. With rank 10 or better, the learner is
  // already listed and the own item is dropped. The limit has to match the length of the server's
  // list: with 20 listed learners, rank 12 would overwrite an entry and appear twice in the ranks.
  // A missing rank counts as 0 and adds nothing.
  const all = myRank > LISTED ? [...ranked, [myRank, own] as const] : ranked;
  return { leaderBoardByRanks: Object.fromEntries(all), allRanks: all.map(([place]) => place) };
}

/**
 * Gives 0 instead of dividing by zero when the number of users is 0 or missing.
 */
const share = (sum = 0, count = 0) => (count ? sum / count : 0);

export function setLeaderBoardDetails(answer: LeaderBoardAnswer, learner: Onlooker): LeaderBoardDetails {
  const { user_quizzes: listed, user_quiz: mine, total_user: count } = answer;
  const [sum] = answer.total_user_quiz_stat;
  // Combines the score from the learner's attempt with the name and picture from the profile,
  // since the list may not contain this learner.
  const own: LeaderItemDetails = {
    isMe: true,
    userId: mine?.user_id,
    userName: learner.name,
    score: mine?.score,
    profilePhotoUrl: learner.profileImg,
  };
  return {
    ...rank(
      listed.map((entry) => toItem(entry, learner)),
      own,
      answer.myrank,
    ),
    accuracyAndScoreDetails: {
      topperAccuracy: listed[0]?.accuracy ?? 0,
      averageAccuracy: share(sum?.total_accuracy, count),
      topperScore: listed[0]?.score ?? 0,
      averageScore: share(sum?.total_score, count),
    },
  };
}

function ownScore(type: number, own?: OwnScores) {
  // Without own data the fields are left out altogether instead of being set to null.
  if (!own) return {};
  const scores: Record<number, [score?: number, evaluatedCount?: number]> = {
    [leaderBoardType.ONLY_QUIZ]: [own.quizzes_score, own.quizzes_completed],
    [leaderBoardType.ONLY_ASSIGNMENT]: [own.assignments_score, own.assignments_completed],
    [leaderBoardType.BOTH]: [own.overall_score, own.overall_quiz_and_assignments_completed],
  };
  // A type that isn't in the table, or a figure that is missing, gives null. A score of 0 is kept,
  // because the defaults replace only undefined.
  const [score = null, evaluatedCount = null] = scores[type] ?? [];
  return { score, evaluatedCount };
}

export function setContentLeaderBoardDetails(
  answer: ContentLeaderBoardAnswer,
  learner: Onlooker,
  type: number,
): ContentLeaderBoardDetails {
  const listed = answer.user_quizzes.map(
    (entry): ContentLeaderItemDetails => ({
      ...toItem(entry, learner),
      evaluatedCount: entry.no_of_evaluated,
    }),
  );
  const own: ContentLeaderItemDetails = {
    isMe: true,
    userId: learner.userId,
    userName: learner.name,
    profilePhotoUrl: learner.profileImg,
    ...ownScore(type, answer.my_leader_board_data?.[0]),
  };
  return rank(listed, own, answer.myrank);
}

/** Converts the name of a course's leaderboard type to its number. */
export const getLeaderBoardState = (name: unknown): number =>
  typeof name === "string" && Object.hasOwn(leaderBoardType, name)
    ? leaderBoardType[name as keyof typeof leaderBoardType]
    : leaderBoardType.DISABLED;
