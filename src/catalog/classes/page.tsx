/*
 * Builds the page for the CLASSES screen from the "Courses" template, with Courses as the default.
 */
import { navigatorScreens } from "@/core/constants";
import { templateSelector } from "@/ui-mobile/templates";
import { Courses, kindPage } from "../home/kinds";

export default kindPage(templateSelector("Courses", { default: Courses }), navigatorScreens.CLASSES);
