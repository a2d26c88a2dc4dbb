import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { SupportTickets } from "./SupportTickets";

export default navigationGate(templateSelector("SupportTickets", { default: SupportTickets }));
