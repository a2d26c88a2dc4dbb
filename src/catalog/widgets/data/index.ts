export { setAlertsData } from "./alerts";
export { postTypesBundleStates, promoBundleStates } from "./constants";
export { type PostsAnswer, type PostTypesAnswer, setNewsfeedPostTypes, setWidgetPosts } from "./posts";
export { promoKeys, setNewsfeedPromoPosts } from "./promos";
