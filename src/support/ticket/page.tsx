/*
 * Makes SupportTicket the default template of the "supportTicket" page, behind the navigation
 * gate.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { SupportTicket } from "./SupportTicket";

export default navigationGate<PageProps<"supportTicket">>(
  templateSelector("SupportTicket", { default: SupportTicket }),
);
