/*
 * Lists what a learner gets with a product, one row for each amount. Course details or, without
 * them, bundle details are turned into `Fact` entries, and entries without a value are dropped
 * before the rows are drawn. A download row without a number may follow. If neither facts nor a
 * download remain, the whole card is left out, heading included.
 */
import { StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { CourseType } from "@/core/enums";
import { type TextKey, useTranslation } from "@/i18n";
import { CardBase } from "@/ui-mobile/cards";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface Counts {
  totalLessons?: number | null;
  totalQuizzes?: number | null;
  numberOfFreeLessons?: number | null;
  courseType?: number;
  courseAccessType?: { inAppDownload?: unknown; download?: unknown } | null;
  coursePlayTimeRestrictionDetails?: {
    isPlayTimeRestrictionEnabled?: boolean;
    /** Number of seconds for which a learner may watch the course. */
    courseAllocatedPlayTime?: number;
  } | null;
}

interface Members {
  bundleCourses?: {
    courses?: { coursesIds?: unknown[] };
    test?: { testsIds?: unknown[] };
    testSeries?: { testSeriesIds?: unknown[] };
  } | null;
}

export interface CourseContentMetaProps {
  data: { courseDetails?: Counts | null; bundleDetails?: Members | null };
  helper: { secondsToHHMMSS: (seconds: number) => string };
}

/**
 * The text key also serves as the React key of the row, so it must not occur twice in one list.
 * The value chooses the plural form too: 12 lessons give a count of 12, while a text such as
 * "01:30:00" is not a number and gives a count of 1.
 */
type Fact = [icon: IconName, text: TextKey<"product">, value: number | string | null | undefined];

/**
 * Counts the ids in each group. A missing group at any level gives undefined, which later removes
 * its row.
 */
function factsOfBundle({ bundleCourses: held }: Members): Fact[] {
  return [
    [iconConstants.bookClosed, "common:course", held?.courses?.coursesIds?.length],
    [iconConstants.file, "common:mockTest", held?.test?.testsIds?.length],
    [iconConstants.layers, "common:series", held?.testSeries?.testSeriesIds?.length],
  ];
}

function factsOfCourse(course: Counts, { secondsToHHMMSS }: CourseContentMetaProps["helper"]): Fact[] {
  const { isPlayTimeRestrictionEnabled, courseAllocatedPlayTime: seconds } =
    course.coursePlayTimeRestrictionDetails ?? {};
  // The watch time needs both an enabled restriction and a number of seconds other than 0.
  // Otherwise its value is null and the row disappears, so an unlimited course doesn't show a
  // limit.
  return [
    [iconConstants.plus, "common:lesson", course.totalLessons],
    [iconConstants.file, "common:mockTest", course.totalQuizzes],
    [iconConstants.gift, "common:trial", course.numberOfFreeLessons],
    [
      iconConstants.clock,
      "product:hoursOfWatchTime",
      isPlayTimeRestrictionEnabled && seconds ? secondsToHHMMSS(seconds) : null,
    ],
  ];
}

/**
 * Without a `value`, the row consists of icon and text, as for the download row.
 */
function Row({ icon, value, text }: { icon: IconName; value?: number | string; text: string }) {
  const tintColor = useKittenTheme()["text-hint-color"];
  return (
    <View style={styles.row}>
      <Icon name={icon} style={{ width: 20, height: 20, tintColor }} />
      {value !== undefined && <Text category="s1">{value}</Text>}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/** Shows how much a course or a bundle contains, such as the number of lessons. */
export function CourseContentMeta({ data, helper }: CourseContentMetaProps) {
  const { t } = useTranslation("product");
  const { courseDetails: course, bundleDetails: bundle } = data;
  // Course details win if both kinds are given. If both are missing, the empty object yields three
  // facts without values, and the card stays hidden.
  const facts = course ? factsOfCourse(course, helper) : factsOfBundle(bundle ?? {});
  // Drops 0 as well as null and undefined: with 12 lessons, 0 quizzes and no free lessons, one row
  // is left.
  const shown = facts.filter(([, , value]) => value);
  const { inAppDownload, download } = course?.courseAccessType ?? {};
  // The access fields have an unknown type, so this can hold a value that isn't a boolean. It is
  // therefore tested with a ternary below, and not rendered itself.
  const mayDownload = course?.courseType === CourseType.COURSE && (inAppDownload || download);
  if (!shown.length && !mayDownload) return null;
  return (
    <CardBase>
      <Text category="h6" role="heading">
        {t("whatYoullGet")}
      </Text>
      {shown.map(([icon, text, value]) => (
        <Row key={text} icon={icon} value={value ?? ""} text={t(text, { count: Number(value) || 1 })} />
      ))}
      {mayDownload ? <Row icon={iconConstants.download} text={t("downloadable")} /> : null}
    </CardBase>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 12 },
  text: { flex: 1, textTransform: "capitalize" },
});
