/*
 * Assembles the page about the school: `InstituteFunction` supplies data and callbacks, which pass
 * through the navigation gate to the selected template, by default `InstituteScreen`.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { InstituteFunction } from "./InstituteFunction";
import { InstituteScreen } from "./InstituteScreen";

const InstituteTemplate = templateSelector("InstituteTemplate", { default: InstituteScreen });

export default InstituteFunction<PageProps<"institutePage">>(
  navigationGate(({ data, callbacks }) => <InstituteTemplate data={data} callbacks={callbacks} />),
);
