import { templateSelector } from "@/ui-mobile/templates";
import { Courses, kindPage } from "../home/kinds";

export default kindPage(templateSelector("Courses", { default: Courses }));
