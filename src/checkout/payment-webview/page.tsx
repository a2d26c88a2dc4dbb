/*
 * Exports the payment web view as a page, with `WebviewCheckout` as its default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { WebviewCheckout } from "./WebviewCheckout";

export default navigationGate<PageProps<"paymentWebview">>(
  templateSelector("WebviewCheckout", { default: WebviewCheckout }),
);
