import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { SupportTicket } from "./SupportTicket";

export default navigationGate(templateSelector("SupportTicket", { default: SupportTicket }));
