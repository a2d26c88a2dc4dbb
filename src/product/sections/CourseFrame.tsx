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
  /**
   * Renders the loaded course as a list. The list must begin with `BelowBar`, and pass its scroll events to `onScroll`.
   */
  children: (course: CourseDetails, onScroll: (event: ScrollEvent) => void) => ReactNode;
}

/** Empty space at the top of a list, so that the navigation bar doesn't cover the first row. */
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
