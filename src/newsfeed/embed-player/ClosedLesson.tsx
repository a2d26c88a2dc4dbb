/*
 * Lays out the page that replaces the player when a lesson is closed to the learner, with an
 * overlay for the reason and a purchase bar after it. The price is read from the store, while the
 * lesson and the expiry come from the caller.
 */
import { StyleSheet, View } from "react-native";
import { useStore } from "@/core/store";
import type { Lesson } from "@/courses";
import { BuyBar, PurchaseOverlay } from "@/player";
import { Layout } from "@/ui-mobile/layout";

interface ClosedLessonProps {
  lesson: Lesson;
  isCourseExpired: boolean;
  goBack: () => void;
}

/** Explains why the learner can't open the lesson, and offers to buy its course. */
export function ClosedLesson({ lesson, isCourseExpired, goBack }: ClosedLessonProps) {
  // A missing price and a price of 0 are treated alike: `!price?.actualPrice` is true for both, so
  // the overlay gets `isTrialLesson` as true even if the lesson has no trial flag.
  const { currentCoursePricing: price } = useStore("selectCurrentCoursePricing");
  return (
    <Layout level="4" style={styles.page}>
      <View style={styles.page}>
        <PurchaseOverlay
          isTrialLesson={lesson.isTrialLesson || !price?.actualPrice}
          isCourseExpired={isCourseExpired}
          drawing="mobilePayment"
          lessonTitle={lesson.lessonTitle}
          backTitle=""
          goBack={goBack}
        />
      </View>
      <BuyBar instalmentDueExpired={false} />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
