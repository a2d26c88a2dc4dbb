import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Invoices } from "./Invoices";

export default navigationGate(templateSelector("InvoicesScreen", { default: Invoices }));
