/*
 * Runs the real bundle for the school's page in a store with a fake current screen and a fake HTTP
 * client. The test moves between screens and answers the requests by hand, so it controls whether
 * a response arrives before or after the learner leaves the page.
 */
import { replaceConfig } from "@/core/config-state";
import { fetchStatus } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { InstitutePageData } from "../bundles/institutePageBundle";

test("the page about the school is fetched on each visit, and a response for an earlier visit is ignored", async () => {
  replaceConfig({ customerConfig: { SCHOOL_ID: 42 } } as never);
  // Holds the resolver of each request in the order of the requests, so index 0 belongs to the
  // first visit.
  const answers: ((answer: unknown) => void)[] = [];
  const facts = { screen: "store" };
  const surroundings = {
    name: "surroundings",
    selectNavigationCurrentScreen: () => facts.screen,
    getExtraArgs: () => ({ httpApi: { get: () => new Promise((resolve) => answers.push(resolve)) } }),
  } as unknown as Bundle;
  const store = composeStore([surroundings, appTimeBundle, InstitutePageData]);
  // Gives pending promise callbacks and short timers time to run before the next check.
  const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
  const goTo = async (screen: string) => {
    facts.screen = screen;
    store.dispatch(navigated(screen));
    await settle();
  };
  const answer = { response: { school_data: { name: "Harbour", support_mobile: "12" } } };
  await goTo("institutePage");
  await goTo("store");
  // The first response arrives after the page was left, so it must change neither the status nor
  // the data.
  answers[0](answer);
  await settle();
  expect([store.selectInstituteFetchStatus(), store.selectInstitutePageInfo()]).toEqual([
    fetchStatus.IDLE,
    {},
  ]);
  await goTo("institutePage");
  // The index also proves the second fetch: without a new request, `answers[1]` would be undefined
  // and this call would throw.
  answers[1](answer);
  await settle();
  expect(store.selectInstitutePageInfo()).toMatchObject({ name: "Harbour", supportMobile: "12" });
});
