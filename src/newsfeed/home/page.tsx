import { withWidgets } from "@/catalog";
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps, WithTemplateConfigChangeListener } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { Feeds } from "./Feeds";

const FeedsScreen = templateSelector("Feeds", { default: Feeds });

// The adapters subscribe to the store. Inside `navigationGate`, they would re-render the page even while
// another screen covers it.
export default WithTemplateConfigChangeListener<PageProps<"newsfeed">>(
  UserLikesAdapter(
    FeedsAdapter(
      withWidgets(
        navigationGate((props: FeedsProps) => <FeedsScreen {...props} />, navigatorScreens.NEWSFEED),
      ),
    ),
  ),
);
