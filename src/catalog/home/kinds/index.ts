import type { ComponentType } from "react";
import { navigationGate, WithTemplateConfigChangeListener } from "@/navigation";
import { withWidgets } from "../../widgets/withWidgets";
import { HomeFunction, type HomeProps } from "../HomeFunction";
import { kindScreen } from "./kindScreen";

export const Courses = kindScreen({
  screen: "courses",
  ids: "courseIds",
  owned: "enrolledCourseIds",
  offered: "unEnrolledCourseIds",
  message: "noCoursesAvailable",
});

export const Tests = kindScreen({
  screen: "tests",
  ids: "mockTestIds",
  owned: "enrolledMockTestIds",
  offered: "unEnrolledMockTestIds",
  message: "noTestsAvailable",
});

export const TestSeries = kindScreen({
  screen: "testSeries",
  ids: "testSeriesIds",
  owned: "enrolledTestSeriesIds",
  offered: "unEnrolledTestSeriesIds",
  message: "noTestSeriesAvailable",
});

/**
 * Creates the page for a kind of product. `navigationGate` needs the name of the page's screen, because the route of a
 * tab has no navigation id until the learner opens the tab. Without the name, such a page would count as visible.
 */
export const kindPage = (Screen: ComponentType<HomeProps>, name: string) =>
  WithTemplateConfigChangeListener(HomeFunction(withWidgets(navigationGate(Screen, name))));
