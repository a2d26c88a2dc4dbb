import { postponeRefetch } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { whenQuiet } from "@/core/http";
import type { AppStore } from "@/core/store";
import { getNavigationConfigs } from "@/navigation";
import { fetchAhead } from "../navigation/loadLater";
import { getKvoStore } from "../store/kvoStore";
import { answers } from "./loadSchool";

const { STORE } = navigatorScreens;
/** Maximum time to wait for the first screen's data, long enough for a slow network. */
const LONGEST_FIRST_SCREEN = 8000;
/**
 * Maximum time to wait for the learner's location. After this time, the first screen requests its products itself when
 * it is rendered.
 */
const PATIENCE = 150;

/** Waits for the learner's location, which was requested when the app started. Product prices depend on it. */
const located = (store: AppStore) =>
  new Promise<boolean>((resolve) => {
    const check = () => store.selectViewerLocation() !== undefined && end(true);
    const leave = store.subscribe(check);
    const timer = setTimeout(() => end(false), PATIENCE);
    const end = (isKnown: boolean) => {
      clearTimeout(timer);
      leave();
      resolve(isKnown);
    };
    check();
  });

/** On a first start, requests the code and data of the first screen before that screen is rendered. */
export async function beginAhead(): Promise<void> {
  fetchAhead();
  const store = getKvoStore();
  // If this build serves many institutes, no data is requested yet, because the store may still contain the data of the
  // previous institute.
  if (getCustomerConfig().IS_PELLUMO_APP) return;
  if (answers.isShown) postponeRefetch(whenQuiet(LONGEST_FIRST_SCREEN));
  if (!(await located(store))) return;
  const isSignedIn = Boolean(store.selectSharedIsUserLoggedIn());
  const { allowInitialScreens, initialScreenConfigs } = getNavigationConfigs(isSignedIn).dashboard;
  if (!allowInitialScreens || initialScreenConfigs[0].screenName !== STORE) return;
  void store.doFetchProducts(isSignedIn, store.selectProductsSegmentId());
  store.doLoadWidgetsOf(STORE);
}
