/*
 * Tests how tickets are opened and answered, with a composed store and a mocked server. A test
 * passes its answers to openSupport, changes the screen with goTo or calls the store directly, and
 * then compares the selectors, the state or the list of requested paths. Navigation starts the
 * fetch of a ticket, so pending work has to settle before the results are compared.
 */
import { fetchStatus, urls } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { SupportStates } from "@/core/enums";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { supportBundle } from "./bundles/supportBundle";

/**
 * Promise callbacks that are ready run before a timer fires, so chains of resolved promises are
 * finished after this wait.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
/**
 * Turns each UTF-8 byte into one character, as in the server's texts: "ü" becomes "Ã¼". The store
 * is expected to restore the original.
 */
const inBytes = (text: string) => Buffer.from(text, "utf8").toString("latin1");

beforeEach(() => void jest.spyOn(console, "log").mockImplementation());

type Reply = (path: string, body?: Record<string, unknown>) => unknown;

/** Creates a store with the support store bundle and mocks for the other store bundles. */
function openSupport(reply: Reply) {
  const facts = { screen: "store" };
  const sent: string[] = [];
  // The path is recorded before the reply is awaited, so sent also lists requests that fail or are
  // still open. An error thrown by reply rejects the call, like a failed request.
  const answer = async (url: string, body?: Record<string, unknown>) => {
    const path = url.replace(`${urls.API_BASE_URL}/learner/v8/`, "");
    sent.push(path);
    return { response: await reply(path, body) };
  };
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({}),
    getLearner: () => 9,
    getExtraArgs: () => ({ httpApi: { get: (url: string) => answer(url), post: answer } }),
    selectNavigationCurrentScreen: () => facts.screen,
  } as unknown as Bundle;
  const app = composeStore([surroundings, appTimeBundle, supportBundle()]);
  const goTo = async (currentScreen: string, params: object = {}) => {
    // Has to be read before the screen changes in the next line. The screen in turn changes before
    // the dispatch, so that the store sees the new screen while it handles the action.
    const prevScreen = facts.screen;
    facts.screen = currentScreen;
    app.dispatch(navigated(currentScreen, { prevScreen, params: { ...params } }));
    await settle();
  };
  return { app, sent, goTo };
}

/**
 * The null among the replies has to be ignored by the store, so a fetched ticket starts with an
 * empty list.
 */
const ticket = (id: number, more: object = {}) => ({
  ticket: { id, title: `T${id}`, ...more },
  replies: [null],
});
/**
 * Throws an error in the shape that the store reads. The message is expected to reach the state or
 * the result of doReplyToTicket.
 */
const refuse = (errorMessage: string) => {
  throw { error: { errorCode: 500, errorMessage } };
};

test("a ticket can be opened by a link, and a late response for the previous ticket is ignored", async () => {
  // Keeps the resolver of each open request under its path, so the test can answer the requests in
  // an order of its choice.
  const waiting: Record<string, (answer: unknown) => void> = {};
  const { app, sent, goTo } = openSupport(
    (path) => new Promise((resolve) => Object.assign(waiting, { [path]: resolve })),
  );
  await goTo("supportTicket", { ticketId: "1" });
  await goTo("supportTicket", { ticketId: "2" });
  expect(sent).toEqual(["tickets/1", "tickets/2"]);
  waiting["tickets/2"](ticket(2, { description: inBytes("नमस्ते"), status: 13 }));
  await settle();
  // Arrives after the answer for ticket 2, although it was requested first. If the store accepted
  // it, the title below would be "T1".
  waiting["tickets/1"](ticket(1));
  await settle();
  // The response contains no deviceType; 4 is what the store fills in.
  expect(app.selectCurrentTicketDetails()?.ticketDetails).toMatchObject({
    title: "T2",
    description: "नमस्ते",
    status: 13,
    deviceType: 4,
  });

  // Not awaited yet, because its answer is given only after the move to ticket 3. The reply
  // belongs to ticket 2, so the list of ticket 3 must stay empty.
  const reply = app.doReplyToTicket("2", "Thanks");
  await goTo("supportTicket", { ticketId: "3" });
  waiting["tickets/3"](ticket(3));
  waiting.reply_tickets({ id: 5, reply_message: "Thanks" });
  await reply;
  await settle();
  expect(app.selectCurrentTicketDetails()).toMatchObject({
    ticketDetails: { title: "T3" },
    ticketReplies: [],
  });
});

test("a reply is added to its ticket, and a rejected reply reports the error", async () => {
  let isDown = false;
  const { app, goTo } = openSupport((path, body) => {
    if (path === "tickets")
      return {
        support_tickets: [{ id: 1, title: "A" }, { id: 2, title: " " }, null],
      };
    if (path === "tickets/1") return ticket(1);
    return isDown ? refuse("Down") : { id: 5, reply_message: body?.reply_message };
  });
  await app.doFetchTickets();
  await goTo("supportTicket", { ticketId: "1" });
  expect(await app.doReplyToTicket("1", "Grüße")).toBeUndefined();
  expect(app.selectCurrentTicketDetails()?.ticketReplies).toMatchObject([{ replyMessage: "Grüße" }]);
  // toMatchObject also compares the length of arrays. This shows that the ticket with a blank
  // title and the null were left out.
  expect(app.selectTickets()).toMatchObject([{ id: 1, replyCount: 1 }]);
  isDown = true;
  // The refused reply is reported to the caller and not added, so the list still has the one
  // earlier reply.
  expect(await app.doReplyToTicket("1", "Again")).toEqual({ message: "Down" });
  expect(app.selectCurrentTicketDetails()?.ticketReplies).toHaveLength(1);
});

test("after a reply to a ticket that had failed to load, the ticket is fetched again", async () => {
  let isDown = true;
  const { app, goTo } = openSupport((path) => {
    if (isDown) return refuse("Down");
    return path === "tickets/1" ? ticket(1) : { id: 5, reply_message: "Thanks" };
  });
  await goTo("supportTicket", { ticketId: "1" });
  expect(await app.doReplyToTicket("1", "Thanks")).toEqual({ message: "Down" });
  await settle();
  // The refused reply must not hide that the ticket itself failed to load.
  expect(app.getState().supportData).toMatchObject({
    supportState: SupportStates.VIEWING_TICKET,
    apiStatus: fetchStatus.FAILED,
  });
  // There is no navigation after this point, so the title "T1" can only come from a fetch that the
  // successful reply has caused.
  isDown = false;
  expect(await app.doReplyToTicket("1", "Hello")).toBeUndefined();
  await settle();
  expect(app.selectCurrentTicketDetails()?.ticketDetails.title).toBe("T1");
});

// In the second case the server sends no message, so the test accepts any text for it.
test.each([
  ["a refusal", () => refuse("Gone"), "Gone"],
  ["a response without a ticket", () => ({}), expect.any(String)],
])("%s ends the loading state, and isn't retried automatically", async (_, answer, message) => {
  const { app, sent, goTo } = openSupport(answer);
  await goTo("supportTicket", { ticketId: "1" });
  expect(app.getState().supportData).toMatchObject({
    supportState: SupportStates.VIEWING_TICKET,
    apiStatus: fetchStatus.FAILED,
    currentErrorString: message,
  });
  // A single entry after the wait shows that the failure didn't cause another request.
  expect(sent).toEqual(["tickets/1"]);
});
