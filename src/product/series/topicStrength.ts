import { convertSecToTime, parseStringToFloat, twoDigits } from "@/core/utils";
import { type Section, type Sections, topicStrength } from "@/courses";
import { I18n, type TextKey } from "@/i18n";
import { Colors } from "@/ui-mobile/legacy";

type TopicStrength = (typeof topicStrength)[keyof typeof topicStrength];

const { STRONG, WEAK, OPPORTUNITY, THREAT, INVALID } = topicStrength;
const GOOD_SPEED = 1;
/** Minimum accuracy of a good result, in percent. */
const GOOD_ACCURACY = 50;
/** Highest value on the speed axis of the chart. */
const LAST_SPEED = 2.5;

const titles: Partial<Record<TopicStrength, TextKey>> = {
  [STRONG]: "Strength",
  [OPPORTUNITY]: "Opportunity",
  [THREAT]: "Threats",
  [WEAK]: "Weakness",
};
const colors: Partial<Record<TopicStrength, string>> = {
  [STRONG]: Colors.correctColor,
  [OPPORTUNITY]: Colors.opportunity,
  [THREAT]: Colors.amberColor,
  [WEAK]: Colors.incorrectColor,
};

export function getTopicStrength(speed: number, accuracy: number): TopicStrength {
  if (Number.isNaN(speed + accuracy)) return INVALID;
  if (speed >= GOOD_SPEED) return accuracy >= GOOD_ACCURACY ? STRONG : THREAT;
  return accuracy >= GOOD_ACCURACY ? OPPORTUNITY : WEAK;
}

export const getColorBasedOnStrength = (strength: TopicStrength): string =>
  colors[strength] ?? Colors.primaryColor;

export function getTopicStrengthTitle(strength: TopicStrength): string {
  const title = titles[strength];
  return title ? I18n.t(title) : "";
}

/** The topics with at least one evaluated test. */
const evaluated = ({ sectionIds, sectionDetails }: Sections) =>
  sectionIds.flatMap((id) => {
    const { sectionTitle, testSeriesAnalytics: topic } = sectionDetails[id] ?? ({} as Partial<Section>);
    if (!topic?.totalTestEvaluated) return [];
    return { id, sectionTitle, topic, strength: getTopicStrength(topic.speed, topic.accuracy) };
  });

/**
 * Groups the sections of a series by the learner's results. `opportunity` means accurate but slow, `threats`
 * means fast but inaccurate.
 */
export function filterTopicsBasedOnStrength(sections: Sections) {
  const topics = evaluated(sections);
  const idsOf = (wanted: TopicStrength) =>
    topics.flatMap(({ id, strength }) => (strength === wanted ? id : []));
  return {
    strong: idsOf(STRONG),
    weak: idsOf(WEAK),
    opportunity: idsOf(OPPORTUNITY),
    threats: idsOf(THREAT),
  };
}

/** The data for the chart of accuracy and speed, and the rating of each topic. */
export function getChartDataAndTopicsSWOT(sections: Sections) {
  const topics = evaluated(sections);
  return {
    chartData: topics.map(({ sectionTitle, topic, strength }) => ({
      x: topic.accuracy,
      y: Math.min(topic.speed, LAST_SPEED),
      z: parseStringToFloat((topic.totalTestCompleted / topic.totalTestCount) * 100),
      name: sectionTitle,
      score: topic.avgPercent,
      color: getColorBasedOnStrength(strength),
    })),
    topicsSWOT: filterTopicsBasedOnStrength(sections),
    maxSpeed: Math.ceil(Math.max(0, ...topics.map(({ topic }) => topic.speed))),
  };
}

/** Formats seconds, for example as "01h 02min". The hours can exceed 24. */
export function convertSeconds(value: number | string): string {
  const { hours, minutes } = convertSecToTime(Math.max(0, Number.parseInt(String(value), 10) || 0));
  if (!hours && !minutes) return "~1min";
  return `${hours ? `${twoDigits(hours)}h` : ""} ${minutes ? `${twoDigits(minutes)}min` : ""}`;
}
