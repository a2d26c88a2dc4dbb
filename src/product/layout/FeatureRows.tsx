/*
 * Builds a table of possible rows from the product's flags and the learner's access, and draws the
 * offered ones. Pressing a row calls the matching callback of `moreViewCallbacks` with the course.
 */
import { View } from "react-native";
import { type TextKey, useTranslation } from "@/i18n";
import { LabelActionRow } from "@/ui-mobile/product-page";
import type { ProductViewProps } from "../page/model";

interface FeatureRowsProps {
  view: ProductViewProps;
  /** True for test series, because a single test has no certificate. */
  hasCertificate?: boolean;
}

/** Rows that open the features of a test or a test series, such as discussions and attachments. */
export function FeatureRows({ view, hasCertificate }: FeatureRowsProps) {
  const { t } = useTranslation("product");
  const { courseData, courseAccessData: access, sharedIsUserLoggedIn } = view.data;
  const { courseDetails: course, bundleDetails: bundle } = courseData;
  const { moreViewCallbacks: open } = view.callbacks;
  // This check must stay below the hook, which has to run on each render. The callbacks below rely
  // on `course` being set.
  if (!course) return null;
  // Enrolment is enough here, so a learner who hasn't bought the product still sees its
  // attachments.
  const isTheirs = access.isCoursePurchased || access.isCourseEnrolled;
  // The label is also the React key of its row, so a label may occur only once.
  const rows: [isOffered: boolean | undefined, label: TextKey<"product">, onPress: () => void][] = [
    [course.isDiscussionEnabled, "allDiscussions", () => open.onHandleDiscussion(course)],
    [course.isNotesEnabled && sharedIsUserLoggedIn, "allBookmarks", () => open.onHandleNote(course)],
    [
      Boolean(hasCertificate && course.isCertificateEnabled),
      "certificates",
      () => open.onHandleCertificate(course),
    ],
    [isTheirs && course.hasAttachments, "allAttachments", () => open.onHandleAttachment(course, bundle)],
  ];
  return (
    <View>
      {rows.map(
        ([isOffered, label, onPress]) =>
          isOffered && <LabelActionRow key={label} label={t(label)} onPress={onPress} />,
      )}
    </View>
  );
}
