/*
 * Picks the trial lessons out of the course's lessons and lists them in course order. A press on a
 * row and a press on its arrow take the same way to the player. If no trial lesson is left after
 * filtering, a message takes the place of the list.
 */
import { View } from "react-native";
import { iconConstants } from "@/assets";
import type { Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { lessonKind } from "@/ui-mobile/lesson-icons";
import { ListItems } from "@/ui-mobile/lists";
import { EmptyComponent } from "@/ui-mobile/states";
import { wide } from "../layout/ProductFrame";
import type { ProductViewProps } from "../page/model";

/** The course's trial lessons, which everybody can play. */
export function FreeDemo({ data, callbacks }: ProductViewProps) {
  const { t } = useTranslation("product");
  // The defaults turn a missing course or missing lessons into an empty list, which ends in the
  // message below.
  const { lessonIds = [], lessonDetails = {} } = data.courseData.courseDetails?.lessons ?? {};
  // An id can lack details. Its lookup gives undefined, and the filter drops it before the rows
  // read its fields.
  const trials = lessonIds.map((id) => lessonDetails[id]).filter((lesson) => lesson?.isTrialLesson);
  if (!trials.length) return <EmptyComponent message={t("noFreeCoursesAvailable")} />;
  const { sectionDetails } = data.courseData.courseSections;
  const open = ({ id, sectionId }: Lesson) => callbacks.goToPlayer(id, sectionId, sectionDetails[sectionId]);
  // Durations are in seconds: 330 is shown as 5.50 minutes. A duration of 0 gives an empty text.
  return (
    <View style={wide}>
      {trials.map((lesson) => (
        <ListItems
          key={lesson.id}
          primaryText={lesson.lessonTitle}
          secondaryText={
            lesson.lessonDuration
              ? `${(lesson.lessonDuration / 60).toFixed(2)} ${t("common:minute_plural")}`
              : ""
          }
          supportedVisualType="icon"
          supportedVisualSource={iconConstants[lessonKind(lesson.lessonType).freeIcon ?? "video"]}
          metaDataType="icon"
          metaDataOptions={{ iconName: iconConstants.arrowRight, onPress: () => open(lesson) }}
          onPress={() => open(lesson)}
        />
      ))}
    </View>
  );
}
