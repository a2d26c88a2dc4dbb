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
 * Creates the page for a kind of product. The page is a tab, and `name` is the tab's screen name. Without it,
 * `navigationGate` would treat a tab that the learner has not opened yet as visible.
 */
export const kindPage = (Screen: ComponentType<HomeProps>, name: string) =>
  WithTemplateConfigChangeListener(HomeFunction(withWidgets(navigationGate(Screen, name))));
