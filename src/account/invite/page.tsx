import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { InviteAndEarn1 } from "./InviteAndEarn1";

export default navigationGate(templateSelector("InviteAndEarn", { default: InviteAndEarn1 }));
