/*
 * Draws the "more" tab of a course: lesson description, feature links, play time, course
 * description, validity, reviews and authors. The view keeps no state: `data` decides which parts
 * appear, and a press goes out through `callbacks`. `featuresOf` works out the links from the
 * settings of the course and its bundle and from the learner's access. Reviews and authors receive
 * the whole `data` object, which is why its type is built from the props of those components.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { decodeServerData, getProfileImage, StripHTML, secondsToHHMMSS } from "@/core/utils";
import type { CourseDetails } from "@/courses";
import { type TextKey, useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Icon } from "@/ui-mobile/icons";
import {
  LabelActionRow,
  LessonDescription,
  ProductAuthors,
  type ProductAuthorsProps,
  ProductDescription,
  ProductReviews,
  type ProductReviewsProps,
} from "@/ui-mobile/product-page";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { validityText } from "./validity";

/**
 * `getProfileImage` is left out because the view passes it in itself.
 */
type AuthorData = Omit<ProductAuthorsProps, "getProfileImage">;
type ReviewData = Pick<
  ProductReviewsProps,
  | ("courseReviewData" | "isCourseReviewDataFetchInProgress")
  | ("isCourseReviewFetchFailedOrEmptyData" | "isCoursePurchased")
>;

export interface CourseMoreData extends AuthorData, ReviewData {
  /**
   * With null, the view renders nothing at all.
   */
  courseData: CourseDetails | null;
  /** The bundle from which the learner has opened the course. */
  bundleData?: CourseDetails | null;
  /**
   * If this is set, the description of that lesson is shown above everything else.
   */
  currentLessonId?: number;
  /**
   * Attachments are listed only if this is true. Being enrolled is enough for them.
   */
  isUserEnrolledOrPurchased: boolean;
  sharedIsUserLoggedIn: boolean;
  /** How long the learner may play the course's lessons, in seconds. 0 if the course has no limit. */
  courseTotalAllocatedTime?: number;
}

type Opener = (course: CourseDetails) => void;

/**
 * The review callbacks keep the names of the `ProductReviews` props, because the view spreads this
 * object onto that component.
 */
export interface CourseMoreCallbacks
  extends Pick<ProductReviewsProps, "goToCourseReview" | "onHandleAddReview" | "onEditReview"> {
  onHandleDiscussion: Opener;
  onHandleNote: Opener;
  onHandleFaq: Opener;
  onHandleCertificate: Opener;
  /**
   * Takes the bundle as well, unlike the other openers.
   */
  onHandleAttachment: (course: CourseDetails, bundle?: CourseDetails | null) => void;
}

interface CourseMoreProps {
  data: CourseMoreData;
  callbacks: CourseMoreCallbacks;
}

/** The features that the course has and that the learner may open. */
function featuresOf(course: CourseDetails, { data, callbacks }: CourseMoreProps) {
  // The bundle can switch off discussions and notes, but only with an explicit false. If there is
  // no bundle or its setting is undefined, the course's own setting counts. FAQs, certificates and
  // attachments don't depend on the bundle.
  const { bundleData } = data;
  // Each row holds its condition, its label and its action. The label is also used as the key of
  // the row, so it has to be unique. Notes also need a logged-in learner.
  const rows: [isOffered: boolean | undefined, label: TextKey, open: () => void][] = [
    [
      course.isDiscussionEnabled && bundleData?.isDiscussionEnabled !== false,
      "All_discussions",
      () => callbacks.onHandleDiscussion(course),
    ],
    [
      course.isNotesEnabled && bundleData?.isNotesEnabled !== false && data.sharedIsUserLoggedIn,
      "All_Bookmarks",
      () => callbacks.onHandleNote(course),
    ],
    [course.isFaqEnabled, "Frequently_asked_questions", () => callbacks.onHandleFaq(course)],
    [course.isCertificateEnabled, "Certificate", () => callbacks.onHandleCertificate(course)],
    [
      course.hasAttachments && data.isUserEnrolledOrPurchased,
      "Attachments",
      () => callbacks.onHandleAttachment(course, bundleData),
    ],
  ];
  // An undefined setting counts as switched off.
  return rows.filter(([isOffered]) => isOffered);
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text category="h5" role="heading">
      {title}
    </Text>
    {children}
  </View>
);

/** Total time for which the learner may play the course's lessons. */
function PlayTimeAllocationCard({ seconds }: { seconds: number }) {
  const { t } = useTranslation("product");
  const colors = useKittenTheme();
  return (
    <Section title={t("playTimeAllocations")}>
      <Text>{t("playTimeAllocationDescriptions")}</Text>
      <View style={styles.time}>
        <Icon
          name={iconConstants.timer}
          style={{ width: 20, height: 20, tintColor: colors["text-hint-color"] }}
        />
        <Text style={styles.grow}>{t("playTimeAllocated")}</Text>
        <Text category="s1">{secondsToHHMMSS(seconds)}</Text>
      </View>
    </Section>
  );
}

/** Everything about a course except its lessons. */
export function CourseMoreView({ data, callbacks }: CourseMoreProps) {
  const { t } = useTranslation();
  const course = data.courseData;
  // The translation hook has to stay above this return. Otherwise the number of hooks would change
  // once the course arrives, which React doesn't allow.
  if (!course) return null;
  // Without a current lesson, the lookup uses 0. If there is no lesson under that id, the section
  // about the lesson is left out.
  const lesson = course.lessons?.lessonDetails[data.currentLessonId ?? 0];
  // This is an empty text if there is no expiry date or if less than a full hour is left.
  const validity = validityText(course.studentCourseExpiryDate, t);
  // Conditions on texts and numbers use a ternary with null. With `&&`, an empty text or a 0 would
  // itself be rendered, and React Native throws an error for text outside a `Text` element.
  return (
    <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {lesson?.lessonShortDescription ? (
        <Section title={t("About_lesson")}>
          <LessonDescription
            string={lesson.lessonShortDescription}
            fullDescription={lesson.lessonLongDescription}
          />
        </Section>
      ) : null}
      <View>
        {featuresOf(course, { data, callbacks }).map(([, label, open]) => (
          <LabelActionRow key={label} label={t(label)} onPress={open} />
        ))}
      </View>
      {data.courseTotalAllocatedTime ? (
        <PlayTimeAllocationCard seconds={data.courseTotalAllocatedTime} />
      ) : null}
      {course.courseShortDescription ? (
        <Section title={t("About_course")}>
          <ProductDescription
            string={course.courseShortDescription}
            fullDescription={course.courseDescription}
          />
        </Section>
      ) : null}
      <Text appearance="hint">{validity}</Text>
      {course.isReviewsEnabled && (
        <ProductReviews
          {...data}
          {...callbacks}
          rating={course.courseRating}
          StripHTML={StripHTML}
          decodeServerData={decodeServerData}
        />
      )}
      {course.isShowAuthorsEnabled && <ProductAuthors {...data} getProfileImage={getProfileImage} />}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 20, paddingBottom: 48 },
  block: { gap: 8 },
  time: { flexDirection: "row", alignItems: "center", gap: 8 },
  grow: { flex: 1 },
});
