import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CommunityAdapter, type CommunityProps } from "../parts/CommunityAdapter";
import { AllCommunities } from "./AllCommunities";

const CommunitiesScreen = templateSelector("CommunitiesScreen", { default: AllCommunities });

export default navigationGate(CommunityAdapter((props: CommunityProps) => <CommunitiesScreen {...props} />));
