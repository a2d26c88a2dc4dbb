/*
 * Runs the newsfeed bundle in a store whose server replies are fixed by each test, and checks what
 * screens would get from it. `open` builds the store, `visit` moves to a screen and waits until
 * its chain of requests has settled, and `asked` returns what was sent. Most tests then compare
 * the requests or the selected values. The config is set again before each test, because no
 * reactor starts a request while `is_newsfeed_migrated` is off. The table for `getListStatus`
 * needs no store.
 */
import { replaceConfig } from "@/core/config-state";
import {
  fetchStatus,
  type LikeContentType,
  likeContentTypes,
  notifications,
  navigatorScreens as screens,
} from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { newsfeedData } from "../bundles/newsfeedBundle";
import { getListStatus } from "./pageData";

const { NEWSFEED, COMMUNITY } = likeContentTypes;

beforeEach(() => {
  // `SCHOOL_ID` 7 comes back as `school_id: 7` in the expected requests. Tests that need other
  // settings replace this config themselves.
  replaceConfig({ customerConfig: { SCHOOL_ID: 7, is_newsfeed_migrated: true } as never });
  for (const name of ["log", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});

const types = {
  post_types: [{ id: 4, type_name: "Films", content_type: "video_type" }],
  post_counts: [{ id: 4, status: 1, total_posts: 3 }],
};
/**
 * `%e9` is é in Latin-1. It is not valid percent-encoded UTF-8, so `decodeURIComponent` would
 * throw on it. `more` is spread last and can replace the defaults.
 */
const post = (id: number, more?: object) => ({
  id,
  title: `Caf%e9 ${id}`,
  post_type_id: 4,
  slug: `p-${id}`,
  ...more,
});

function open(answers: Record<string, unknown> = {}) {
  const app = openCourses([newsfeedData], (url) => {
    // The first key that the URL ends with wins: `post` answers a URL ending in `/post`, but not
    // one ending in `post/post_types`. A URL without a match gets an empty object.
    const path = Object.keys(answers).find((end) => url.endsWith(end));
    // The reply is read only when a request arrives, so a test can pass a getter that throws at
    // that moment.
    return path ? answers[path] : {};
  });
  const visit = async (currentScreen: string, params: object = {}) => {
    // Reactors read the screen from this selector, while the reducer reads it from the action. The
    // selector must change first, or reactors that run after the dispatch would still see the
    // earlier screen.
    app.facts.selectNavigationCurrentScreen = currentScreen;
    app.store.dispatch(navigated(currentScreen, { params: { ...params } }));
    await settle();
  };
  // `splice(0)` empties the list of sent requests, so a second call returns only what was sent
  // since the first.
  const asked = () =>
    app.sent.splice(0).map(({ url, params }) => [url.replace(/^.*\/learner\/v\d+\//, ""), params]);
  return { ...app, visit, asked };
}

// The first row expects nothing because this platform skips the bookmarks of that screen and has
// no reactor for its posts. The post type "4" arrives as text and is sent as the number 4, and
// `why?` is encoded as `why%3F`.
test.each<[string, object, unknown[]]>([
  [screens.NEWSFEED, {}, []],
  [screens.NEWSFEED_LIKES, {}, [["post/post_types", { school_id: 7 }]]],
  [screens.VIDEO_VIEW_ALL, { postType: "4" }, [["post", { school_id: 7, post_type_id: 4 }]]],
  [screens.COMMUNITY_BOOKMARKS, {}, [["notebooks", { product_type: 3 }]]],
  [
    screens.NEWSFEED_ANSWER_EXPLANATION,
    { postId: "why?" },
    [
      ["notebooks", { product_type: 2 }],
      ["post/look_by_slug/why%3F", { school_id: 7 }],
    ],
  ],
  [screens.NEWSFEED_EMBED_PLAYER, { postId: "owls" }, [["post/look_by_slug/owls", { school_id: 7 }]]],
])("%s sends each of its requests once", async (screen, params, requests) => {
  const { visit, asked } = open({ look_by_slug: {} });
  await visit(screen, params);
  expect(asked()).toEqual(requests);
});

test("live videos are only in the slider, and further pages keep the order of the other posts", async () => {
  const page = { all_posts: [post(1), post(2), post(3)], slider_posts: [post(3)] };
  const { store, visit } = open({ post: page });
  await visit(screens.VIDEO_VIEW_ALL, { postType: 4 });
  expect(store.selectNewsfeedAllPosts()).toMatchObject({ postIds: [1, 2], sliderPostIds: [3] });
  expect(store.selectNewsfeedAllPosts().sliderPosts[3].title).toBe("Café 3");
  // The second page repeats post 1, which keeps its first place: [1, 2] followed by [4, 1] gives
  // [1, 2, 4].
  page.all_posts = [post(4), post(1)];
  await store.doFetchNewsfeedPosts(null, 2, 2);
  expect(store.selectNewsfeedAllPosts().postIds).toEqual([1, 2, 4]);
});

test("a response that arrives after the learner has left the screen is ignored", async () => {
  // A promise runs its executor at once, so `answer` is already the real `resolve` when the
  // request is sent.
  let answer = (_: unknown) => {};
  const { store, visit } = open({ post: new Promise((resolve) => (answer = resolve)) });
  await visit(screens.VIDEO_VIEW_ALL, { postType: 4 });
  // This navigation raises `visit` in the state, so the pending reply carries an older number. No
  // reactor serves this screen, which is why the status stays IDLE.
  await visit(screens.NEWSFEED_WIDGET_DASHBOARD);
  answer({ all_posts: [post(1)] });
  await settle();
  expect(store.selectNewsfeedAllPosts().postIds).toEqual([]);
  expect(store.selectNewsfeedNewFetchStatus()).toBe(fetchStatus.IDLE);
});

test("bookmarks follow the server, page by page", async () => {
  // One reply serves two requests: reading the list uses `records` and `summary`, and adding a
  // bookmark takes its id from `notebook`. Record 89 has no `post`, and its post 6 is absent from
  // the ids below.
  const answers = {
    notebooks: {
      notebook: { id: 91 },
      records: [
        { id: 90, post_id: 7, post: post(7, { community: { slug: "pond" } }) },
        { id: 89, post_id: 6 },
      ],
      summary: { page_number: 1, total_matched_pages: 2, total_matched_records: 2 },
    },
  };
  const { store, visit } = open(answers);
  await visit(screens.COMMUNITY_BOOKMARKS);
  expect(store.selectNewsfeedBookmarkPosts()[7].community).toEqual({ slug: "pond" });
  expect(await store.doAddNewsfeedBookmark(9)).toBe(true);
  expect(store.selectNewsfeedBookmarks()).toMatchObject({
    bookmarkIds: [7, 9],
    bookmarks: { 9: { bookmarkId: 91 } },
    summary: { totalMatchedPages: 2 },
  });
  // 90 identifies the bookmark for the server, and 7 is the post whose mark leaves the state.
  expect(await store.doDeleteNewsfeedBookmark(90, 7)).toBe(true);
  expect(store.selectNewsfeedBookmarks().bookmarkIds).toEqual([9]);
});

test("a like that was added twice is removed at once, and likes of community posts are ignored", () => {
  const { store } = open();
  const tell = (
    type: typeof notifications.NEW_USER_LIKE_ADDED | typeof notifications.USER_LIKE_REMOVED,
    contentType: LikeContentType,
  ) => {
    const user_like = { id: 55, user_id: 1, content_id: 7, content_type: contentType };
    store.dispatch({ type, contentId: 7, likeId: 55, contentType, data: { user_like } });
  };
  tell(notifications.NEW_USER_LIKE_ADDED, COMMUNITY);
  expect(store.selectNewsfeedLikes().likedIds).toEqual([]);
  tell(notifications.NEW_USER_LIKE_ADDED, NEWSFEED);
  tell(notifications.NEW_USER_LIKE_ADDED, NEWSFEED);
  expect(store.selectNewsfeedLikes()).toEqual({ likedIds: [7], likedPosts: { 7: { likeId: 55 } } });
  tell(notifications.USER_LIKE_REMOVED, NEWSFEED);
  expect(store.selectNewsfeedLikes().likedIds).toEqual([]);
});

test("a post contains its document, course and quiz", async () => {
  // `published_content` is JSON text, from which only the PDF's address is kept. The list of
  // quizzes becomes a single object, and `lesson` is an object although the reply has none.
  const answer = {
    post: post(5, { published_content: '{"pdfUrl":"https://f.test/a.pdf"}', content_type: "quiz_content" }),
    post_type: { id: 4, content_type: "pdf_type", type_name: "Papers" },
    content_details: {
      signed_url: "https://c.test/*",
      course: { id: 3, seo_title: "moss", is_free: true },
      quizzes: [{ id: 8, level: 2, user_quiz_data: [{ time_taken: 4 }] }],
    },
  };
  const { store, visit } = open({ owls: answer });
  await visit(screens.NEWSFEED_EMBED_PLAYER, { postId: "owls" });
  expect(store.selectCurrentNewsfeedPost()).toMatchObject({
    publishedContent: "https://f.test/a.pdf",
    contentType: 3,
    postTypeName: "Papers",
    contentDetails: {
      signed_url: "https://c.test/*",
      course: { id: 3, seoTitle: "moss", isFree: true },
      quizzes: { id: 8, difficultyLevel: 2, userQuizData: [{ timeTaken: 4 }] },
      lesson: {},
    },
  });
});

test("after a failure, the screen sends no further requests and has the error", async () => {
  const { store, visit, asked } = open({
    get post() {
      throw "Down for a moment";
    },
  });
  await visit(screens.VIDEO_VIEW_ALL, { postType: 4 });
  // No reactor starts a list request while the status is FAILED, so the chain ends after one
  // request.
  expect(asked()).toHaveLength(1);
  expect(store.selectNewsfeedNewError()?.errorMessage).toBe("Down for a moment");
  await visit(screens.NEWSFEED_LIKES);
  expect(store.selectNewsfeedNewError()).toBeNull();
});

test("the post types are loaded for the list of liked posts", async () => {
  const { store, visit } = open({ post_types: types });
  await visit(screens.NEWSFEED_LIKES);
  expect(store.selectNewsfeedPostTypes().map(({ typeName }) => typeName)).toEqual(["Films"]);
});

test("post types are in the school's order, followed by promos and the others by id", async () => {
  const customerConfig = { SCHOOL_ID: 7, is_newsfeed_migrated: true, post_type_positions: [9, 2, 7] };
  replaceConfig({ customerConfig: customerConfig as never });
  const kinds = { 5: "article_type", 2: "promo_type", 9: "video_type", 3: "quiz_type", 4: "pdf_type" };
  const { store, visit } = open({
    post_types: {
      post_types: Object.entries(kinds).map(([id, content_type]) => ({ id: Number(id), content_type })),
      // Post type 4 has only drafts.
      post_counts: [5, 2, 9, 3, 4].map((id) => ({ id, status: id === 4 ? 0 : 1, total_posts: 1 })),
    },
  });
  await visit(screens.NEWSFEED_LIKES);
  // 9 and 2 follow the configured positions, where 7 matches no type and adds nothing. 3 and 5
  // have no position, so their ids decide.
  expect(store.selectNewsfeedPostTypes().map(({ id }) => id)).toEqual([9, 2, 3, 5]);
});

// Step 2 is one of the closing steps and step 3 is not, so SUCCESS at step 3 still shows as
// loading.
test.each([
  [true, fetchStatus.SUCCESS, 2, fetchStatus.SUCCESS],
  [true, fetchStatus.SUCCESS, 3, fetchStatus.IN_PROGRESS],
  [true, fetchStatus.FAILED, 3, fetchStatus.FAILED],
  [false, fetchStatus.IDLE, 1, fetchStatus.SUCCESS],
])(
  "with is_newsfeed_migrated %s, status %i at step %i is the list status %i",
  (is_newsfeed_migrated, status, step, shown) => {
    replaceConfig({ customerConfig: { is_newsfeed_migrated } as never });
    expect(getListStatus(status, step)).toBe(shown);
  },
);
