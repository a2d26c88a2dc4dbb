export { analyticsBundle } from "./bundles/analyticsBundle";
export { pageVisitTrackerBundle } from "./bundles/pageVisitTrackerBundle";
export { seoAndIdMappingBundle } from "./bundles/seoAndIdMappingBundle";
export { tavoAnalyticsData } from "./bundles/tavoAnalyticsBundle";
