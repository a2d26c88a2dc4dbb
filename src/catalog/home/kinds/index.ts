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

/** The page of such a screen. A tab that nobody has opened yet has no visit: its name tells whether it is in front. */
export const kindPage = (Screen: ComponentType<HomeProps>, name: string) =>
  WithTemplateConfigChangeListener(HomeFunction(withWidgets(navigationGate(Screen, name))));
