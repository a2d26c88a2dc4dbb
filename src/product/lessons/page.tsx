import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { AllDashboardSales, type ProductViewPage } from "../page/AllDashboardSales";
import { Lessons } from "./Lessons";
import { LessonsGridList } from "./LessonsGridList";

const LessonsScreen = templateSelector("Lessons", { default: Lessons, lessonsGridList: LessonsGridList });

const SectionLessons = ({ route, templateVariant, ...view }: ProductViewPage) => (
  <LessonsScreen {...view} params={route.params} />
);

/** The lessons of one section of a course that is embedded in a newsfeed post. */
export default AllDashboardSales<PageProps<"courseDetailsLessons">>(navigationGate(SectionLessons));
