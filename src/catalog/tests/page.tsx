/*
 * Builds the tests page, with `Tests` as its default template.
 */
import { navigatorScreens } from "@/core/constants";
import { templateSelector } from "@/ui-mobile/templates";
import { kindPage, Tests } from "../home/kinds";

export default kindPage(templateSelector("Tests", { default: Tests }), navigatorScreens.TESTS);
