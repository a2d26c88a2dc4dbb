/*
 * Makes `Invoices` the default template of the invoices page, behind the navigation gate.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Invoices } from "./Invoices";

export default navigationGate<PageProps<"invoices">>(
  templateSelector("InvoicesScreen", { default: Invoices }),
);
