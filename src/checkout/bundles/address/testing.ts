/*
 * Builds a small store around the address bundle, with a stub bundle that answers for login,
 * navigation and HTTP. `openApp` keeps one mutable `facts` object: `goTo` and `signIn` change it
 * first and dispatch afterwards, so the stub selectors already give the new value when the action
 * arrives, and then wait through `settle`. Requests and their bodies are recorded at the same
 * index of `sent` and `bodies`.
 */
import { notifications, type RouteName } from "@/core/constants";
import { persistBundle } from "@/core/persist";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { address } from "../addressBundle";

/** Waits until all requests are done. The response to one request can start the next one. */
export async function settle() {
  // Ten timer turns cover a chain of follow-up requests, but a reply that waits on a longer timer
  // can be missed.
  for (let turn = 0; turn < 10; turn++) await new Promise((resolve) => setTimeout(resolve));
}
export const countries = {
  IN: { name: "India", divisions: { "IN-KL": "Kerala" } },
  GI: { name: "Gibraltar", divisions: {} },
};

type Reply = (request: string, body?: unknown) => unknown;

/** Opens a store with the addresses' store bundle. Selectors of other store bundles are stubs. */
export function openApp(reply: Reply, learner = 0) {
  const facts = { screen: "store", learner };
  const sent: string[] = [];
  const bodies: unknown[] = [];
  const answer = (method: string) => async (url: string, body?: unknown) => {
    // Cuts everything before the resource name, then the query: a GET of "api/v1/addresses/5?a=1"
    // is recorded as "GET addresses/5".
    const request = `${method} ${url.replace(/^.*\/(?=addresses|verify|iso)/, "").replace(/\?.*/, "")}`;
    sent.push(request);
    bodies.push(body);
    const response = reply(request, body);
    // A reply of `undefined` becomes a failed request, so an empty success has to be `null` or
    // another value.
    if (response === undefined) throw { error: { errorCode: 500, errorMessage: "Down" } };
    return { response };
  };
  const surroundings = {
    name: "authenticationData",
    // Ignores the actions and reads `facts`, so the slice takes a new learner id only at the next
    // dispatch.
    getReducer: () => () => facts.learner,
    getLearner: (id: number) => id || undefined,
    getExtraArgs: () => ({
      httpApi: { get: answer("GET"), post: answer("POST"), put: answer("PUT") },
    }),
    selectNavigationCurrentScreen: () => facts.screen,
    selectSharedIsUserLoggedIn: () => facts.learner > 0,
    selectCanInternetFetchApiData: () => true,
    selectSharedUserId: () => facts.learner,
    selectSharedUserName: () => "Dana",
    selectSharedUserEmail: () => "dana@lumen.school",
    selectSharedUserMobileNum: () => null,
    selectCheckoutCourseData: () => ({}),
  } as unknown as Bundle;
  const app = composeStore([surroundings, persistBundle, appTimeBundle, address]);
  const goTo = async (screen: RouteName) => {
    facts.screen = screen;
    app.dispatch({
      type: notifications.NAVIGATION_CHANGED,
      currentScreen: screen,
      prevScreen: null,
      navigationId: 0,
      params: {},
    });
    await settle();
  };
  const signIn = async (id: number) => {
    facts.learner = id;
    app.dispatch({
      type: notifications.USER_SIGNEDIN,
      params: { userId: id, email: null, data: { id, token: "" } },
    });
    await settle();
  };
  return { app, sent, bodies, goTo, signIn };
}
