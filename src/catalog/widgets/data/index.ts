export { setAlertsData } from "./alerts";
export { postTypesBundleStates, promoBundleStates } from "./constants";
export { setNewsfeedPostTypes } from "./posts";
export { setNewsfeedPromoPosts } from "./promos";
