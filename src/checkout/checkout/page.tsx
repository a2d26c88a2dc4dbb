import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Checkout } from "./Checkout";

export default navigationGate(templateSelector("Checkout", { default: Checkout }));
