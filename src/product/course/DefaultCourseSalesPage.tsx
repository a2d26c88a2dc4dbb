/*
 * Lays out the sales page of a course: header, description, purchase block, content facts, other
 * plans, lessons and extras. The price plans are worked out once and shared by the purchase block
 * and the list of other plans. As long as there is no course, only the frame is rendered.
 */
import { StyleSheet, View } from "react-native";
import { CourseType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Divider } from "@/ui-mobile/loading";
import { CourseContentMeta, SectionsPreview } from "@/ui-mobile/product-page";
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { Header } from "../layout/Header";
import { Heading } from "../layout/Heading";
import { hasAccess } from "../layout/holding";
import { ProductFrame } from "../layout/ProductFrame";
import { OtherPlans, Purchase, usePlans } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";

/**
 * Page that sells a course. If the learner opened the course from a bundle's page, the whole bundle is sold instead.
 */
export default function DefaultCourseSalesPage(view: ProductViewProps) {
  const { data, callbacks, helper } = view;
  const { courseDetails: course, bundleDetails: bundle, courseSections } = data.courseData;
  const { t } = useTranslation("product");
  // Called here and not in the two children, so that both work on the same plans. As a hook, it
  // has to run even while `course` is missing.
  const plans = usePlans(view);
  // The purchase block gets an enrollment state only if no bundle is sold and the learner has
  // access, since the course's state would not describe the bundle. Telegram courses go without
  // the lessons heading.
  return (
    <ProductFrame view={view} product={course}>
      {course && (
        <>
          <Header data={data} product={course} />
          <Description product={course} />
          <Purchase
            view={view}
            sold={bundle}
            enrollmentState={!bundle && hasAccess(data.courseAccessData) ? course.enrollmentState : undefined}
            plans={plans}
          />
          <CourseContentMeta data={{ courseDetails: course }} helper={helper} />
          <OtherPlans view={view} plans={plans} />
          <View style={styles.lessons}>
            {course.courseType !== CourseType.TELEGRAM && <Heading text={t("lessons")} />}
            <Divider variant="full-bleed" />
            <SectionsPreview data={{ courseSections }} callbacks={callbacks} />
          </View>
          <Extras view={view} product={course} />
        </>
      )}
    </ProductFrame>
  );
}

const styles = StyleSheet.create({ lessons: { gap: 4 } });
