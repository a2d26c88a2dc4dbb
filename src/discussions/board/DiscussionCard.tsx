/*
 * Draws one question as a list item with two separate taps: the card itself opens the thread, and
 * the label of the place opens the lesson there. The label comes from the question's link, while
 * the lesson is looked up in the store only when the label is tapped. The faculty check runs over
 * the listed replies and is passed to the reply counter.
 */
import { StyleSheet, View } from "react-native";
import { userRole } from "@/core/enums";
import { useAppStore } from "@/core/store";
import { getTimeFromNow } from "@/core/utils";
import type { AccessingLessonRequest } from "@/courses";
import { useTranslation } from "@/i18n";
import { Link } from "@/ui-mobile/links";
import { ListItems } from "@/ui-mobile/lists";
import { ReplyCountComponent } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import type { Comments, DiscussionDetails } from "../models";
import { lessonOf, placeLabel } from "./askedPlace";
import { questionText } from "./questionText";

/**
 * Typed as unknown[], so that `includes` also accepts undefined, which the lookup below gives for
 * an id without details.
 */
const faculty: unknown[] = [userRole.SCHOOL_ADMIN, userRole.TEACHER, userRole.ROOT_ADMIN];

/**
 * One reply by one of these roles is enough. A question without replies gives false.
 */
export const isAnsweredByFaculty = ({ commentDetails, commentIds }: Comments): boolean =>
  commentIds.some((id) => faculty.includes(commentDetails[id]?.userInfo.userRole));

interface DiscussionCardProps {
  item: DiscussionDetails;
  /** True in the list of all questions of a course, where each card also names the question's lesson. */
  isCourseLevel?: boolean;
  onOpen: () => void;
  openLesson: (request: AccessingLessonRequest) => void;
}

const dot = " • ";

/** Card for a question, with its author, age, place in the lesson and number of replies. */
export function DiscussionCard({ item, isCourseLevel, onOpen, openLesson }: DiscussionCardProps) {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  // May be empty, and then the link and the dot after it are left out. With the label "12:05" and
  // the tag "Limits", a course list shows "12:05 • Limits • Why?", and the list of a lesson shows
  // "12:05 • Why?".
  const label = placeLabel(item.lessonLink, t);
  const openPlace = () => {
    const course = {
      currentCourseLessons: app.selectCurrentCourseLessons(),
      currentCourseSections: app.selectCurrentCourseSections(),
    };
    // Undefined if the question has no lesson, or if its lesson or section isn't in the current
    // course. The tap then does nothing.
    const request = lessonOf(item, course, Date.now());
    if (request) openLesson(request);
  };
  return (
    <ListItems
      // In the list of all questions of a course, the card needs a third line for the lesson's name.
      listItemType={isCourseLevel ? "three-line" : "two-line"}
      supportedVisualType="avatar"
      supportedVisualSource={item.userInfo.profilePhotoUrl ?? ""}
      onPress={onOpen}
      primaryText={
        <Text category="c1">
          {item.userInfo.userName}
          <Text category="c1" appearance="hint">{`${dot}${getTimeFromNow(item.createdAt)}`}</Text>
        </Text>
      }
      secondaryText={
        <Text category="c1">
          {label ? (
            <Link cancelUnderLine category="c1" color="primary" text={label} onPress={openPlace} />
          ) : null}
          {isCourseLevel ? (
            <Text category="c1" appearance="hint">{`${label && dot}${item.discussionTag ?? ""}`}</Text>
          ) : null}
          {`${label || isCourseLevel ? dot : ""}${questionText(item.discussionText)}`}
        </Text>
      }
      metaDataType="component"
      metaDataOptions={{
        component: (
          <View style={styles.replies}>
            <ReplyCountComponent
              replyCount={item.comments.commentIds.length}
              isAnsweredByFaculty={isAnsweredByFaculty(item.comments)}
            />
          </View>
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  replies: { justifyContent: "center", alignItems: "center", marginRight: 16 },
});
