/*
 * Exports the tickets screen as a gated page, with `SupportTickets` as its default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { SupportTickets } from "./SupportTickets";

export default navigationGate<PageProps<"supportTickets">>(
  templateSelector("SupportTickets", { default: SupportTickets }),
);
