/*
 * Makes `InviteAndEarn1` the default template of the invite page, behind the navigation gate.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { InviteAndEarn1 } from "./InviteAndEarn1";

export default navigationGate<PageProps<"invite">>(
  templateSelector("InviteAndEarn", { default: InviteAndEarn1 }),
);
