import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { CourseDetails } from "@/courses";
import type { MenuAction } from "@/ui-mobile/action-bar";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { type ScrollEvent, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { failureOf } from "../page/failureOf";
import { isLoaded } from "../page/isLoaded";
import type { ProductViewProps } from "../page/model";

interface CourseFrameProps extends Pick<ProductViewProps, "data" | "callbacks"> {
  title: string;
  actions?: readonly MenuAction[];
  /** Renders the loaded course. Its list has to leave space for the navigation bar and report scroll events. */
  children: (course: CourseDetails, onScroll: (event: ScrollEvent) => void) => ReactNode;
}

/** The space for the navigation bar above a list. */
export const BelowBar = () => <View style={styles.belowBar} />;

/** A course page with its navigation bar. Shows a loading state or an error until the course has loaded. */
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
