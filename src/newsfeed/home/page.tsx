import { withWidgets } from "@/catalog";
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps, WithTemplateConfigChangeListener } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { Feeds } from "./Feeds";

const FeedsScreen = templateSelector("Feeds", { default: Feeds });

// The gate stands within what reads the store: else each change there would draw the page, also out of sight.
export default WithTemplateConfigChangeListener<PageProps<"newsfeed">>(
  UserLikesAdapter(
    FeedsAdapter(
      withWidgets(
        navigationGate((props: FeedsProps) => <FeedsScreen {...props} />, navigatorScreens.NEWSFEED),
      ),
    ),
  ),
);
