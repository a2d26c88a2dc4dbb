import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Wallet } from "./Wallet";

export default navigationGate(templateSelector("Wallet", { default: Wallet }));
