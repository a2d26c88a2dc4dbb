import { withWidgets } from "@/catalog";
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps, WithTemplateConfigChangeListener } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { Feeds } from "./Feeds";

const FeedsScreen = templateSelector("Feeds", { default: Feeds });

// `navigationGate` wraps only the innermost component. If it wrapped the adapters, each change of the store would
// re-render the page even while another screen covers it.
export default WithTemplateConfigChangeListener<PageProps<"newsfeed">>(
  UserLikesAdapter(
    FeedsAdapter(
      withWidgets(
        navigationGate((props: FeedsProps) => <FeedsScreen {...props} />, navigatorScreens.NEWSFEED),
      ),
    ),
  ),
);
