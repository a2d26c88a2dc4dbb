/*
 * Assembles the home page from wrappers around the selected template, by default `HomeScreen`. The
 * gate gets the screen's name, as the product tabs do in `kindPage`.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, WithTemplateConfigChangeListener } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { withWidgets } from "../widgets/withWidgets";
import { HomeScreen } from "./enrollments/HomeScreen";
import { HomeFunction } from "./HomeFunction";

const Enrollments = templateSelector("Enrollments", { default: HomeScreen });

export default WithTemplateConfigChangeListener(
  HomeFunction(withWidgets(navigationGate(Enrollments, navigatorScreens.HOME))),
);
