/*
 * Exports the checkout page: the `Checkout` screen as default template, behind the navigation
 * gate.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Checkout } from "./Checkout";

export default navigationGate<PageProps<"checkout">>(templateSelector("Checkout", { default: Checkout }));
