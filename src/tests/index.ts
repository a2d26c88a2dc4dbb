export { answerExplanationBundle } from "./bundles/answerExplanationBundle";
export { leaderBoardBundle } from "./bundles/leaderBoardBundle";
export { sectionalComparisonBundle } from "./bundles/sectionalComparisonBundle";
export { supplementsBundle } from "./bundles/supplementsBundle";
export { testPlayer } from "./bundles/testPlayerBundle";
export { testResultBundle } from "./bundles/testResultBundle";
export { testSeriesAnalyticsBundle } from "./bundles/testSeriesAnalyticsBundle";
