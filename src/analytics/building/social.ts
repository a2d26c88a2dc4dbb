import { likeContentTypes, type notifications } from "@/core/constants";
import type { Action } from "@/core/store";
import {
  accessTypes,
  type EventName,
  productTypes,
  signupSources,
  signupTypes,
  UNAVAILABLE,
} from "../events/names";
import { event } from "../events/record";
import type { sendingActions } from "../sending/actions";
import { type Before, type Build, bundleOf, segmentOf } from "./state";

const { COURSE, MOCK_TEST, NEWS_FEED, COMMUNITY, OTHERS } = productTypes;
const { FREE, PAID, VISITED } = accessTypes;

/**
 * Product types in analytics events, by the server's `product_type` of a bookmark or note. For likes, see `likedKinds`.
 */
const keptKinds: Record<string, number> = {
  0: COURSE,
  1: MOCK_TEST,
  2: NEWS_FEED,
  3: COMMUNITY,
  4: COURSE,
};
/**
 * Product types in events, by the content type of a like. The server responds either with names or with the numbers
 * that the app has sent.
 */
const likedKinds: Record<string, number> = {
  post: NEWS_FEED,
  community_post: COMMUNITY,
  [likeContentTypes.NEWSFEED]: NEWS_FEED,
  [likeContentTypes.COMMUNITY]: COMMUNITY,
};

interface LikedRow {
  id?: number;
  content_id?: number;
  content_type?: number | string;
}

export const likeEvent =
  (name: EventName): Build<{ data?: { user_like?: LikedRow } }> =>
  ({ data }, state) => {
    const { id, content_id, content_type } = data?.user_like ?? {};
    const kind = likedKinds[String(content_type)] ?? OTHERS;
    return event(
      name,
      { n_like_id: id },
      {
        segmentID: segmentOf(state),
        categoryId: kind === NEWS_FEED ? state.newsfeedData?.currentNewsfeedCategoryId : 0,
        productId: content_id,
        productType: kind,
        accessType: FREE,
      },
    );
  };

/** The bookmark or note in a response. */
interface KeptRow {
  id?: number;
  product_type?: number | string | null;
  post_id?: number | string | null;
  course_id?: number | null;
  lesson_id?: number | null;
}

const keptEvent = (name: EventName, idName: string, kept: KeptRow, state: Before, product: object) =>
  event(
    name,
    { [idName]: kept.id || 0 },
    {
      segmentID: segmentOf(state),
      bundleId: bundleOf(state),
      productType: keptKinds[String(kept.product_type)] ?? OTHERS,
      accessType: FREE,
      ...product,
    },
  );

export const bookmarkEvent =
  (name: EventName): Build<{ response?: KeptRow & { notebook?: KeptRow | null } }> =>
  ({ response }, state) => {
    const kept = response?.notebook ?? response ?? {};
    return keptEvent(name, "n_bookmark_id", kept, state, { productId: kept.post_id });
  };

export const noteEvent =
  (name: EventName): Build<{ response?: KeptRow | null }> =>
  ({ response }, state) => {
    const note = response ?? {};
    const product = { productId: note.course_id, subProductId: note.lesson_id };
    return keptEvent(name, "n_notes_id", note, state, product);
  };

export const bookmarkVisited: Build<Action<typeof sendingActions.BOOKMARK_VISITED>> = ({ data }, state) =>
  keptEvent("bookmark_visited", "n_bookmark_id", { ...data, id: data.bookmark_id }, state, {
    productId: data.post_id,
    subProductId: data.subProduct_id,
    categoryId: data.category_id,
  });

interface DiscussionRow {
  id?: number;
  product_type?: number | null;
  post_id?: number | null;
  course_id?: number | null;
  lesson_id?: number | null;
  discussion_board_id?: number | null;
}

type Place = (response: DiscussionRow, state: Before) => { productId: unknown; subProductId: unknown };

export const discussionEvent =
  (name: EventName, placeOf: Place): Build<{ response?: DiscussionRow }> =>
  ({ response = {} }, state) =>
    event(
      name,
      { n_discussion_id: response.id || 0 },
      {
        segmentID: segmentOf(state),
        bundleId: bundleOf(state),
        productType: response.product_type,
        accessType: PAID,
        ...placeOf(response, state),
      },
    );

export const places: Record<"question" | "deleted" | "reply" | "deletedReply", Place> = {
  question: (it) => ({ productId: it.post_id || it.course_id, subProductId: it.lesson_id }),
  deleted: (it) => ({ productId: it.course_id || it.post_id, subProductId: it.lesson_id }),
  reply: (it, { discussions, courses }) => ({
    productId: discussions?.postId || courses?.currentCourseId,
    subProductId: it.discussion_board_id,
  }),
  deletedReply: (it, { discussions, courses }) => ({
    productId: courses?.currentCourseId || discussions?.postId,
    subProductId: it.discussion_board_id,
  }),
};

/** Sign-up types in events, by `socialSignupType`. */
const social: Record<number, number> = {
  1: signupTypes.FACEBOOK,
  2: signupTypes.GOOGLE,
  3: signupTypes.APPLE,
};

export const signedIn: Build<Action<typeof notifications.USER_SIGNEDIN>> = ({ params }) => {
  const { data, isFromSignup, socialSignupType, referral_code: code } = params;
  const own = data?.username ? signupTypes.USERNAME : signupTypes.EMAIL;
  return event(isFromSignup ? "signup" : "login", {
    n_signup_type: socialSignupType ? (social[socialSignupType] ?? 0) : own,
    n_signup_source: code ? signupSources.REFERRAL : signupSources.SELFSIGNUP,
    s_referral_code: code ?? UNAVAILABLE,
  });
};

export const signedOut: Build = () => event("logout", {});

export const sessionBegun: Build = (_, { sessionBundle }) =>
  event("active", {
    n_signup_type: signupTypes.INVALID,
    n_access_type: Number(sessionBundle?.userDetails?.userActivationType) || VISITED,
  });
