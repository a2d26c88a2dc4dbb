import { navigateToAppStore, type PageProps } from "@/navigation";
import { AppUpdate } from "@/ui-mobile/cards";

/** This page is shown instead of all other screens if the installed app version is too old for the school. */
export default function AppUpdatePage(_: PageProps<"appUpdate">) {
  return <AppUpdate navigateToAppStore={navigateToAppStore} />;
}
