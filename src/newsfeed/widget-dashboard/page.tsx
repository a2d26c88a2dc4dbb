/*
 * Connects the widget dashboard to the newsfeed data and the widgets, behind a navigation gate and
 * with a template for the layout.
 */
import { withWidgets } from "@/catalog";
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Newsfeed, type NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { WidgetDashboard } from "./WidgetDashboard";

const Dashboard = templateSelector("WidgetDashboard", { default: WidgetDashboard });

export default navigationGate<PageProps<"newsfeedWidgetDashboard">>(
  Newsfeed(withWidgets((props: NewsfeedProps) => <Dashboard {...props} />)),
);
