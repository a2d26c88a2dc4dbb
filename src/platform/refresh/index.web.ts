export { RefreshControl } from "./PullToRefresh";
