/*
 * Registers the communities list as a page: the adapter supplies state and callbacks, and the
 * template selector picks the layout, by default `AllCommunities`.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CommunityAdapter, type CommunityProps } from "../parts/CommunityAdapter";
import { AllCommunities } from "./AllCommunities";

const CommunitiesScreen = templateSelector("CommunitiesScreen", { default: AllCommunities });

export default navigationGate<PageProps<"communities">>(
  CommunityAdapter((props: CommunityProps) => <CommunitiesScreen {...props} />),
);
