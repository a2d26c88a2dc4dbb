/*
 * Builds the screen of a community post: `CommunityAdapter` wraps the component that
 * `templateSelector` returns, with `CommunityPostDetails` as the default, and `navigationGate`
 * ties the result to the name `COMMUNITY_POST_DETAILS`.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CommunityAdapter, type CommunityProps } from "../parts/CommunityAdapter";
import { CommunityPostDetails } from "./CommunityPostDetails";

const CommunityPostDetailsScreen = templateSelector("CommunityPostDetailsScreen", {
  default: CommunityPostDetails,
});

export default navigationGate<PageProps<"communityPostDetails">>(
  CommunityAdapter((props: CommunityProps) => <CommunityPostDetailsScreen {...props} />),
  navigatorScreens.COMMUNITY_POST_DETAILS,
);
