export { shownAttempts } from "./attempts";
export { ProductStatsBoard } from "./ProductStatsBoard";
export { ResultOverview } from "./ResultOverview";
export { SeriesSectionCard } from "./SeriesSectionCard";
export { SeriesTestCard } from "./SeriesTestCard";
export { TestSeriesAnalytics } from "./TestSeriesAnalytics";
export { TestSeriesSyllabus } from "./TestSeriesSyllabus";
