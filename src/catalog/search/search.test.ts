/*
 * Runs the real search bundle in a store whose other facts and server are simulated. Each test
 * calls `openSearch`, starts searches or changes screens, and then checks the lesson ids found,
 * the status, or the request bodies recorded in `sent`. The simulated facts are one mutable
 * object, so a test can change what the selectors return while the store is running.
 */
import { fetchStatus } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { SearchTypes } from "@/core/enums";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { globalSearchBundle } from "../bundles/globalSearchBundle";

const { IDLE, SUCCESS, FAILED } = fetchStatus;

/**
 * Builds a server response with one hit for each lesson id. `total` is independent of the number
 * of hits, so a single hit can stand for a page of a larger result.
 */
const answer = (total: number, ...lessons: number[]) => ({
  message: {
    hits: {
      hits: lessons.map((id) => ({ _index: "lessons", _source: { lesson_id: id, title: `Cell ${id}` } })),
      total: { value: total },
    },
  },
});

type Reply = (body: { search: Record<string, unknown> }) => unknown;

/** Creates a store with the search and a simulated server. */
function openSearch(reply: Reply = () => answer(0)) {
  // The selectors below read this object at each call, so a later assignment to a property takes
  // effect without a new store.
  const facts = {
    selectSharedIsUserLoggedIn: true,
    selectUserSegmentId: 12,
    selectAllProductIds: [1001, 1002],
    selectProducts: { fetchStatus: SUCCESS as number },
    selectNavigationCurrentScreen: "store",
    selectNavigationData: {} as Record<string, unknown>,
  };
  // Collects only the `search` part of each request body, in the order of sending.
  const sent: Record<string, unknown>[] = [];
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({ studentId: 101 }),
    getLearner: () => 101,
    getExtraArgs: () => ({
      httpApi: {
        // Because this function is async, a `reply` that throws becomes a rejected request, and a
        // `reply` that returns a promise delays the response.
        post: async (_: string, body: Parameters<Reply>[0]) => {
          sent.push(body.search);
          return { response: await reply(body) };
        },
      },
    }),
    ...Object.fromEntries(Object.keys(facts).map((name) => [name, () => facts[name as keyof typeof facts]])),
  } as unknown as Bundle;
  const store = composeStore([surroundings, appTimeBundle, globalSearchBundle]);
  // The defaults 0, 100 and the empty list mean no restriction: the request then has no
  // `bundle_id`, `product_type` or `product_ids`.
  const search = (keyword: string, page?: number, bundle = 0, kind = 100, ids: number[] = []) =>
    store.doFetchGlobalSearchResult(true, 12, keyword, SearchTypes.LESSONS, page, bundle, kind, ids);
  // The facts change before the dispatch, so that code reacting to the action already reads the
  // new screen and its parameters.
  const goTo = (currentScreen: string, prevScreen: string, params: object = {}) => {
    Object.assign(facts, { selectNavigationCurrentScreen: currentScreen, selectNavigationData: params });
    store.dispatch(navigated(currentScreen, { prevScreen, params: { ...params } }));
  };
  const found = () => store.selectGlobalSearchResults().hitsData.map(({ lessonId }) => lessonId);
  return { store, facts, sent, search, goTo, found };
}

/**
 * Gives searches that the store starts by itself time to finish, since the test has no promise of
 * theirs to await.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

test("further pages are added to the results, and another search replaces them", async () => {
  // The request carries an offset, not a page number: pages 1, 2 and 3 send 0, 10 and 20. Adding 1
  // gives each page its own lesson: 1, 11 and 21. With 25 records and 10 per page, there are 3
  // pages.
  const { store, search, found, sent } = openSearch(({ search: { page } }) => answer(25, Number(page) + 1));
  await search("cell", 1);
  await search("cell", 2);
  await search("cell", 3);
  expect(found()).toEqual([1, 11, 21]);
  expect(store.selectGlobalSearchResults().summary).toEqual({
    pageNumber: 3,
    totalMatchedPages: 3,
    totalMatchedRecords: 25,
  });
  // This asks for page 2, yet nothing of "cell" may remain, because the keyword differs. The
  // offset is 10, so the only lesson is 11.
  await search("cloud", 2, 4002, 4, [7]);
  expect([found(), store.selectGlobalSearchKeyword()]).toEqual([[11], "cloud"]);
  const plain = { segment_id: 12, type: 1, page_size: 10 };
  expect([sent[2], sent[3]]).toEqual([
    { ...plain, keyword: "cell", page: 20 },
    { ...plain, keyword: "cloud", page: 10, bundle_id: 4002, product_type: 4, product_ids: [7] },
  ]);
});

test("results stay visible until the next search has ended", async () => {
  const { search, found } = openSearch(() => answer(1, 1));
  await search("cell");
  // Not awaited, so that the next line sees the state while the request is pending.
  const next = search("cloud");
  expect(found()).toEqual([1]);
  await next;
  expect(found()).toEqual([1]);
});

test("an empty keyword has no results and needs no request", async () => {
  const { store, search, sent } = openSearch();
  await search("");
  // The status still becomes SUCCESS, so the page can tell a finished search without hits from one
  // that hasn't run.
  expect([sent.length, store.selectGlobalSearchFetchStatus()]).toEqual([0, SUCCESS]);
});

test("a late response is ignored after a newer search, and on another screen", async () => {
  // Maps each keyword to the function that releases its response, which lets the test choose the
  // order of arrival.
  const waiting: Record<string, (value: unknown) => void> = {};
  const held: Reply = ({ search: { keyword } }) =>
    new Promise((resolve) => {
      waiting[String(keyword)] = resolve;
    });
  const { store, search, goTo, found } = openSearch(held);
  const older = search("cell", 1);
  const newer = search("cloud", 1);
  // The newer search is answered first. Its success ends the waiting, so the answer for "cell"
  // finds nothing pending.
  waiting.cloud(answer(1, 2));
  await newer;
  waiting.cell(answer(1, 1));
  await older;
  expect([found(), store.selectGlobalSearchKeyword()]).toEqual([[2], "cloud"]);
  const left = search("leaf", 1);
  // Leaving for the store resets the status to IDLE while "leaf" is pending, so lesson 3 must not
  // appear.
  goTo("store", "globalSearch");
  waiting.leaf(answer(1, 3));
  await left;
  expect([found(), store.selectGlobalSearchFetchStatus()]).toEqual([[], IDLE]);
});

test("a rejected request and an invalid response are failures, and the results stay", async () => {
  let reply: unknown = answer(12, 1);
  const { store, search, found } = openSearch(() => {
    // The thrown value has the shape of a server error, and its `errorMessage` is what the store
    // should report.
    if (reply instanceof Error) throw { error: { errorCode: 500, errorMessage: reply.message } };
    return reply;
  });
  // Keeps messages logged during the failures out of the test output.
  jest.spyOn(console, "log").mockImplementation();
  await search("cell", 1);
  reply = new Error("Too busy");
  await search("cell", 2);
  expect(store.selectGlobalSearchError()).toMatchObject({ errorMessage: "Too busy" });
  // The request itself succeeds here, but the body has no hits to read, which must count as a
  // failure too.
  reply = { message: null };
  await search("cell", 2);
  expect([found(), store.selectGlobalSearchFetchStatus()]).toEqual([[1], FAILED]);
});

test("results are kept while the learner opens a lesson, and cleared by all other screens", async () => {
  const { search, goTo, found } = openSearch(() => answer(1, 5));
  await search("cell", 1);
  // The way there and the way back are two separate navigation changes, and the results must
  // survive both.
  goTo("lessonPlayer", "globalSearch");
  goTo("globalSearch", "lessonPlayer");
  expect(found()).toEqual([5]);
  goTo("store", "globalSearch");
  expect(found()).toEqual([]);
});

test.each([
  ["lessons", { search: "cell", searchType: 1 }, ["cell"]],
  ["a bundle, by a link", { search: "cell", searchType: "3" }, ["cell"]],
  ["products", { search: "cell", searchType: 2 }, []],
  ["no type of results", { search: "cell" }, []],
])("opened for %s, the page searches the server for %j", async (_, params, keywords) => {
  const { goTo, sent, facts, store } = openSearch();
  // The page is opened while the products are still loading, so at first no row of the table may
  // send a request.
  facts.selectProducts = { fetchStatus: fetchStatus.IN_PROGRESS };
  goTo("globalSearch", "store", params);
  await settle();
  expect(sent).toEqual([]);
  facts.selectProducts = { fetchStatus: SUCCESS };
  // Changing `facts` doesn't notify the store. Dispatching an action makes it evaluate its
  // selectors again.
  store.dispatch({ type: "APP_IDLE" });
  await settle();
  expect(sent.map(({ keyword }) => keyword)).toEqual(keywords);
});
