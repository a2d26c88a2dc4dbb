import { withWidgets } from "@/catalog";
import { navigatorScreens } from "@/core/constants";
import { navigationGate, WithTemplateConfigChangeListener } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { Feeds } from "./Feeds";

const FeedsScreen = templateSelector("Feeds", { default: Feeds });

const NewsfeedPage = UserLikesAdapter(
  FeedsAdapter(withWidgets((props: FeedsProps) => <FeedsScreen {...props} />)),
);

export default WithTemplateConfigChangeListener(navigationGate(NewsfeedPage, navigatorScreens.NEWSFEED));
