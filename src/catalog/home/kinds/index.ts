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
 * Creates the page for a kind of product. `name` is needed because a tab that was never opened has no visit yet,
 * by which `navigationGate` could tell whether the tab is in front.
 */
export const kindPage = (Screen: ComponentType<HomeProps>, name: string) =>
  WithTemplateConfigChangeListener(HomeFunction(withWidgets(navigationGate(Screen, name))));
