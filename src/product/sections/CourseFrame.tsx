import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { CourseDetails } from "@/courses";
import type { MenuAction } from "@/ui-mobile/action-bar";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { type ScrollEvent, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { failureOf } from "../page/failureOf";
import { isLoaded } from "../page/isLoaded";
import type { ProductViewProps } from "../page/model";

interface CourseFrameProps extends Pick<ProductViewProps, "data" | "callbacks"> {
  title: string;
  actions?: readonly MenuAction[];
  /** Draws the loaded course, in a list that leaves room for the bar and tells how it is scrolled. */
  children: (course: CourseDetails, onScroll: (event: ScrollEvent) => void) => ReactNode;
}

/** The room that a list leaves for the bar above it. */
export const BelowBar = () => <View style={styles.belowBar} />;

/** A page of a course under its bar, or what became of fetching the course. */
export function CourseFrame({ data, callbacks, title, actions, children }: CourseFrameProps) {
  const bar = useRef<TopNavBarHandle>(null);
  const { courseDetails } = data.courseData;
  const failure = failureOf({ data, callbacks });
  const drawCourse = () =>
    isLoaded(data) && courseDetails ? (
      children(courseDetails, (event) => bar.current?.handleScroll(event))
    ) : (
      <Loading size="medium" status="primary" useThemeBackground />
    );
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        title={title}
        alignment="center"
        navigationIcon="back"
        navigationAction={callbacks.goBack}
        accessoryRightList={actions}
      />
      {failure ? <View style={styles.failure}>{failure}</View> : drawCourse()}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { flex: 1, paddingTop: topNavBar.HEIGHT },
  belowBar: { height: topNavBar.HEIGHT + 8 },
});
