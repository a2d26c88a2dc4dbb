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
/** Long enough for the first screen's data on a slow line. */
const LONGEST_FIRST_SCREEN = 8000;
/** Drawing takes longer than this: whatever comes meanwhile waits until its end. */
const PATIENCE = 150;

/** Products have prices of the learner's place, which was asked for when the app started. */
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

/** Before a first start draws its screen, the code and the data that it will show are on their way. */
export async function beginAhead(): Promise<void> {
  fetchAhead();
  const store = getKvoStore();
  // A learner who chooses among institutes may come from another one.
  if (getCustomerConfig().IS_PELLUMO_APP) return;
  if (answers.isShown) postponeRefetch(whenQuiet(LONGEST_FIRST_SCREEN));
  if (!(await located(store))) return;
  const isSignedIn = Boolean(store.selectSharedIsUserLoggedIn());
  const { allowInitialScreens, initialScreenConfigs } = getNavigationConfigs(isSignedIn).dashboard;
  if (!allowInitialScreens || initialScreenConfigs[0].screenName !== STORE) return;
  void store.doFetchProducts(isSignedIn, store.selectProductsSegmentId());
  store.doLoadWidgetsOf(STORE);
}
