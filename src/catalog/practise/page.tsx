/*
 * Builds the page for the `PRACTISE` route from the "TestSeries" template, with `TestSeries` as
 * default.
 */
import { navigatorScreens } from "@/core/constants";
import { templateSelector } from "@/ui-mobile/templates";
import { kindPage, TestSeries } from "../home/kinds";

export default kindPage(templateSelector("TestSeries", { default: TestSeries }), navigatorScreens.PRACTISE);
