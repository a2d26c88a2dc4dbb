import { navigateToAppStore, type PageProps } from "@/navigation";
import { AppUpdate } from "@/ui-mobile/cards";

/** The one screen of an app that is too old for its school. */
export default function AppUpdatePage(_: PageProps<"appUpdate">) {
  return <AppUpdate navigateToAppStore={navigateToAppStore} />;
}
