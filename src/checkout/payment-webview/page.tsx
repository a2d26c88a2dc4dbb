import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { WebviewCheckout } from "./WebviewCheckout";

export default navigationGate(templateSelector("WebviewCheckout", { default: WebviewCheckout }));
