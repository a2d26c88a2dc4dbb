/*
 * Exports the wallet page behind the navigation gate, with Wallet as the default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Wallet } from "./Wallet";

export default navigationGate<PageProps<"wallet">>(templateSelector("Wallet", { default: Wallet }));
