export { setAlertsData } from "./alerts";
export { contentTypeOf } from "./categoryReducer";
export { postTypesBundleStates, promoBundleStates } from "./constants";
export { type PostsAnswer, type PostTypesAnswer, setNewsfeedPostTypes, setWidgetPosts } from "./posts";
export { promoKeys, setNewsfeedPromoPosts } from "./promos";
